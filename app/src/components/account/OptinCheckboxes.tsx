import { useFieldPaths } from '#app/design-system/form/Form';
import { InputCheckbox } from '#app/design-system/inputs/InputCheckbox';
import { useIntl } from '#app/intl';

/** Which offers the customer wants by e-mail. */
export function OptinCheckboxes() {
  const { approval, refusal } = useIntl().t('user.accountInfo.terms');
  const paths = useFieldPaths<{ mailOptinPartn: boolean; mailOptoutZenta: boolean }>();

  return (
    <>
      <InputCheckbox fieldPath={paths.mailOptinPartn} label={approval} boldLabel={false} />
      <InputCheckbox fieldPath={paths.mailOptoutZenta} label={refusal} boldLabel={false} />
    </>
  );
}
