import { getApi } from '#core/api';
import type { BookingRecord, Direction, Service } from '#core/api/records';
import type { TicketPathRules } from '#core/booking/afterSale/path/steps';
import type { ContactPassenger } from '#core/booking/contactForm';
import { Store } from '#core/index';
import { startBuyer } from '#core/store/sale/testing/startBuyer';
import { savedBookingsByNumberSelector } from '#core/store/savedBookings/selectors';
import { startCore } from '#core/testing/startCore';
import { openBooking } from './openBooking';

const { actions, selectors } = Store.AfterSale;

export type Traveller = Awaited<ReturnType<typeof startTraveller>>;

/**
 * A test traveller who has opened a seed booking, and goes through its changes as the screens do.
 */
export async function startTraveller(bookingNumber: string, core = startCore()) {
  const { dispatch, request, select, settle } = core;
  const { sent, station } = await startBuyer(core);
  const opened = await openBooking(core, bookingNumber);

  const booking = () => select(selectors.bookingSelector)!;
  const begin = (rules: TicketPathRules) => request(actions.applyTicketPath, rules);

  async function search(
    direction: Direction,
    extraParams?: { inboundDate?: string; outboundDate?: string },
  ) {
    await request(actions.fetchBookingJourneys, { direction, extraParams });
    return select(selectors.journeySearchServicesByDirectionSelector(direction));
  }

  /** The most expensive train of the same day, other than the booked one. */
  async function otherTrain(direction: Direction): Promise<Service> {
    const bookedId = select(selectors.bookingServiceIdentifier(direction));
    const others = (await search(direction)).filter(
      ({ id, full, segments }) => !full && segments.length === 1 && id !== bookedId,
    );
    return others.reduce((one, other) => (other.price! > one.price! ? other : one));
  }

  return {
    ...core,
    sent,
    station,
    /** As it was when it was opened. */
    opened,
    booking,
    begin,
    search,
    otherTrain,
    copyOnDevice: () => select(savedBookingsByNumberSelector)[bookingNumber],

    /** With its pending change. Requested directly, bypassing the store. */
    async onBackEnd(): Promise<BookingRecord> {
      const token = select(selectors.tokenSelector)!;
      const response = await getApi().afterSaleGetBookingWithoutRevert(
        token,
        bookingNumber,
        'fr-FR',
      );
      if (!response.ok || !response.data) throw new Error(`${bookingNumber} cannot be read`);
      return response.data;
    },

    async exchange(direction: Direction) {
      const service = await otherTrain(direction);
      dispatch(actions.selectService(direction, service));
      const result = await request(actions.rebookBooking, { direction, service });
      dispatch(actions.fetchOptions(direction));
      await settle();
      return { ...result, service };
    },

    /** Changes the row of the last adult, and names the children who have no name yet. */
    async sendContacts(change?: Partial<ContactPassenger>) {
      const { customer, passengers } = select(selectors.contactFormSelector)!;
      const newChild = {
        gender: 'F',
        firstName: 'Zoé',
        lastName: 'Garnier',
        birthdate: '12/03/2020',
      } as const;
      const result = await request(actions.updateBookingContacts, {
        customer,
        passengers: {
          adults: passengers.adults.map((row, index, all) =>
            index === all.length - 1 ? { ...row, ...change } : row,
          ),
          children: passengers.children.map(row => (row.firstName ? row : { ...row, ...newChild })),
        },
      });
      await settle();
      return result;
    },
  };
}
