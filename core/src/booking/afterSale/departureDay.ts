import type { Direction } from '#core/api/records';
import type { CartInfos } from '#core/booking/cart/cartInfos';
import { byDirection } from '#core/booking/directions';
import { getToday } from '#core/utils/time/date';
import { inParis } from '#core/utils/time/paris';

type Cart = Pick<CartInfos, 'origin'>;

/** Which of the journeys have left or leave today. */
export const isTodayOrPast = (which: Direction | 'both', outbound?: Cart, inbound?: Cart) =>
  byDirection(direction => {
    const departure = { outbound, inbound }[direction]?.origin.timestamp;
    const isAsked = which === 'both' || which === direction;
    return isAsked && !!departure && !inParis(departure).isAfter(getToday(), 'day');
  });
