import { type APITypes, type CartDetailsTypes, Constants } from '@zenta/core';
import { type ComponentProps, Fragment, useState } from 'react';
import { CartPackageAndOptions } from '#app/components/cart/CartPackageAndOptions';
import { CartPassengers } from '#app/components/cart/CartPassengers';
import { CartProvisionalOptions } from '#app/components/cart/CartProvisionalOptions';
import { CartSeats } from '#app/components/cart/CartSeats';
import { SegmentTimingList } from '#app/components/journey/timing/SegmentTimingList';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Button } from '#app/design-system/buttons/Button';
import { capitalizeFirstLetter } from '#app/design-system/capitalizeFirstLetter';
import { ExpandableBox } from '#app/design-system/folding/ExpandableBox';
import { Box, Dividers, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { CarbonFootprint } from '#app/design-system/travel/CarbonFootprint';
import { getMomentTzDate, useIntl } from '#app/intl';
import { type PriceDetailGroup, PriceDetailGroups } from './PriceDetailGroups';
import { TravelOverview, type TravelOverviewProps } from './TravelOverview';

type Props = TravelOverviewProps & {
  /** A day, or an instant of that day. */
  date: string;
  direction: APITypes.Direction;
  total?: number;
  hidePrice?: boolean;
  /** The details start closed and can be opened. Otherwise they are always open. */
  minifyCapable?: boolean;
  messageCo2?: string | null;
  hideCo2Message?: boolean;
  onAddOptionPress?(): void;
  isAfterSale?: boolean;
  groups?: PriceDetailGroup[];
  passengersDetails?: ComponentProps<typeof CartPassengers>;
  optionsDetails?: ComponentProps<typeof CartPackageAndOptions>;
  passengersSeatsDetails?: ComponentProps<typeof CartSeats>;
  provisionalPassengersAndOptions?: CartDetailsTypes.ProvisionalPassengersAndOptions;
};

/** One direction of a booking. */
export function TravelRecap(props: Props) {
  const { minifyCapable = false, onAddOptionPress } = props;
  const { t, currentLocale = '' } = useIntl();
  const { primary } = useTheme().colors;
  const [isOpen, setOpen] = useState(!minifyCapable);
  const journey = t(`common.${props.direction}Travel`);

  return (
    <ExpandableBox
      noBlock
      subject={journey}
      showDetailButtonPosition="topRight"
      openLabel={t('cartSummary.toggleDetails')}
      closeLabel={t('cartSummary.toggleDetails')}
      arrowAndLabelColor={primary.main}
      openedOnMount={!minifyCapable}
      alwaysOpened={!minifyCapable}
      onOpen={setOpen}
      topLeftContent={<Leading weight="medium">{longDate(props.date, currentLocale)}</Leading>}
      visibleContent={
        <>
          <TravelOverview {...props} />
          {onAddOptionPress && !isOpen ? (
            <AddOptions {...props} onPress={onAddOptionPress} />
          ) : null}
        </>
      }
    >
      <Details {...props} />
    </ExpandableBox>
  );
}

const longDate = (date: string, locale: string) =>
  getMomentTzDate(date)
    .locale(locale)
    .format(Constants.FULL_DAY_MONTH_YEAR_DISPLAY_FORMAT)
    .split(' ')
    .map(capitalizeFirstLetter)
    .join(' ');

const hasContents = (props: Props) =>
  !!(props.passengersDetails || props.optionsDetails || props.passengersSeatsDetails);

function Details(props: Props) {
  const { segments, serviceInfo, groups = [], onAddOptionPress } = props;
  const hasRows = groups.length > 0 || hasContents(props) || props.provisionalPassengersAndOptions;

  return (
    <Box paddingTop="xs">
      {segments.length > 1 ? (
        // The fold would cut off the shadows of the cards.
        <Box marginBottom="xs" marginHorizontal="xxxs">
          <SegmentTimingList
            segments={segments}
            presentation="shadowed"
            showServiceName={props.showServiceName}
            segmentsDelayEvents={serviceInfo?.segmentsDelayEvents}
            segmentsPlatforms={serviceInfo?.segmentsPlatforms}
            segmentsStops={serviceInfo?.segmentsStops}
            isAfterSale={props.isAfterSale}
          />
        </Box>
      ) : null}
      <Dividers.DashedHorizontal />
      {groups.map(({ variant, ...group }, index) => (
        <Fragment key={variant}>
          {index > 0 && group.details.length > 0 ? <Dividers.Horizontal /> : null}
          <PriceDetailGroups {...group} />
        </Fragment>
      ))}
      <Contents {...props} />
      {props.hideCo2Message ? null : (
        <Box marginTop="xs">
          {onAddOptionPress || !hasRows ? null : <Dividers.DashedHorizontal />}
          <Box marginTop="xs">
            <CarbonFootprint messageCo2={props.messageCo2} />
          </Box>
        </Box>
      )}
      {props.hidePrice ? null : <Total {...props} />}
    </Box>
  );
}

/** Who travels, with what and on which seats. */
function Contents(props: Props) {
  const { passengersDetails, optionsDetails, passengersSeatsDetails: seats } = props;
  const { provisionalPassengersAndOptions: additions, onAddOptionPress } = props;

  return (
    <>
      {passengersDetails ? (
        <Box marginTop="xs">
          <CartPassengers {...passengersDetails} />
        </Box>
      ) : null}
      {optionsDetails ? <CartPackageAndOptions {...optionsDetails} /> : null}
      {seats ? <CartSeats {...seats} /> : null}
      {hasContents(props) && onAddOptionPress ? (
        <AddOptions {...props} onPress={onAddOptionPress} />
      ) : null}
      {additions ? (
        <CartProvisionalOptions
          provisionalPassengersAndOptions={additions}
          hasZentaPlusSegment={seats?.hasZentaPlusSegment}
        />
      ) : null}
    </>
  );
}

function AddOptions({ direction, onPress }: Pick<Props, 'direction'> & { onPress(): void }) {
  const { t } = useIntl();
  const label = t('cartSummary.addOptionsButtonTitle');

  return (
    <Row centeredContent marginTop="xs">
      <Button
        label={label}
        accessibilityLabel={withPause(label, t(`common.${direction}Travel`))}
        onPress={() => onPress()}
      />
    </Row>
  );
}

function Total({ direction, total = 0 }: Props) {
  const { t, l } = useIntl();

  return (
    <Row accessible marginTop="xs">
      <Leading weight="bold">{t(`cartSummary.totalByDirection.${direction}`)}</Leading>
      <Text weight="bold">{l('currency', total)}</Text>
    </Row>
  );
}

const Leading = styled(Text)`
  flex: 1;
  margin-right: ${activeTheme.spaces.xxs}px;
`;
