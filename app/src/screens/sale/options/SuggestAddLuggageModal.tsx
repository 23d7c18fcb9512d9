import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { ConfirmOrCancel } from '#app/components/modals/ConfirmOrCancel';
import { LargeLoader } from '#app/design-system/loaders/LargeLoader';
import { useTheme } from '#app/design-system/styling';
import { HTML, Modal } from '#app/DesignSystem';
import { useModalNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { luggagePrompt } from './luggagePrompt';

const { selectors } = Store.Sale;

export function SuggestAddLuggageModal() {
  const texts = useIntl().t('common.modal.suggestAddLuggage');
  const { font } = useTheme();
  const { goBack, navigate } = useModalNavigation();
  const prompt = luggagePrompt(
    useSelector(selectors.cartRecapSelector),
    useSelector(selectors.hasLuggageSelector),
  );
  const block = useSelector(selectors.blocCmsBlockSelector(prompt.block));
  const isLoading = useSelector(selectors.blocCmsStatusSelector) === 'loading';

  const addLuggage = () => {
    goBack();
    navigate('AddAdditionalOptions', { trackingSubKey: 'outbound' });
  };

  return (
    <Modal noClose name={texts.title} headImageName={prompt.image}>
      {isLoading ? (
        <LargeLoader />
      ) : (
        <HTML
          source={{ html: block?.content }}
          baseStyle={{ fontSize: font.size.m }}
          tagsStyles={{ h1: { fontSize: font.size.l, textAlign: 'center' } }}
        />
      )}
      <ConfirmOrCancel
        marginTop="s"
        confirmLabel={texts.addLuggage}
        cancelLabel={texts.noThanks}
        onConfirm={addLuggage}
      />
    </Modal>
  );
}
