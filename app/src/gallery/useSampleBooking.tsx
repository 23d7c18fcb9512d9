import { Store } from '@zenta/core';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { Button } from '#app/DesignSystem';
import { type AppStore, type Remote, remoteOf } from '#app/steering/remote';
import type { SaleScene } from '#app/steering/saleScene';
import { prepareScene } from '#app/steering/scene';
import { Shelf, useReport } from './Specimen';

const adult = { type: 'A' } as const;
const child = { type: 'C' } as const;

const SALES: Record<string, Omit<SaleScene, 'until'>> = {
  'Nine travellers': {
    passengers: [...Array(6).fill(adult), child, child, child],
    nbBabies: 1,
    family: 'PLUS',
    options: [{ id: 'luggage', quantity: 2 }],
  },
  'Three trains': { from: 'parisEst', to: 'dijon', train: '7929' },
  Free: { from: 'parisEst', to: 'dijon', train: '7901' },
};

const BOOKINGS = ['ONEWAY', 'RETURN', 'CHANGE', 'PETKID', 'BENCHS', 'REFUND', 'ONLYIN', 'CRCPAY'];

async function buy(remote: Remote, sale: Omit<SaleScene, 'until'>) {
  remote.dispatch(Store.Sale.actions.resetSale());
  await prepareScene(remote, { sale: { ...sale, until: 'BookingConfirmation' } });
  const { bookingNumber, contactEmail } = remote.select(
    Store.Sale.selectors.bookingConfirmationInfos,
  );
  return { bookingNumber: bookingNumber ?? '', email: contactEmail ?? '' };
}

async function load(remote: Remote, name: string) {
  const sale = SALES[name];
  const booking = sale
    ? await buy(remote, sale)
    : { bookingNumber: name, email: 'guest@example.test' };
  await prepareScene(remote, { booking });
  await remote.request(Store.AfterSale.actions.fetchTickets);
  return booking;
}

/** Buttons that bring a booking of the stand-in, with its tickets, into the after-sale state. */
export function useSampleBooking() {
  const store: AppStore = useStore();
  const [shown, report] = useReport();
  const [booking, setBooking] = useState<Awaited<ReturnType<typeof load>>>();

  const choose = (name: string) =>
    load(remoteOf(store), name).then(setBooking, error => report(JSON.stringify(error)));

  const choices = (
    <Shelf style={{ gap: 4 }}>
      {[...BOOKINGS, ...Object.keys(SALES)].map(name => (
        <Button key={name} small outlined label={name} onPress={() => choose(name)} />
      ))}
      {shown}
    </Shelf>
  );

  return { choices, ...booking };
}
