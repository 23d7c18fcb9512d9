import { backEndNow, readBackEndClock } from './clock';

const at = (time: string) => new Date(`2026-05-04T${time}Z`);

it.each<[string, string | null, Date]>([
  ['agrees with its clock', 'Mon, 04 May 2026 08:00:00 GMT', at('08:00:25.500')],
  ['is half an hour ahead of it', 'Mon, 04 May 2026 07:30:20 GMT', at('07:30:20.000')],
  ['is three hours behind it', 'Mon, 04 May 2026 11:00:20 GMT', at('11:00:20.000')],
  ['gets no date', null, at('08:00:25.500')],
  ['gets an unreadable date', 'today', at('08:00:25.500')],
])("tells the back end's time on a phone that %s", (_, date, expected) => {
  const sentAt = at('08:00:00');
  jest.useFakeTimers({ now: sentAt });
  readBackEndClock(sentAt.toUTCString(), sentAt);

  jest.setSystemTime(at('08:00:25.500'));
  readBackEndClock(date, sentAt);

  expect(backEndNow()).toEqual(expected);
});
