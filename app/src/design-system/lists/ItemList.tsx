import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { IconButton } from '#app/design-system/buttons/IconButton';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Box, Dividers, Row, Touchable } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { ItemIcon, type ItemIconProps } from './ItemIcon';
import { ItemTexts, type ItemTextsProps } from './ItemTexts';
import { RadioDot } from './RadioDot';

type Border = 'bottom' | 'top' | 'none';

type ItemListProps = ItemIconProps &
  ItemTextsProps & {
    withRadio?: boolean;
    isRadioSelected?: boolean;
    /** Makes radio, icon and texts one button. */
    onPress?: () => void;
    rightElement?: ReactNode;
    noVerticalDivider?: boolean;
    errorLabel?: string;
    border?: Border;
    noPadding?: boolean;
    style?: StyleProp<ViewStyle>;
    /** Under the row, inside its border. */
    children?: ReactNode;
  };

export function ItemList(props: ItemListProps) {
  const { onPress, rightElement, noVerticalDivider, onPressIconInfo, border = 'bottom' } = props;
  const { spaces } = useTheme();
  const isTight = props.small || props.noPadding || props.isAddPassenger;

  return (
    <Block $border={border}>
      <Box marginVertical={isTight ? 0 : 'xxs'}>
        <Row centeredAlign style={props.style}>
          <Lead {...props} reach={isTight ? 0 : spaces.xxs} />
          {rightElement && onPress && !noVerticalDivider ? (
            <Dividers.Vertical marginRight="xs" />
          ) : null}
          {rightElement}
        </Row>
        {onPressIconInfo ? <InfoButton onPress={onPressIconInfo} /> : null}
        <BadgeText badgeType="error" label={props.errorLabel} isMarginTop scrollOnMount={false} />
      </Box>
      {props.children}
    </Block>
  );
}

function Lead({
  withRadio,
  isRadioSelected = false,
  onPress,
  reach,
  ...props
}: ItemListProps & { reach: number }) {
  const button = onPress && {
    as: Touchable,
    role: 'button' as const,
    onPress: () => onPress(),
    // A touch on the row's margins presses the row too.
    style: { marginVertical: -reach, paddingVertical: reach },
    ...(withRadio && { 'aria-selected': isRadioSelected }),
  };

  return (
    <LeadRow {...button}>
      {withRadio ? (
        <Box marginRight="s">
          <RadioDot isSelected={isRadioSelected} />
        </Box>
      ) : null}
      <ItemIcon {...props} />
      <ItemTexts {...props} />
    </LeadRow>
  );
}

function InfoButton({ onPress }: { onPress(): void }) {
  const { t } = useIntl();
  const { colors } = useTheme();

  return (
    <Corner>
      <IconButton
        icon="info16"
        color={colors.primary.main}
        accessibilityLabel={t('common.accessibility.tooltip')}
        onPress={() => onPress()}
      />
    </Corner>
  );
}

const Block = styled.View<{ $border: Border }>`
  ${({ theme, $border }) =>
    $border !== 'none' &&
    `border-${$border}-width: 1px; border-${$border}-color: ${theme.colors.grey.lighter};`}
`;

const LeadRow = styled.View`
  flex: 1;
  align-self: stretch;
  flex-direction: row;
  align-items: center;
`;

const Corner = styled.View`
  position: absolute;
  top: 5px;
  right: 0;
`;
