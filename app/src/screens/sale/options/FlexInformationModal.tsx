import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { BlockModal } from '#app/components/modals/BlockModal';

export function FlexInformationModal() {
  const block = useSelector(Store.Sale.selectors.blocCmsBlockSelector('FLEX_MODAL'));
  return <BlockModal icon="go48" {...block} />;
}
