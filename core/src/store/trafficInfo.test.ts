import { startCore } from '#core/testing/startCore';
import { TrafficInfo } from './trafficInfo';

const { actions, selectors } = TrafficInfo;

it('keeps the last trains after a failure, and treats an empty response as no trains', async () => {
  const { request, select, standIn } = startCore();
  const match = { path: '/Data/getServicesInfo' };
  async function search(serviceNumber: string) {
    const params = { type: 'serviceNumber', date: '2026-05-04', serviceNumber } as const;
    await request(actions.fetchTrafficInfoAction, params);
    expect(select(selectors.getTrafficInfoParamsSelector)).toEqual(params);
    const trains = select(selectors.getTrafficInfoSelector).map(({ serviceName }) => serviceName);
    return [select(selectors.getTrafficInfoStatusSelector), ...trains];
  }

  expect(await search('7903')).toEqual(['success', '7903']);
  standIn.play({ match, play: 'cutBefore' });
  expect(await search('7905')).toEqual(['error', '7903']);
  standIn.play({ match, play: 'empty' });
  expect(await search('7905')).toEqual(['success']);
});
