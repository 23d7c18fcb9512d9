import { Button } from '../../design-system/buttons/Button';
import { Text } from '../../design-system/primitives/Text';
import { useTheme } from '../../design-system/styling';
import { useIntl } from '../../intl';
import type { OptionMetas } from './optionMetas';
import type { OfferedOption, OptionsForm } from './optionsForm';
import {
  Details,
  OptionCard,
  OptionCards,
  OptionPrice,
  OptionStepper,
  OptionTile,
  PriceAndControl,
  TileAndDetails,
} from './rowParts';
import { type Stepper, useSteppers } from './useSteppers';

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
  const { grey, primary } = useTheme().colors;
  const stepperOf = useSteppers(form, {
    offer: options,
    isFromModal,
    heedsOverride: !!isAfterSale,
  });

  return (
    <OptionCards>
      {options.map(option => {
        const { id, name, description, price } = option;
        const meta = metas[id];
        const stepper = stepperOf(option);

        return (
          <OptionCard key={id} name={name} isSelected={stepper.quantity > 0}>
            <TileAndDetails>
              <OptionTile
                name={meta?.icon ?? 'bag48'}
                size={48}
                width={meta?.iconWidth}
                height={meta?.iconHeight}
                color={meta?.color}
                fill={meta?.fill}
                backgroundColor={id === 'flex' || id === 'luggage' ? primary.main : primary.light}
              />
              <Details>
                <Text weight={500}>{name}</Text>
                {description && !isFromModal ? (
                  <Text size="s" color={grey.darker}>
                    {description}
                  </Text>
                ) : null}
                <PriceAndControl>
                  <OptionPrice
                    id={id}
                    price={price}
                    priceDescription={meta?.priceDescription}
                    isZentaSlow={isZentaSlow}
                    color={primary.main}
                  />
                  {id === 'flex' ? <AddOrRemove {...stepper} /> : <OptionStepper {...stepper} />}
                </PriceAndControl>
              </Details>
            </TileAndDetails>
          </OptionCard>
        );
      })}
    </OptionCards>
  );
}

function AddOrRemove({ quantity, onChangeQuantity }: Stepper) {
  const { add, remove } = useIntl().t('optionsSelection.options');
  const isChosen = quantity > 0;

  return (
    <Button
      small
      hitSlop={10}
      outlined={isChosen}
      label={isChosen ? remove : add}
      onPress={() => onChangeQuantity(isChosen ? 0 : 1)}
    />
  );
}
