import { Text } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';

type Props = {
  id: string;
  price?: number;
  priceDescription?: string;
  isZentaSlow?: boolean;
  color: string;
};

export function OptionPrice({ id, price, priceDescription = '', isZentaSlow, color }: Props) {
  const { t, l } = useIntl();
  const texts = t('optionsSelection.options');
  const amount = texts.plus + l('currency', price);
  if (price === undefined || price < 0) return null;

  if (price === 0 && id === 'luggage' && isZentaSlow)
    return (
      <Text size="s" color={color}>
        <Text uppercase size="s" weight="bold" color={color}>
          {texts.offer}
        </Text>
        {amount + texts.priceOffer}
      </Text>
    );

  return (
    <Text size="s" color={color}>
      <Text weight={500} color={color}>
        {price > 0 ? `${amount} ` : texts.free}
      </Text>
      {price > 0 ? priceDescription : null}
    </Text>
  );
}
