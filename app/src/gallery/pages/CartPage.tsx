import { Store } from '@zenta/core';
import { useRef } from 'react';
import type { ScrollView as NativeScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { CartProvisionalOptions } from '#app/components/cart/CartProvisionalOptions';
import { CartSeats } from '#app/components/cart/CartSeats';
import { Box } from '#app/design-system/primitives';
import { SheetPage } from '#app/design-system/sheet/SheetPage';
import { CartHandler, ScrollView } from '#app/DesignSystem';
import { Specimen } from '#app/gallery/Specimen';
import { useSampleBooking } from '#app/gallery/useSampleBooking';

const seat = { passengerShortName: 'Ada M', seatType: 'Solo', seatCarriage: 3, seatNumber: '41' };

const SEATS = [
  {
    originSynonym: 'Paris',
    destinationSynonym: 'Melun',
    price: 7,
    passengersSeats: [
      { ...seat, seatmapPrice: 7 },
      { ...seat, passengerShortName: 'Basile M', seatNumber: '42', seatmapPrice: 0 },
    ],
  },
  {
    originSynonym: 'Melun',
    destinationSynonym: 'Dijon',
    price: 0,
    passengersSeats: [{ ...seat, seatmapPrice: 3 }],
  },
];

const ADDITIONS = {
  children: {
    quantity: 1,
    unitPrice: 8,
    passengers: [{ name: 'Clara Morel', birthDate: '2020-03-12' }],
  },
  animals: { quantity: 2, unitPrice: 0 },
  upgradeProvisionalTotalPrice: 9,
  options: [
    { optionName: 'luggage', name: 'Bagage supplémentaire', quantity: 2, price: 5 },
    { optionName: 'unknown', name: 'Option nouvelle', quantity: 1, price: 2.5 },
  ],
  passengersSeats: SEATS.slice(0, 1),
};

export function CartPage() {
  const { choices, bookingNumber } = useSampleBooking();
  const { outbound, inbound } = useSelector(Store.AfterSale.selectors.cartRecapSelector);
  const scrollViewRef = useRef<NativeScrollView>(null);

  return (
    <SheetPage
      sheet={
        <CartHandler
          outbound={outbound}
          inbound={inbound}
          isAfterSale={bookingNumber === 'CRCPAY'}
          scrollViewRef={scrollViewRef}
        />
      }
    >
      <ScrollView ref={scrollViewRef} testID="page">
        <Box padding="xs">
          <Specimen title="CartHandler">{choices}</Specimen>
          <Specimen title="CartSeats">
            <CartSeats segmentsPassengersSeat={SEATS} hasZentaPlusSegment />
          </Specimen>
          <Specimen title="CartProvisionalOptions">
            <CartProvisionalOptions provisionalPassengersAndOptions={ADDITIONS} />
          </Specimen>
        </Box>
      </ScrollView>
    </SheetPage>
  );
}
