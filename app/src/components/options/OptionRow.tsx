import { IconButton } from '../../design-system/buttons/IconButton';
import { InputSwitch } from '../../design-system/inputs/InputSwitch';
import type { IconName } from '../../design-system/primitives/Icon';
import { Text } from '../../design-system/primitives/Text';
import styled, { activeTheme, useTheme } from '../../design-system/styling';
import { withPause } from '../../design-system/accessibility/spoken';
import { useIntl } from '../../intl';
import {
  Details,
  OptionCard,
  OptionPrice,
  OptionStepper,
  OptionTile,
  PriceAndControl,
  TileAndDetails,
} from './rowParts';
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
  price: number;
  priceDescription?: string;
  alreadyIncludedDescription?: string;
  isUpgrade?: boolean;
  isZentaSlow?: boolean;
  inputStepProps?: Stepper & { showInputStep: boolean };
  inputSwitchProps?: { showInputSwitch: boolean; checked: boolean; onCheck(): void };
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
          <OptionTile
            name={iconName}
            width={props.iconWidth ?? 30}
            height={props.iconHeight ?? 50}
            color={props.iconColor}
            fill={props.iconFill}
            backgroundColor={props.iconBackgroundColor ?? primary.main}
          />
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
            <OptionPrice {...props} color={isUpgrade ? secondary.main : primary.main} />
            {stepper?.showInputStep ? <OptionStepper {...stepper} /> : null}
            {toggle?.showInputSwitch ? (
              <InputSwitch
                accessibilityLabel={name}
                checked={toggle.checked}
                onPress={toggle.onCheck}
              />
            ) : null}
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
