import {
  camelCaseExceptions,
  camelCaseKeys,
  snakeCaseExceptions,
  snakeCaseKeys,
} from '#core/api/keys';
import { backEndNow, now } from './time/clock';
import { inParis, instantOf } from './time/paris';

export { date } from './time/date';
export { hash } from './hash';
export { isSameData } from './isSameData';
export * as lang from './lang';
export { text } from './text';
export * as packages from '#core/booking/legacyPackages';
export * as calendar from './time/calendar';
export * as price from './price';
export { getPassengersRecap as passengers } from '#core/booking/passengersRecap';
export { ordinal } from './ordinal';
export * as booking from '#core/booking/trips';
export * as comparePrices from '#core/booking/comparePrices';
export * as trafficInfo from '#core/booking/trafficInfo';
export * as optionInformations from '#core/booking/optionInformations';
export * as phone from './phone';

export const clock = { now, backEndNow, inParis, instantOf };
export const transform = { camelCaseKeys, snakeCaseKeys, camelCaseExceptions, snakeCaseExceptions };
