import { type BookingTypes, type OptionTypes, Validators } from '@zenta/core';
import type { FormApi } from '#app/design-system/form/createForm';
import { useFormState } from '#app/design-system/form/Form';

export type OfferedOption = OptionTypes.OfferedOption;
export type SelectedOption = BookingTypes.SelectedOption;

export type OptionsFormValues = {
  options: SelectedOption[];
  isUpgrade?: boolean;
  isChangeSeat?: boolean;
};

export type OptionsForm = FormApi<OptionsFormValues>;

export const quantityOf = (lines: readonly SelectedOption[], id: string) =>
  lines.find(line => line.id === id)?.quantity ?? 0;

export const withLines = (lines: readonly SelectedOption[], ...changed: SelectedOption[]) => [
  ...lines.filter(line => !changed.some(({ id }) => id === line.id)),
  ...changed,
];

/** The back end adds the quantities to those that it holds, so only the differences are sent. */
export const changesFrom = (held: readonly SelectedOption[], wanted: readonly SelectedOption[]) =>
  wanted.map(({ id, quantity }) => ({ id, quantity: quantity - quantityOf(held, id) }));

export const isFlexOption = ({ id }: { id: string }) => id === 'flex' || id === 'flexChild';

/** Flexibility is booked for all travellers or for none. */
export const flexLines = (flex: OfferedOption, isChosen: boolean): SelectedOption[] => [
  { id: 'flex', quantity: isChosen ? flex.maxQuantity : 0 },
  { id: 'flexChild', quantity: isChosen ? (flex.childrenCount ?? 0) : 0 },
];

type Limits = {
  offer: readonly OfferedOption[];
  initialLines: readonly SelectedOption[];
  /** What the form started with may be taken out again. */
  isFromModal?: boolean;
  /** Whether an option's `overrideMinQuantity` replaces its initial quantity as the minimum. */
  heedsOverride: boolean;
};

export function stepperModel(
  { id, overrideMinQuantity }: OfferedOption,
  lines: readonly SelectedOption[],
  { offer, initialLines, isFromModal, heedsOverride }: Limits,
) {
  const quantity = quantityOf(lines, id);
  const accepts = (next: number) =>
    Validators.isValid(Validators.options(offer), {
      options: withLines(lines, { id, quantity: next }),
    });

  const initial = quantityOf(initialLines, id);
  const override = heedsOverride ? overrideMinQuantity : undefined;
  const floor = isFromModal || initial === 0 ? 0 : (override ?? initial);

  return {
    quantity,
    isNextValueValidPlus: accepts(quantity + 1),
    isNextValueValidMinus: quantity > floor && accepts(quantity - 1),
  };
}

/** The option lines of a form, and the way to change some of them. */
export function useOptionLines(form: OptionsForm) {
  return {
    lines: useFormState(form, state => state.values.options),
    initialLines: useFormState(form, state => state.initialValues.options),
    setLines: (...changed: SelectedOption[]) =>
      form.setFieldValue('options', withLines(form.getState().values.options, ...changed)),
  };
}
