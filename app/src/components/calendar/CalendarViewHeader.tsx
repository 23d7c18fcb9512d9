import { Icon, Row, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, shadowed, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = {
  title: string;
  onPrevious(step: 'previous'): void;
  onNext(step: 'next'): void;
  disablePrevious?: boolean;
  disableNext?: boolean;
};

export function CalendarViewHeader(props: Props) {
  const { title, onPrevious, onNext, disablePrevious, disableNext } = props;
  const { t } = useIntl();
  const { grey, secondary } = useTheme().colors;

  return (
    <Row>
      <Previous
        role="button"
        accessibilityLabel={t('common.accessibility.previousMonth')}
        disabled={disablePrevious}
        onPress={() => onPrevious('previous')}
      >
        <Icon name="dropdownLeft16" size={24} color={grey.light} />
      </Previous>
      <TitleBox>
        <Text role="heading" uppercase centered weight="bold" color={secondary.main}>
          {title}
        </Text>
      </TitleBox>
      <Next
        role="button"
        accessibilityLabel={t('common.accessibility.nextMonth')}
        disabled={disableNext}
        onPress={() => onNext('next')}
      >
        <Icon name="dropdownRight16" size={24} color={grey.light} />
      </Next>
    </Row>
  );
}

const Step = styled(Touchable)`
  align-items: center;
  justify-content: center;
  width: 50px;
  min-height: 50px;
  background-color: ${({ theme: { colors }, disabled }) =>
    disabled ? colors.grey.lighter : colors.common.white};
`;

const Previous = styled(Step)`
  border-top-left-radius: ${activeTheme.spaces.xs}px;
`;

const Next = styled(Step)`
  border-top-right-radius: ${activeTheme.spaces.xs}px;
`;

const TitleBox = shadowed(styled.View`
  flex: 1;
  justify-content: center;
  z-index: 1;
  border-top-width: 2px;
  border-top-color: ${activeTheme.colors.secondary.main};
  background-color: ${activeTheme.colors.common.white};
`);
