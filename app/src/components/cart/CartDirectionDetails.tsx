import type { CartDetailsTypes } from '@zenta/core';
import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box, Dividers } from '#app/design-system/primitives';
import { JourneyReminder } from '#app/design-system/travel/JourneyReminder';
import { CartPackageAndOptions } from './CartPackageAndOptions';
import { CartPassengers } from './CartPassengers';
import { CartProvisionalOptions } from './CartProvisionalOptions';
import { CartSeats } from './CartSeats';
import { CartTravelHeader } from './CartTravelHeader';

type Props = {
  cartDetails: CartDetailsTypes.CartInfos;
  passengersDetails?: ComponentProps<typeof CartPassengers>;
  optionsDetails?: ComponentProps<typeof CartPackageAndOptions>;
  passengersSeatsDetails?: ComponentProps<typeof CartSeats>;
  provisionalPassengersAndOptions?: CartDetailsTypes.ProvisionalPassengersAndOptions;
  isFirst?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function CartDirectionDetails(props: Props) {
  const { cartDetails, passengersDetails, optionsDetails, passengersSeatsDetails } = props;
  const { provisionalPassengersAndOptions, isFirst, style } = props;

  return (
    <Box paddingHorizontal="xs" paddingBottom="xs" style={style}>
      {isFirst ? null : <Dividers.Horizontal />}
      <Box paddingVertical="s">
        <JourneyReminder
          centered
          origin={{ name: cartDetails.origin.name }}
          destination={{ name: cartDetails.destination.name }}
        />
      </Box>
      <Dividers.Horizontal />
      <Box paddingTop="s">
        <CartTravelHeader cartDetails={cartDetails} />
      </Box>
      {passengersDetails ? <CartPassengers {...passengersDetails} /> : null}
      {optionsDetails ? <CartPackageAndOptions {...optionsDetails} /> : null}
      {passengersSeatsDetails ? <CartSeats {...passengersSeatsDetails} /> : null}
      {provisionalPassengersAndOptions ? (
        <CartProvisionalOptions
          provisionalPassengersAndOptions={provisionalPassengersAndOptions}
          hasZentaPlusSegment={cartDetails.hasZentaPlusSegment}
        />
      ) : null}
    </Box>
  );
}
