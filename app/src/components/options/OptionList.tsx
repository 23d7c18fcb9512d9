import { withPause } from '#app/design-system/accessibility/spoken';
import { Button } from '#app/design-system/buttons/Button';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { iconOf, type OptionMeta, type OptionMetas } from './optionMetas';
import { OptionRow } from './OptionRow';
import type { OfferedOption, OptionsForm } from './optionsForm';
import { OptionCards } from './rowParts';
import { type Stepper, useSteppers } from './useSteppers';

const PLAIN_BAG: OptionMeta = { icon: 'bag48', iconWidth: 48, iconHeight: 48 };

type Props = {
  form: OptionsForm;
  options: readonly OfferedOption[];
  metas: OptionMetas;
  isAfterSale?: boolean;
  isFromModal?: boolean;
  isZentaSlow?: boolean;
};

/** All options of a direction in one list, flexibility among them. */
export function OptionList({ form, options, metas, isAfterSale, isFromModal, isZentaSlow }: Props) {
  const { primary } = useTheme().colors;
  const stepperOf = useSteppers(form, {
    offer: options,
    isFromModal,
    heedsOverride: !!isAfterSale,
  });

  return (
    <OptionCards>
      {options.map(option => {
        const { id, name, description, price } = option;
        const meta = metas[id] ?? PLAIN_BAG;
        const isFlex = id === 'flex';
        const stepper = stepperOf(option);

        return (
          <OptionRow
            key={id}
            id={id}
            name={name}
            subName={isFromModal ? undefined : description}
            {...iconOf(meta)}
            iconBackgroundColor={isFlex || id === 'luggage' ? primary.main : primary.light}
            price={price}
            priceDescription={meta.priceDescription}
            isZentaSlow={isZentaSlow}
            inputStepProps={{ ...stepper, showInputStep: !isFlex }}
          >
            {isFlex ? <AddOrRemove {...stepper} name={name} /> : null}
          </OptionRow>
        );
      })}
    </OptionCards>
  );
}

function AddOrRemove({ name, quantity, onChangeQuantity }: Stepper & { name: string }) {
  const { add, remove } = useIntl().t('optionsSelection.options');
  const isChosen = quantity > 0;
  const change = isChosen ? remove : add;

  return (
    <Button
      small
      hitSlop={10}
      outlined={isChosen}
      label={change}
      accessibilityLabel={withPause(change, name)}
      onPress={() => onChangeQuantity(isChosen ? 0 : 1)}
    />
  );
}
