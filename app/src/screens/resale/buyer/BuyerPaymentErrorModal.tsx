import { Constants } from '@zenta/core';
import { ErrorModal } from '../../../components/modals/ErrorModal';
import { openOutsideIfAble } from '../../../design-system/links/openOutside';
import { Text } from '../../../design-system/primitives';
import { Touchable } from '../../../design-system/primitives/Touchable';
import styled, { activeTheme } from '../../../design-system/styling';
import { useIntl } from '../../../intl';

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
