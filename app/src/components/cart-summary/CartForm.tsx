import { Button } from '#app/design-system/buttons/Button';
import type { FormConfig } from '#app/design-system/form/createForm';
import { Form, useForm, useFormState } from '#app/design-system/form/Form';
import { Box, Row } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import { ApplePayPaymentButton, type ApplePayProps } from './ApplePayPaymentButton';
import { CartOptinsFields, type TermsValues } from './CartOptinsFields';

type Props = ApplePayProps & {
  formProps: FormConfig<TermsValues>;
  isUserLoggedIn?: boolean;
  isBusy: boolean;
};

/** The terms to accept, and the buttons to pay or to continue. */
export function CartForm({ formProps, isUserLoggedIn, ...props }: Props) {
  const { t } = useIntl();
  const form = useForm(formProps);
  const isBusy = useFormState(form, state => state.isSubmitting) || props.isBusy;
  const isPaymentDue = (props.totalPrices.total ?? 0) > 0;

  return (
    <Form form={form}>
      <Box marginVertical="s">
        <CartOptinsFields showOptins={!isUserLoggedIn} />
      </Box>
      {isPaymentDue ? <ApplePayPaymentButton {...props} disabled={isBusy} /> : null}
      <Row centeredContent>
        <Button
          submit
          big
          secondary
          label={t(isPaymentDue ? 'cartSummary.payByCreditCard' : 'common.continue')}
          loading={isBusy}
        />
      </Row>
    </Form>
  );
}
