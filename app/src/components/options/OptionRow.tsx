import type { ReactNode } from 'react';
import { withPause } from '#app/design-system/accessibility/spoken';
import { IconButton } from '#app/design-system/buttons/IconButton';
import { InputStep } from '#app/design-system/inputs/InputStep';
import { InputSwitch } from '#app/design-system/inputs/InputSwitch';
import { Icon, type IconName, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { OptionPrice } from './OptionPrice';
import { Details, OptionCard, Price, PriceAndControl, TileAndDetails } from './rowParts';
import type { Stepper } from './useSteppers';

type Props = {
  id: string;
  name: string;
  subName?: string;
  iconName?: IconName;
  iconColor?: string;
  iconFill?: string;
  iconBackgroundColor?: string;
  iconWidth?: number;
  iconHeight?: number;
  onPressIconInfo?(): void;
  price?: number;
  priceDescription?: string;
  alreadyIncludedDescription?: string;
  isUpgrade?: boolean;
  isZentaSlow?: boolean;
  inputStepProps?: Stepper & { showInputStep: boolean };
  inputSwitchProps?: { showInputSwitch: boolean; checked: boolean; onCheck(): void };
  /** A control other than the stepper or the switch. */
  children?: ReactNode;
};

export function OptionRow(props: Props) {
  const { name, subName, iconName, isUpgrade, alreadyIncludedDescription: note } = props;
  const { inputStepProps: stepper, inputSwitchProps: toggle } = props;
  const { t } = useIntl();
  const { common, grey, primary, secondary } = useTheme().colors;

  return (
    <OptionCard
      name={name}
      isSelected={!!stepper?.quantity || !!toggle?.checked}
      minHeight={note ? 130 : 100}
    >
      <TileAndDetails>
        {iconName ? (
          <Tile style={{ backgroundColor: props.iconBackgroundColor ?? primary.main }}>
            <Icon
              name={iconName}
              width={props.iconWidth ?? 30}
              height={props.iconHeight ?? 50}
              color={props.iconColor}
              fill={props.iconFill}
            />
          </Tile>
        ) : null}
        <Details>
          <Heading>
            <Name weight={500} color={isUpgrade ? secondary.main : common.black}>
              {name}
            </Name>
            {props.onPressIconInfo ? (
              <IconButton
                icon="info16"
                color={primary.main}
                accessibilityLabel={withPause(t('common.accessibility.tooltip'), name)}
                onPress={props.onPressIconInfo}
              />
            ) : null}
          </Heading>
          {subName ? (
            <Text size="s" color={grey.darker}>
              {subName}
            </Text>
          ) : null}
          <PriceAndControl>
            <Price>
              <OptionPrice {...props} color={isUpgrade ? secondary.main : primary.main} />
            </Price>
            {stepper?.showInputStep ? (
              <InputStep
                testID={stepper.quantityInputTestID}
                accessibilityLabel={stepper.accessibilityLabel}
                value={stepper.quantity}
                plusButtonIsDisabled={!stepper.isNextValueValidPlus}
                minusButtonIsDisabled={!stepper.isNextValueValidMinus}
                onChange={stepper.onChangeQuantity}
              />
            ) : null}
            {toggle?.showInputSwitch ? (
              <InputSwitch
                accessibilityLabel={name}
                checked={toggle.checked}
                onPress={toggle.onCheck}
              />
            ) : null}
            {props.children}
          </PriceAndControl>
        </Details>
      </TileAndDetails>
      {note ? (
        <Text centered size="s" color={secondary.dark}>
          {note}
        </Text>
      ) : null}
    </OptionCard>
  );
}

const Tile = styled.View`
  width: 75px;
  height: 75px;
  align-items: center;
  justify-content: center;
  border-radius: 8px;
`;

// Tall enough that the information button's touch area does not overlap the control below it.
const Heading = styled.View`
  flex-direction: row;
  align-items: flex-start;
  gap: ${activeTheme.spaces.xxs}px;
  min-height: 28px;
`;

const Name = styled(Text)`
  flex: 1;
`;
