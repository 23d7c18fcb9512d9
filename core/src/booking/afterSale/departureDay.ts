import dayjs from 'dayjs';
import type { Direction } from '#core/api/records';
import type { CartInfos } from '#core/booking/cart/cartInfos';
import { byDirection } from '#core/booking/directions';
import { now } from '#core/utils/time/clock';

type Cart = Pick<CartInfos, 'origin'>;

/** Which of the journeys have left or leave today, by the device's calendar. */
export const isTodayOrPast = (which: Direction | 'both', outbound?: Cart, inbound?: Cart) =>
  byDirection(direction => {
    const departure = { outbound, inbound }[direction]?.origin.timestamp;
    const isAsked = which === 'both' || which === direction;
    return isAsked && !!departure && !dayjs(departure).isAfter(now(), 'day');
  });
