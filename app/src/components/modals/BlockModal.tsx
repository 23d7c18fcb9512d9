import { HTML } from '#app/design-system/html/HTML';
import type { HtmlStyles } from '#app/design-system/html/htmlStyles';
import type { IconName } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { InfoModal } from './InfoModal';

type Props = Pick<HtmlStyles, 'tagsStyles'> & { icon: IconName; title?: string; content?: string };

/** Shows one of the operator's content blocks. It can be closed also while the block is missing. */
export function BlockModal({ icon, title, content, tagsStyles }: Props) {
  const { font } = useTheme();

  return (
    <InfoModal noClose title={title} headIconNames={[icon]}>
      <HTML
        source={{ html: content }}
        baseStyle={{ fontSize: font.size.m, textAlign: 'left' }}
        tagsStyles={tagsStyles}
      />
    </InfoModal>
  );
}
