import type { CartDetailsTypes } from '@zenta/core';
import dayjs from 'dayjs';

const LONGEST_SHORT_STAY_DAYS = 3;

type Cart = Pick<CartDetailsTypes.CartInfos, 'date'> & { passengersSummary: { children?: object } };

/** The content block and the picture that suggest luggage for this kind of trip. */
export function luggagePrompt(
  { outbound, inbound }: { outbound?: Cart; inbound?: Cart },
  hasLuggage: boolean,
) {
  const hasChildren = [outbound, inbound].some(cart => cart?.passengersSummary.children);
  const stayDays = outbound && inbound ? dayjs(inbound.date).diff(outbound.date, 'day') : 0;

  if (hasLuggage) return { block: 'POPBAG_AR', image: 'valiseNoire' } as const;
  if (hasChildren) return { block: 'POPBAG_CHD', image: 'group' } as const;
  if (stayDays > LONGEST_SHORT_STAY_DAYS) return { block: 'POPBAG_WE', image: 'couple30' } as const;
  return { block: 'POPBAG_GLOB', image: 'child25' } as const;
}
