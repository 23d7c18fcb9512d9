import { Constants, Validators } from '@zenta/core';
import { OptinCheckboxes } from '#app/components/account/OptinCheckboxes';
import { ModalActions } from '#app/components/modals/ModalActions';
import { RepeatedLink } from '#app/design-system/accessibility/RepeatedLink';
import { Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { Button, Form, InputCheckbox, Link, Modal, useForm } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { ModalProps, OptinChoices } from '#app/routes';

const TERMS = Constants.URLS.USER_ACCOUNT_CONNECT_CGU;

const NOTHING_CHOSEN: OptinChoices = {
  mailOptinPartn: false,
  mailOptoutZenta: false,
  acceptationCGU: false,
};

/** The terms to accept at the first single sign-on. Closing the modal abandons the login. */
export function VarnConnectCguApprovals({
  navigation,
  route,
}: ModalProps<'VarnConnectCguApprovals'>) {
  const { t } = useIntl();
  const { title, descriptions, submit } = t('common.modal.varnConnectCguApprovals');
  const terms = t('user.accountInfo.terms');
  const { common, grey } = useTheme().colors;
  const form = useForm<OptinChoices>({
    initialValues: NOTHING_CHOSEN,
    validate: Validators.user.varnConnectCguApprovals,
    onSubmit(choices) {
      // A second press while the modal fades would spend the code twice.
      if (!navigation.isFocused()) return;
      navigation.goBack();
      route.params.onSubmit(choices);
    },
  });

  return (
    <Modal title={title}>
      <Form form={form}>
        <Column>
          {descriptions.map(paragraph => (
            <Text key={paragraph} color={grey.darker}>
              {paragraph}
            </Text>
          ))}
          <OptinCheckboxes />
          <InputCheckbox
            ignoreNestedAccessibilityElement
            fieldPath={form.paths.acceptationCGU}
            accessibilityLabel={terms.acknowledgement + terms.cgu}
          >
            {isChecked => (
              <Text color={isChecked ? common.black : grey.darker}>
                {terms.acknowledgement}
                <Link asText hideZentaHeader href={TERMS} webviewTitle={terms.cguTitle}>
                  {terms.cgu}
                </Link>
              </Text>
            )}
          </InputCheckbox>
        </Column>
        <RepeatedLink>
          <Link href={TERMS}>{terms.cgu}</Link>
        </RepeatedLink>
        <ModalActions marginTop="s">
          <Button submit label={submit} />
        </ModalActions>
      </Form>
    </Modal>
  );
}

const Column = styled.View`
  gap: ${activeTheme.spaces.xs}px;
`;
