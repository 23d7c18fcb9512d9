import { useTheme } from '#app/design-system/styling';
import { HTML, Modal } from '#app/DesignSystem';
import type { ModalProps } from '#app/routes';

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
