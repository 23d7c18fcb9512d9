import { useEffect, useRef } from 'react';
import type { AccessibilityActionEvent, ViewProps } from 'react-native';
import { onKeys } from '#app/design-system/accessibility/keyboard';
import { CircleButton } from '#app/design-system/buttons/CircleButton';
import { Row, Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { screenReader } from '#app/phone/accessibility/screenReader';
import { isANDROID, isBrowser } from '#app/phone/platform';

type Props = {
  value?: number;
  onChange?(value: number): void;
  minusButtonIsDisabled?: boolean;
  plusButtonIsDisabled?: boolean;
  /** Looks disabled, but still counts, and then announces `accessibilityErrorLabel`. */
  minusButtonIsGrayedOut?: boolean;
  plusButtonIsGrayedOut?: boolean;
  accessibilityLabel?: string;
  accessibilityErrorLabel?: string;
  isAddPassenger?: boolean;
  /** The prefix of the test ids of the three parts. */
  testID?: string;
};

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

/** It sets no bounds of its own: the caller disables or greys the buttons. */
export function InputStep(props: Props) {
  const { value = 0, accessibilityLabel = '', accessibilityErrorLabel: error } = props;
  const { testID = 'inputStep' } = props;
  const { t } = useIntl();
  const { common, grey } = useTheme().colors;

  useEffect(() => {
    if (error) screenReader.announce(error);
  }, [error]);

  // Android does not read an element again after it was adjusted.
  const label = `${value} ${accessibilityLabel}`;
  const wasAdjusted = useRef(false);
  useEffect(() => {
    if (isANDROID && wasAdjusted.current) screenReader.announce(label);
    wasAdjusted.current = false;
  }, [label]);

  const stateOf = (step: number) =>
    step > 0
      ? { disabled: props.plusButtonIsDisabled, grayedOut: props.plusButtonIsGrayedOut }
      : { disabled: props.minusButtonIsDisabled, grayedOut: props.minusButtonIsGrayedOut };

  const count = (step: number) => {
    const { disabled, grayedOut } = stateOf(step);
    if (disabled) return;
    props.onChange?.(value + step);
    if (grayedOut && error) screenReader.announce(error);
  };
  const [plus, minus] = [() => count(1), () => count(-1)];

  const adjustable: ViewProps = isBrowser
    ? {
        role: 'spinbutton',
        tabIndex: 0,
        'aria-valuenow': value,
        ...onKeys({ ArrowUp: plus, ArrowRight: plus, ArrowDown: minus, ArrowLeft: minus }),
      }
    : {
        accessible: true,
        accessibilityRole: 'adjustable',
        accessibilityActions: ACTIONS,
        onAccessibilityAction({ nativeEvent }: AccessibilityActionEvent) {
          wasAdjusted.current = true;
          count(nativeEvent.actionName === 'increment' ? 1 : -1);
        },
      };

  return (
    <Stepper
      centeredAlign
      marginTop={props.isAddPassenger ? 'l' : undefined}
      aria-label={label}
      {...adjustable}
    >
      <CircleButton
        {...BUTTON}
        {...stateOf(-1)}
        icon="minus16"
        testID={`${testID}MinusButton`}
        aria-label={t('common.accessibility.remove')}
        onPress={minus}
      />
      <Count
        centered
        accessible={false}
        testID={`${testID}Value`}
        color={value ? common.black : grey.darker}
      >
        {value}
      </Count>
      <CircleButton
        {...BUTTON}
        {...stateOf(1)}
        icon="plus16"
        testID={`${testID}PlusButton`}
        aria-label={t('common.accessibility.add')}
        onPress={plus}
      />
    </Stepper>
  );
}

// The stepper is one tab stop, and the arrow keys press its buttons.
const BUTTON = { small: true, outlined: true, hitSlop: 12, tabIndex: -1 } as const;

const Stepper = styled(Row)`
  border-radius: 12px;
`;

const Count = styled(Text)`
  min-width: 28px;
`;
