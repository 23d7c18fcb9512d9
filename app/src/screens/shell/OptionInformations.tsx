import { useMemo } from 'react';
import { InfoModal } from '#app/components/modals/InfoModal';
import { useTheme } from '#app/design-system/styling';
import { HTML } from '#app/DesignSystem';
import type { ModalProps } from '#app/routes';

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
