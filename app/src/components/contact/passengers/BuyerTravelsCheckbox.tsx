import { memo } from 'react';
import { useFormContext } from '#app/design-system/form/Form';
import { InputCheckbox } from '#app/design-system/inputs/InputCheckbox';
import { useIntl } from '#app/intl';
import { asCustomerRow, type ContactFormValues } from '../contactValues';

type Props = { checked: boolean; disabled: boolean };

/** Gives the first adult's row to a buyer who is not logged in. */
export const BuyerTravelsCheckbox = memo(function BuyerTravelsCheckbox(props: Props) {
  const { t } = useIntl();
  const form = useFormContext<ContactFormValues>();
  const row = form.paths.passengers.adults[0]!;

  const setBuyerTravels = (travels: boolean) => {
    if (!travels) return form.setFieldValue(row.isCustomer._path, false);

    const { values, initialValues } = form.getState();
    form.setFieldValue(
      row._path,
      asCustomerRow(initialValues.passengers.adults[0]!, values.customer),
    );
    form.setFieldTouched(row._path, false);
  };

  return <InputCheckbox {...props} text={t('common.iTravel')} onCheck={setBuyerTravels} />;
});
