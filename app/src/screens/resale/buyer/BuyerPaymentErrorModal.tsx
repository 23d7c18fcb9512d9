import { Constants } from '@zenta/core';
import { ErrorModal } from '#app/components/modals/ErrorModal';
import { openOutsideIfAble } from '#app/design-system/links/openOutside';
import { Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

/** The resold seat could not be handed over in the end. */
export function BuyerPaymentErrorModal() {
  const { content, link } = useIntl().t('common.modal.buyerPaymentError');

  return (
    <ErrorModal>
      <Touchable role="link" onPress={() => void openOutsideIfAble(Constants.URLS.CONTACT)}>
        <Text centered>
          {content}
          <Underlined>{link}</Underlined>
        </Text>
      </Touchable>
    </ErrorModal>
  );
}

const Underlined = styled(Text)`
  color: ${activeTheme.colors.primary.main};
  text-decoration-line: underline;
`;
