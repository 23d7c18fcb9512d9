import { Button } from '#app/design-system/buttons/Button';
import { Row, Text } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';

type Props = {
  /** In place of the general one. */
  text?: string;
  onRefresh(): void;
};

/** The payment or the change is settled, but the booking could not be read since. */
export function DetailsUnavailable({ text, onRefresh }: Props) {
  const { t } = useIntl();

  return (
    <>
      <Text centered role="alert">
        {text ?? t('afterSale.confirmation.detailsUnavailable')}
      </Text>
      <Row centeredContent>
        <Button label={t('common.cta.refresh')} icon="arrowCircle16" onPress={() => onRefresh()} />
      </Row>
    </>
  );
}
