import { useMemo } from 'react';
import { HTML } from '../../design-system/html/HTML';
import { useTheme } from '../../design-system/styling';
import type { ModalProps } from '../../routes';
import { InfoModal } from '../../components/modals/InfoModal';

const HEAD_ICON = { width: 80, height: 80 };

export function OptionInformations({ route }: ModalProps<'PassengerAndOptionInformationsModal'>) {
  const { title, content = '', headIconNames } = route.params;
  const { font, spaces } = useTheme();
  const tagsStyles = useMemo(
    () => ({
      p: { marginTop: 0, marginBottom: spaces.xs },
      div: {
        justifyContent: 'space-evenly',
        marginBottom: font.size.m,
        fontSize: font.size.m,
      } as const,
    }),
    [font, spaces],
  );

  return (
    <InfoModal noClose smallBtn title={title} headIconNames={headIconNames} iconProps={HEAD_ICON}>
      <HTML source={{ html: content }} tagsStyles={tagsStyles} />
    </InfoModal>
  );
}
