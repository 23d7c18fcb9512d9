import { Text } from '#app/design-system/primitives';
import type { FontSize } from '#app/design-system/styling';
import { useCappedSize } from '#app/design-system/theme/textScale';

export type SplitPrice = { integral: string; fractional: string };

/** The euros and the cents of an amount. Nothing when it is not a number. */
export function calculatePrice(amount: unknown): SplitPrice | undefined {
  if (typeof amount !== 'number' || !Number.isFinite(amount)) return undefined;
  const text = amount.toFixed(2);
  return { integral: text.slice(0, -3), fractional: text.slice(-2) };
}

type Props = { price: SplitPrice; size: FontSize; euroSize: FontSize; color: string };

/** Large euros with smaller cents. A round amount has no cents. */
export function TilePrice({ price: { integral, fractional }, size, euroSize, color }: Props) {
  const look = { color, weight: 'medium' } as const;
  const [euros, cents, sign] = [useCappedSize(size), useCappedSize('l'), useCappedSize(euroSize)];

  return (
    <Text {...look} centered style={euros}>
      {integral}
      {fractional === '00' ? null : <Text {...look} style={cents}>{`,${fractional}`}</Text>}
      <Text {...look} style={sign}>
        €
      </Text>
    </Text>
  );
}
