import { type OptionInformationsTypes, Utils } from '@zenta/core';
import { useFormState } from '#app/design-system/form/Form';
import { useModalNavigation } from '#app/design-system/navigation';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { iconOf, type OptionMeta, type OptionMetas } from './optionMetas';
import { OptionRow } from './OptionRow';
import type { OfferedOption, OptionsForm } from './optionsForm';
import { OptionCards } from './rowParts';
import { useSteppers } from './useSteppers';

const CHANGE_SEAT_PRICE = 7;
const EXPLAINED_OPTIONS = ['luggage', 'bike', 'bike_hook'] as const;

export type UpgradeOption = Pick<OfferedOption, 'name' | 'description' | 'price'>;

type Props = {
  form: OptionsForm;
  options: readonly OfferedOption[];
  metas: OptionMetas;
  upgradeOption?: UpgradeOption | null;
  upgradeOptionMeta: OptionMeta;
  editPlaceOptionMeta: OptionMeta;
  canChangeSeatOption?: boolean;
  isFromModal?: boolean;
  isZentaSlow?: boolean;
};

export function NewDesignOptionList(props: Props) {
  const { form, options, metas, upgradeOption, canChangeSeatOption, isFromModal } = props;
  const { t } = useIntl();
  const { primary, secondary } = useTheme().colors;
  const explain = useOptionExplanation();
  const stepperOf = useSteppers(form, { offer: options, isFromModal, heedsOverride: true });
  const values = useFormState(form, state => state.values);
  const { isUpgrade = false, isChangeSeat = false } = values;

  // The better package comes with the choice of seat.
  const toggleUpgrade = () =>
    form.setValues({
      ...values,
      isUpgrade: !isUpgrade,
      ...(canChangeSeatOption && { isChangeSeat: !isUpgrade }),
    });

  const countedRowOf = (option: OfferedOption) => {
    const { id, name, price } = option;
    const stepper = stepperOf(option);
    const isLuggage = id === 'luggage';
    const isIncluded = isLuggage && isUpgrade && stepper.quantity > 0;
    const topic = EXPLAINED_OPTIONS.find(explained => explained === id);

    return (
      <OptionRow
        key={id}
        id={id}
        name={name}
        {...iconOf(metas[id])}
        iconBackgroundColor={isLuggage ? primary.main : primary.light}
        price={price}
        priceDescription={metas[id]?.priceDescription}
        isZentaSlow={props.isZentaSlow}
        alreadyIncludedDescription={
          isIncluded ? t('optionsSelection.luggageAlreadyIncludedDescription') : undefined
        }
        inputStepProps={{ ...stepper, showInputStep: true }}
        onPressIconInfo={topic ? () => explain(topic) : undefined}
      />
    );
  };

  return (
    <OptionCards>
      {upgradeOption ? (
        <OptionRow
          isUpgrade
          id="upgrade"
          name={upgradeOption.name}
          subName={upgradeOption.description}
          {...iconOf(props.upgradeOptionMeta)}
          iconBackgroundColor={secondary.main}
          price={upgradeOption.price}
          inputSwitchProps={{ showInputSwitch: true, checked: isUpgrade, onCheck: toggleUpgrade }}
          onPressIconInfo={() => explain('upgrade')}
        />
      ) : null}
      {canChangeSeatOption ? (
        <OptionRow
          id="changeSeat"
          name={t('optionsSelection.changeSeatTitle')}
          {...iconOf(props.editPlaceOptionMeta)}
          price={CHANGE_SEAT_PRICE}
          priceDescription={t('optionsSelection.options.maxPerPassenger')}
          alreadyIncludedDescription={
            isChangeSeat && isUpgrade
              ? t('optionsSelection.editPlaceAlreadyIncludedDescription')
              : undefined
          }
          inputSwitchProps={{
            showInputSwitch: true,
            checked: isChangeSeat,
            onCheck: () => form.setFieldValue('isChangeSeat', !isChangeSeat),
          }}
        />
      ) : null}
      {options.map(countedRowOf)}
    </OptionCards>
  );
}

function useOptionExplanation() {
  const { t } = useIntl();
  const { navigate } = useModalNavigation();

  return (topic: OptionInformationsTypes.ExplainedOption) =>
    navigate(
      'PassengerAndOptionInformationsModal',
      Utils.optionInformations.getOptionInformationModalData(t)[topic],
    );
}
