import { links } from '../../phone/web/links';

/** Hands an address to the phone. Where nothing opens it, nothing happens. */
export const openOutside = (address: string) => links.open(address).catch(() => {});

/** Asks the phone first. Not for "mailto:", which phones deny although they open it. */
export async function openOutsideIfAble(address: string) {
  if (await links.canOpen(address)) await openOutside(address);
}
