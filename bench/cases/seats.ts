import type { Page } from '@playwright/test';
import { openScene, presetPhone } from '../../journeys/fixtures';
import { freeSeats } from '../../journeys/steps/checkout';
import { build, busyMs, onSlowPhone, serve } from '../browser';
import { type Case, median } from '../measure';

const ROUNDS = 3;
const PRESSES = 10;

/** In a carriage with four seats to a row, which both types of train have. */
async function pressMs(page: Page, address: string, train: string, carriage: number) {
  const sale = { until: 'SeatMap', from: 'parisEst', to: 'dijon', train } as const;
  await openScene(page, { locale: 'en-GB', sale }, address);
  await page.getByRole('button', { name: `Coach ${carriage}` }).click();
  await freeSeats(page).first().click();
  const seats = [
    await freeSeats(page).first().elementHandle(),
    await freeSeats(page).nth(1).elementHandle(),
  ];

  const ms = await busyMs(page, async () => {
    for (let press = 0; press < PRESSES; press++) await seats[press % 2]?.dispatchEvent('click');
  });
  return ms / PRESSES;
}

export default (async () => {
  const address = await serve(build('app'));
  const ours: number[] = [];
  const plain: number[] = [];

  await onSlowPhone(async page => {
    await presetPhone(page, { consentGiven: [] });
    for (let round = 0; round < ROUNDS; round++) {
      ours.push(await pressMs(page, address, '7901', 5));
      plain.push(await pressMs(page, address, '7931', 2));
    }
  });

  return [
    {
      name: 'a press on a seat in a train of 416 seats',
      against: 'one of 120',
      ours: median(ours),
      plain: median(plain),
      aim: 1.5,
    },
  ];
}) satisfies Case;
