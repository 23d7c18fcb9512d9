import type { IconName } from '#core/assets/icons';
import type { Translate } from '#core/i18n';

export interface OptionInformation {
  title: string;
  /** HTML. */
  content: string;
  headIconNames: IconName[];
}

export type ExplainedOption = 'upgrade' | 'luggage' | 'bike' | 'bike_hook';

export function getOptionInformationModalData(
  t: Translate,
): Record<ExplainedOption, OptionInformation> {
  const texts = t('common.modal.optionInformations');
  return {
    upgrade: { ...texts.upgrade, headIconNames: ['logoZenTaPlus'] },
    luggage: { ...texts.luggage, headIconNames: ['bagS', 'bag', 'bagXl'] },
    bike: { ...texts.bike, headIconNames: ['veloHousse'] },
    bike_hook: { ...texts.bikeHook, headIconNames: ['veloCrochet'] },
  };
}
