import { Link } from '#app/design-system/links/Link';
import { Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import type { TimingStation } from './timingModel';

type Props = { station: TimingStation; showsMap?: boolean };

/** How to reach the train, and the link to the map of the station. */
export function StationAccess({ station, showsMap }: Props) {
  const { acces, accesPlan, accesUrl, accesPlanTravaux: hasWorks } = station;
  const { t } = useIntl();
  const { grey } = useTheme().colors;

  const map = showsMap && accesPlan && accesUrl && { href: accesUrl, webviewTitle: accesPlan };
  if (!acces && !map) return null;

  return (
    <Line centeredAlign wrapped marginBottom="xxs">
      {acces ? <Access size="s">{map ? `${acces} -` : acces}</Access> : null}
      {map ? (
        <Link
          {...map}
          hideZentaHeader
          withGoBackIcon
          size="s"
          weight="normal"
          color={grey.light}
          leftIconName={hasWorks ? 'underConstruction24' : 'destination16'}
          iconSize={14}
        >
          {t(hasWorks ? 'cartSummary.workInStation' : 'cartSummary.stationMapLink')}
        </Link>
      ) : null}
    </Line>
  );
}

const Line = styled(Row)`
  column-gap: ${activeTheme.spaces.xxxs}px;
`;

const Access = styled(Text)`
  flex-shrink: 1;
`;
