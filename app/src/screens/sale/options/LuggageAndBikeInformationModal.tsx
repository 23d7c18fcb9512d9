import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { BlockModal } from '#app/components/modals/BlockModal';
import { useLuggageRulesStyles } from './useLuggageRulesStyles';

const PICTURES_IN_A_ROW = {
  img: { width: 100, height: 100 },
  div: { flexDirection: 'row', justifyContent: 'space-evenly' },
} as const;

export function LuggageAndBikeInformationModal() {
  const block = useSelector(Store.Sale.selectors.blocCmsBlockSelector('INFO_OPTIONS'));
  const tagsStyles = { ...useLuggageRulesStyles(), ...PICTURES_IN_A_ROW };

  return <BlockModal icon="bagXlBicolor48" {...block} tagsStyles={tagsStyles} />;
}
