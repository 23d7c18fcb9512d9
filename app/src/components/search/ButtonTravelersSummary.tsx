import type { StyleProp, TextStyle } from 'react-native';
import type { AccessibleRef } from '#app/design-system/accessibility/focus';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Box, Icon, Label, Row, Text, TouchableFocusOnBack } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';
import { IconWithHint } from './IconWithHint';

type Travelers = {
  adults?: number;
  children?: number;
  nbBabies?: number;
  pets?: number;
  /** Any value means that somebody travels in a wheelchair. */
  wheelchairUser?: unknown;
};

type Props = {
  values?: Travelers;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  leftText?: string;
  clickable?: boolean;
  /** Spoken after the summary. */
  accessibilityLabel?: string;
  accessibleRef?: AccessibleRef;
  onPress?: () => void;
};

/** The field of the search form that shows who travels. */
export function ButtonTravelersSummary(props: Props) {
  const { values = {}, label, labelStyle, leftText, clickable = true } = props;
  const { t } = useIntl();
  const { grey, primary } = useTheme().colors;
  const isStacked = useIsLargeType();

  const counted = (kind: Exclude<keyof Travelers, 'wheelchairUser'>, count = values[kind]) =>
    count && t(`common.travelersSummary.${kind}`, { count });
  const hasWheelchair = !!values.wheelchairUser;
  const spoken = withPause(
    counted('adults'),
    counted('children'),
    counted('nbBabies'),
    hasWheelchair && t('common.travelersSummary.withWheelchairUser'),
    counted('pets'),
    props.accessibilityLabel,
  );

  return (
    <Block marginBottom="xs">
      {label ? <Label labelStyle={labelStyle}>{label}</Label> : null}
      <Field
        role="button"
        accessibilityLabel={spoken}
        accessibleRef={props.accessibleRef}
        disabled={!clickable}
        onPress={props.onPress}
        style={isStacked ? WRAPPED : undefined}
      >
        {leftText ? (
          <LeftText
            size="s"
            weight={500}
            color={grey.darker}
            style={isStacked ? WHOLE_LINE : undefined}
          >
            {leftText}
          </LeftText>
        ) : null}
        <Counts>
          <IconWithHint name="adult24" hint={values.adults} />
          <IconWithHint name="child24" hint={values.children} />
          <IconWithHint name="baby24" hint={values.nbBabies} />
          <IconWithHint name="pet24" hint={values.pets} />
        </Counts>
        <Row centeredAlign marginLeft="xxxs">
          <IconWithHint name="wheelChair24" hint={Number(hasWheelchair)} hideHint />
          <CheckSlot marginLeft="xxs">
            {hasWheelchair ? <Icon name="check16" color={primary.dark} /> : null}
          </CheckSlot>
        </Row>
      </Field>
    </Block>
  );
}

const WRAPPED = { flexWrap: 'wrap', paddingBottom: 12 } as const;
const WHOLE_LINE = { flexBasis: '100%' } as const;

const Block = styled(Box)`
  width: 100%;
`;

const Field = styled(TouchableFocusOnBack)`
  flex-direction: row;
  align-items: center;
  min-height: 48px;
  padding-horizontal: 12px;
  border: 1px solid ${({ theme: { colors }, disabled }) => colors.grey[disabled ? 'dark' : 'light']};
  border-radius: 5.5px;
  background-color: ${({ theme: { colors }, disabled }) =>
    disabled ? colors.state.disabled.background : colors.common.white};
`;

const LeftText = styled(Text)`
  flex-shrink: 1;
  padding-vertical: 12px;
`;

const Counts = styled(Row)`
  flex-grow: 1;
  justify-content: space-evenly;
`;

const CheckSlot = styled(Box)`
  width: 16px;
`;
