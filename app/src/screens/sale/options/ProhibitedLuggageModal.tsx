import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { BlockModal } from '#app/components/modals/BlockModal';
import { useLuggageRulesStyles } from './useLuggageRulesStyles';

export function ProhibitedLuggageModal() {
  const block = useSelector(Store.Sale.selectors.blocCmsBlockSelector('POPBAG_INFO'));
  return <BlockModal icon="bagXlBicolor48" {...block} tagsStyles={useLuggageRulesStyles()} />;
}
