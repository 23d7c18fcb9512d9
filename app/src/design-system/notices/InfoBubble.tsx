import { RoundedBox } from '../primitives/RoundedBox';
import { Text } from '../primitives/Text';

export function InfoBubble({ infoText }: { infoText: string }) {
  return (
    <RoundedBox marginBottom="xs">
      <Text>{infoText}</Text>
    </RoundedBox>
  );
}
