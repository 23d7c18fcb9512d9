import { type APITypes, Utils } from '@zenta/core';
import { Text } from '../../design-system/primitives/Text';
import styled from '../../design-system/styling';
import { useIntl } from '../../intl';

/** The day of a departure, as a heading. */
export function Date({ timestamp }: { timestamp?: APITypes.Instant }) {
  const { currentLocale = '' } = useIntl();
  if (!timestamp) return null;

  return (
    <Heading role="heading" weight={500}>
      {Utils.clock.inParis(timestamp).locale(currentLocale).format('dddd D MMMM YYYY')}
    </Heading>
  );
}

const Heading = styled(Text)`
  padding-top: 14px;
`;
