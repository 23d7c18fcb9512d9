import { useIntl } from '#app/intl';
import { type OfferedOption, type OptionsForm, stepperModel, useOptionLines } from './optionsForm';

type Rules = { offer: readonly OfferedOption[]; isFromModal?: boolean; heedsOverride: boolean };

/** Returns the function that builds the props of an option's stepper. */
export function useSteppers(form: OptionsForm, rules: Rules) {
  const { t } = useIntl();
  const { lines, initialLines, setLines } = useOptionLines(form);
  const { luggage, pram, bike } = t('optionsSelection.options');
  const spokenNames: Partial<Record<string, string>> = { luggage, pram, bike };

  return (option: OfferedOption) => ({
    ...stepperModel(option, lines, { ...rules, initialLines }),
    quantityInputTestID: option.id,
    accessibilityLabel: spokenNames[option.id] ?? option.name,
    onChangeQuantity: (quantity: number) => setLines({ id: option.id, quantity }),
  });
}

export type Stepper = ReturnType<ReturnType<typeof useSteppers>>;
