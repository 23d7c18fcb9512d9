import { Utils } from '@zenta/core';
import { ColouredTile } from '#app/components/tiles/ColouredTile';
import { TileCard } from '#app/components/tiles/TileCard';
import { withPause } from '#app/design-system/accessibility/spoken';
import { useIntl } from '#app/intl';

type Props = { name?: string; cardNumber?: string; onDelete(): void };

export function CreditCardItem({ name, cardNumber, onDelete }: Props) {
  const { t } = useIntl();
  const remove = Utils.text.autoformat(t('common.accessibility.deleteCB'), 'capitalize');

  return (
    <TileCard
      contentLeft={<ColouredTile icon="creditCard24" />}
      contentRight={{
        title: name || undefined,
        content: cardNumber,
        link: { name: remove, spoken: withPause(remove, name, cardNumber), onPress: onDelete },
      }}
    />
  );
}
