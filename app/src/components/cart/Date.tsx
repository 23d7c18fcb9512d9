import { type APITypes, Constants, Utils } from '@zenta/core';
import { capitalizeFirstLetter } from '#app/design-system/capitalizeFirstLetter';
import { Text } from '#app/design-system/primitives';
import styled from '#app/design-system/styling';
import { useIntl } from '#app/intl';

/** The day of a departure, as a heading. */
export function Date({ timestamp }: { timestamp?: APITypes.Instant }) {
  const { currentLocale = '' } = useIntl();
  if (!timestamp) return null;

  const day = Utils.clock.inParis(timestamp).locale(currentLocale);

  return (
    <Heading role="heading" weight={500}>
      {capitalizeFirstLetter(day.format(Constants.FULL_DAY_MONTH_YEAR_DISPLAY_FORMAT))}
    </Heading>
  );
}

const Heading = styled(Text)`
  padding-top: 14px;
`;
