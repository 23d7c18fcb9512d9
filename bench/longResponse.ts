import { expect, type Page } from '@playwright/test';
import { traveller } from '../stand-in/src/testing/traveller';

/** No day has so many trains: the stand-in is asked for one day after the other. */
export async function longResponse(trains: number) {
  const { search } = traveller();
  const response = await search('parisSud', 'marseille', 1);
  for (let day = 2; response.outbound.length < trains; day++)
    response.outbound.push(...(await search('parisSud', 'marseille', day)).outbound);
  return { ...response, outbound: response.outbound.slice(0, trains) };
}

/** Presses the next day in the results, and responds to its search with so many trains. */
export async function showNextDay(page: Page, body: string, trains: number) {
  await page.route(
    '**/journeysearch',
    route => route.fulfill({ contentType: 'application/json', body }),
    { times: 1 },
  );
  await page.getByTestId(/^Day-/).nth(3).click();
  await expect(page.getByTestId(/^JourneyItem-/)).toHaveCount(trains, { timeout: 60_000 });
}
