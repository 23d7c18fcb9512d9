import { RoundedBox, Text } from '#app/design-system/primitives';

export function InfoBubble({ infoText }: { infoText: string }) {
  return (
    <RoundedBox marginBottom="xs">
      <Text>{infoText}</Text>
    </RoundedBox>
  );
}
