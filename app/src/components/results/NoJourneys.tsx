import { Button } from '#app/design-system/buttons/Button';
import { HTML } from '#app/design-system/html/HTML';
import { useSalesNavigation } from '#app/design-system/navigation';
import { Image, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import type { EmptyResults } from './emptyResults';

type Props = EmptyResults & {
  onDayPressed(date: string): void;
  onModify(): void;
};

/** Says why no journey is listed, and offers alternatives. */
export function NoJourneys({ picture, title, html, nextDeparture, modifyButton, ...props }: Props) {
  const { t } = useIntl();
  const { font } = useTheme();
  const sales = useSalesNavigation();

  return (
    <Column>
      <Image {...picture} />
      {title ? (
        <Text role="heading" aria-level={3} centered size="l" weight="medium">
          {title}
        </Text>
      ) : null}
      {html ? (
        <HTML source={{ html }} baseStyle={{ textAlign: 'center', fontSize: font.size.m }} />
      ) : null}
      {nextDeparture ? (
        <Action
          block
          testID="nextDepartureBtn"
          label={nextDeparture.label}
          onPress={() => props.onDayPressed(nextDeparture.date)}
        />
      ) : null}
      {props.canBookOutboundOnly ? (
        <Action
          block
          label={t('noResult.bookButton')}
          onPress={() => sales.navigate('ContactForm', {})}
        />
      ) : null}
      {modifyButton ? (
        <Action
          block
          outlined={modifyButton === 'outlined'}
          label={t('noResult.button')}
          onPress={() => props.onModify()}
        />
      ) : null}
    </Column>
  );
}

const Column = styled.View`
  align-items: center;
  gap: ${activeTheme.spaces.xs}px;
  padding: ${activeTheme.spaces.xs}px;
`;

const Action = styled(Button)`
  min-height: 44px;
`;
