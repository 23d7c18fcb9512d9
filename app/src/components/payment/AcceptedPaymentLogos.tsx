import { Image, Row } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';

const CARDS = ['creditCard', 'visa', 'mastercard'] as const;

export function AcceptedPaymentLogos({ applePaySupported }: { applePaySupported?: boolean }) {
  const names = applePaySupported ? ([...CARDS, 'applePay'] as const) : CARDS;

  return (
    <Logos accessible centeredContent>
      {names.map(name => (
        <Image key={name} name={name} width={24} height={16} accessibilityLabel={name} />
      ))}
    </Logos>
  );
}

const Logos = styled(Row)`
  gap: ${activeTheme.spaces.xxs}px;
`;
