import { HTML } from '../../../design-system/html/HTML';
import { Modal } from '../../../design-system/modal/Modal';
import { useTheme } from '../../../design-system/styling';
import type { ModalProps } from '../../../routes';

export function VireloModal({ route: { params } }: ModalProps<'VireloModal'>) {
  const { colors, font, spaces } = useTheme();
  const paragraph = {
    textAlign: 'left',
    fontSize: font.size.s,
    marginTop: 0,
    marginBottom: spaces.xxs,
  } as const;

  return (
    <Modal title={params.modalTitle} headImageUrl={params.modalImgUrl} imageProps={{ size: 50 }}>
      <HTML
        source={{ html: params.modalContent }}
        baseStyle={{ textAlign: 'center', fontWeight: '300', color: colors.common.black }}
        tagsStyles={{ p: paragraph, li: { textAlign: 'left' } }}
      />
    </Modal>
  );
}
