import { connect } from '../testing/connect';
import { fromWire, toWire } from './wire';

// App and server share the converters, so only pairs written by hand can show a mistake in them.
it.each([
  ['UICStationCode', '_u_i_c_station_code'],
  ['crcPending', 'CRC_pending'],
  ['departureStationUic', 'departure_station_UIC'],
  ['arrivalStationUic', 'arrival_station_UIC'],
  ['mailOptinPartn', 'MAIL_OPTIN_PARTN'],
  ['mailOptoutZenta', 'MAIL_OPTOUT_ZENTA'],
  ['acceptationCGU', 'ACCEPTATION_CGU'],
  ['acceptationCGUConnect', 'ACCEPTATION_CGU_CONNECT'],
  ['canCancelOutound', 'can_cancel_outound'],
  ['messageCo2', 'message_co_2'],
  ['tarrifCode', 'tarrif_code'],
])('%s is sent as %s', (app, wire) => {
  expect(toWire({ list: [{ [app]: 'someText' }] })).toEqual({ list: [{ [wire]: 'someText' }] });
  expect(fromWire({ list: [{ [wire]: 'some_text' }] })).toEqual({ list: [{ [app]: 'some_text' }] });
});

it('leaves the keys below seatmapsAvailable alone', () => {
  const trains = { '6103-2026-05-01': true };
  expect(toWire({ seatmapsAvailable: trains })).toEqual({ seatmaps_available: trains });
  expect(fromWire({ seatmaps_available: trains })).toEqual({ seatmapsAvailable: trains });
});

it.each([
  ['a question of the browser', 'OPTIONS', 'https://app.test', 204, 'https://app.test'],
  ['an error', 'GET', 'https://app.test', 401, 'https://app.test'],
  ['an unknown origin', 'GET', 'https://other.test', 401, null],
])(
  'names the origin that may read the response to %s',
  async (_, method, Origin, status, allowed) => {
    const { fetch } = connect({ appOrigins: ['https://app.test'] });
    const response = await fetch('/sales/api/Crm/getAccount', { method, headers: { Origin } });

    expect(response.status).toBe(status);
    expect(response.headers.get('Access-Control-Allow-Origin')).toBe(allowed);
    expect(response.headers.get('Vary')).toBe('Origin');
  },
);

it('dates each response by its own clock, and lets a browser read the date', async () => {
  const { fetch, passSeconds } = connect({ appOrigins: ['https://app.test'] });
  passSeconds(60);
  const { headers } = await fetch('/data/api/', { headers: { Origin: 'https://app.test' } });

  expect(headers.get('Date')).toBe('Mon, 04 May 2026 06:01:00 GMT');
  expect(headers.get('Access-Control-Expose-Headers')).toBe('Date');
});
