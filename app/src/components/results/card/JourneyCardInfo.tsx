import { AccessibleOnlyView } from '#app/design-system/accessibility/AccessibleOnlyView';
import { HTML } from '#app/design-system/html/HTML';
import { Dividers, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';
import { JourneyDuration, type ShownJourney } from './JourneyDuration';

export function JourneyCardInfo(journey: ShownJourney) {
  const { service, model } = journey;
  const { t, l } = useIntl();
  const { primary, secondary } = useTheme().colors;
  const isStacked = useIsLargeType();

  return (
    <>
      <Line marginTop="xxs" style={isStacked ? STACKED : undefined}>
        <JourneyDuration {...journey} />
        <Notes style={isStacked ? WHOLE_LINE : undefined}>
          {typeof service.price === 'number' ? (
            <AccessibleOnlyView>
              <Text>{l('currency', service.price)}</Text>
            </AccessibleOnlyView>
          ) : null}
          {model.showsBestPrice ? (
            <Note size="s" color={secondary.dark}>
              {t('common.bestPrice')}
            </Note>
          ) : null}
          {model.showsLastSeats ? (
            <Note size="s" color={primary.main} numberOfLines={2}>
              {t('journeyResults.remainingSeats')}
            </Note>
          ) : null}
        </Notes>
      </Line>
      {model.travelInfo ? (
        <>
          <Dividers.Horizontal marginVertical="xxs" />
          <HTML source={{ html: model.travelInfo }} tagsStyles={TAGS} />
        </>
      ) : null}
    </>
  );
}

const TAGS = { p: { marginBottom: 0 } };

const STACKED = { flexDirection: 'column', alignItems: 'stretch' } as const;
const WHOLE_LINE = { maxWidth: '100%' } as const;

const Line = styled(Row)`
  align-items: center;
  justify-content: space-between;
  gap: ${activeTheme.spaces.xxs}px;
`;

const Notes = styled.View`
  max-width: 45%;
`;

const Note = styled(Text)`
  text-align: right;
`;
