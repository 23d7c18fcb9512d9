import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { MissingData } from '#app/components/failures/MissingData';
import { HTML } from '#app/design-system/html/HTML';
import type { HtmlStyles } from '#app/design-system/html/htmlStyles';
import { LargeLoader } from '#app/design-system/loaders/LargeLoader';
import type { IconName } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { InfoModal } from './InfoModal';

type Props = Pick<HtmlStyles, 'tagsStyles'> & { icon: IconName; title?: string; content?: string };

/** Shows one of the operator's content blocks. It can be closed also while the block is missing. */
export function BlockModal({ icon, title, content, tagsStyles }: Props) {
  const { font } = useTheme();
  const status = useSelector(Store.Sale.selectors.blocCmsStatusSelector) ?? 'loading';

  return (
    <InfoModal noClose title={title} headIconNames={[icon]}>
      {content ? (
        <HTML
          source={{ html: content }}
          baseStyle={{ fontSize: font.size.m, textAlign: 'left' }}
          tagsStyles={tagsStyles}
        />
      ) : status === 'loading' ? (
        <LargeLoader />
      ) : (
        <MissingData name="contents" />
      )}
    </InfoModal>
  );
}
