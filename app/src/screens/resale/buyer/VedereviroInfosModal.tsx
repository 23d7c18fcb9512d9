import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { BlockModal } from '#app/components/modals/BlockModal';
import { useTheme } from '#app/design-system/styling';
import type { ModalProps } from '#app/routes';

export function VedereviroInfosModal({ route: { params } }: ModalProps<'VedereviroInfosModal'>) {
  const { colors, spaces } = useTheme();
  const name = params.isVedeReviroDirect ? 'POP_VEDEREVIRO_DIRECT_INFO' : 'POP_VEDEREVIRO_INFO';
  const block = useSelector(Store.Sale.selectors.blocCmsBlockSelector(name));
  const tagsStyles = {
    h4: { color: colors.secondary.main, marginTop: spaces.xxs, marginBottom: spaces.xxs },
    p: { marginBottom: spaces.xs },
  };

  return <BlockModal icon="info48" {...block} tagsStyles={tagsStyles} />;
}
