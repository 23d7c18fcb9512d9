// What is done again although nothing has changed, for a traveller with much data.
import type { Page } from '@playwright/test';
import type { APITypes } from '@zenta/core';
import { fromWire, toWire } from '../../core/src/api/keys';
import { booking, customer, openScene, presetPhone, tab } from '../../journeys/fixtures';
import { build, onSlowPhone, serve } from '../browser';
import { manyBookings } from '../manyBookings';
import type { Case } from '../measure';
import { countRenders, rendersOf } from '../renders';
import { stations } from '../stations';

declare global {
  interface Window {
    written: number;
  }
}

const countWrites = (page: Page) =>
  page.addInitScript(() => {
    window.written = 0;
    const write = Storage.prototype.setItem;
    Storage.prototype.setItem = function (name, value) {
      if (name.startsWith('persist:')) window.written += value.length;
      return write.call(this, name, value);
    };
  });

const hundred = <Item>(items: Item[], copy: (item: Item, index: number) => Item) =>
  Array.from({ length: 100 }, (_, index) => copy(items[index % items.length]!, index));

const lettersOf = (index: number) => String.fromCharCode(97 + index / 10, 97 + (index % 10));

const ofManyTrips = (data: APITypes.CustomerBookings) => ({
  ...data,
  bookings: hundred(data.bookings, (trip, index) => ({
    ...trip,
    bookingReference: `C${10_000 + index}`,
  })),
});

const withManyFavourites = (data: APITypes.UserAccount) => ({
  ...data,
  favouritePassengers: hundred(data.favouritePassengers, (passenger, index) => ({
    ...passenger,
    lastName: passenger.lastName + lettersOf(index),
  })),
  externalReferences: {
    ...data.externalReferences,
    favouriteJourneys: hundred(data.externalReferences.favouriteJourneys, (trip, index) => ({
      ...trip,
      name: `${trip.name} ${index}`,
    })),
  },
});

async function enlargeResponses(page: Page) {
  const enlarge = <Data>(path: string, more: (data: Data) => Data) =>
    page.route(path, async route => {
      const response = await route.fetch();
      const data = fromWire(await response.json()) as Data;
      await route.fulfill({ response, json: toWire(more(data)) });
    });
  await enlarge<APITypes.StationRecord[]>('**/GetStations', list => [...list, ...stations]);
  await enlarge('**/Crm/getBookings', ofManyTrips);
  await enlarge('**/Crm/getAccount', withManyFavourites);
}

/** The second time, so that the first has brought whatever was new. */
async function costOfRepeating(page: Page, work: () => Promise<unknown>) {
  const written = () => page.evaluate(() => window.written);
  await rendersOf(page, work);
  const before = await written();
  const renders = await rendersOf(page, work);
  return { renders, kilobytes: ((await written()) - before) / 1000 };
}

const pollServiceInfo = (page: Page) =>
  page.evaluate(() => void app.dispatch(app.Store.SavedBookings.actions.getServiceInfo()));

async function openStationPicker(page: Page) {
  await page.getByRole('button', { name: /^Departure/ }).click();
  await page.getByRole('button', { name: 'Paris Sud' }).waitFor();
  await page.getByTestId('close-button').last().click();
}

async function leaveAndReturn(page: Page) {
  await tab(page, 'More').click();
  await tab(page, 'Home').click();
}

async function closeModalAbove(page: Page, name: string) {
  await tab(page, name).click();
  await rendersOf(page, () =>
    page.evaluate(() => app.modals.navigate('ErrorModal', { cause: 'connection' })),
  );
  return rendersOf(page, () => page.getByTestId('close-button').last().click());
}

export default (async () => {
  const address = await serve(build('app'));
  const bookings = await manyBookings(200);

  return onSlowPhone(async page => {
    await presetPhone(page, { consentGiven: [], reducedMotion: true });
    await countRenders(page);
    await countWrites(page);
    await enlargeResponses(page);
    await openScene(page, { booking: booking('TODAY1') }, address);
    await page.evaluate(
      payload =>
        app.dispatch({ type: 'savedBookings/fetchedBookingAndTickets', payload, meta: {} }),
      bookings,
    );

    const polled = await costOfRepeating(page, () => pollServiceInfo(page));
    const picked = await costOfRepeating(page, () => openStationPicker(page));
    const returned = await costOfRepeating(page, () => leaveAndReturn(page));

    await page.evaluate(who => app.setScene({ customer: who }), customer());
    await rendersOf(page, () => tab(page, 'My tickets').click());
    const closedAboveHome = await closeModalAbove(page, 'Home');
    const closedAbovePlainTab = await closeModalAbove(page, 'More');

    await tab(page, 'My account').click();
    const favourites = await rendersOf(page, () =>
      page
        .getByRole('button', { name: /favourites/i })
        .first()
        .click(),
    );

    return [
      { name: 'renders: live information that brings nothing new', count: polled.renders, aim: 0 },
      { name: 'KB written for it', count: polled.kilobytes, aim: 0 },
      { name: 'KB written: the station picker, opened again', count: picked.kilobytes, aim: 0 },
      { name: 'KB written: the home tab, opened again', count: returned.kilobytes, aim: 0 },
      {
        // The navigation itself draws all open stacks again.
        name: 'renders: a modal closed above the home tab, more than above a plain one',
        count: closedAboveHome - closedAbovePlainTab,
        aim: 100,
      },
      { name: 'renders: the favourites, with a hundred in each tab', count: favourites, aim: 1500 },
    ];
  }, 1);
}) satisfies Case;
