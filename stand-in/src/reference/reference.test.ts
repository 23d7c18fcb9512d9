import type { APITypes } from '@zenta/core';
import { codes } from '../railway/network';
import { connect } from '../testing/connect';

it.each([
  ['0.1.0', { updatable: true, required: true }],
  ['0.9.0', { updatable: true, required: false }],
  ['1.0.0', { updatable: false, required: false }],
])('checks version %s', async (version, verdict) => {
  const { data } = await connect().send(`GET /Data/MobileVersion?platform=ios&version=${version}`);
  expect(data).toMatchObject(verdict);
});

it.each([
  ['zoe@example.test', { valide: true }],
  ['zoe@REFUSED.test', { valide: false, message: expect.stringContaining('domaine') }],
  ['', { valide: false, message: '' }],
])('checks the address "%s"', async (input, verdict) => {
  expect((await connect().send('POST /Data/CheckMail', { input })).data).toMatchObject(verdict);
});

it('narrows the stations to those that a train joins with the other end', async () => {
  const { send } = connect();
  const names = async (query: string) =>
    (await send<APITypes.StationRecord[]>(`GET /Data/GetStations?${query}`)).data.map(
      ({ name }) => name,
    );

  expect(await names(`originStationUIC=${codes.lille}`)).not.toContain('Strasbourg');
  expect(await names(`destinationStationUIC=${codes.lille}`)).toContain('Strasbourg');
});
