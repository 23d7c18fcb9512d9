import { RoundedBox } from '#app/design-system/primitives/RoundedBox';
import { Text } from '#app/design-system/primitives/Text';

export function InfoBubble({ infoText }: { infoText: string }) {
  return (
    <RoundedBox marginBottom="xs">
      <Text>{infoText}</Text>
    </RoundedBox>
  );
}
