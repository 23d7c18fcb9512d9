import { links } from '#app/phone/web/links';

/** Opens a URL outside the app. If no app can open it, nothing happens. */
export const openOutside = (address: string) => links.open(address).catch(() => {});

/** Checks first that the URL can be opened. Not for "mailto:", where phones wrongly say no. */
export async function openOutsideIfAble(address: string) {
  if (await links.canOpen(address)) await openOutside(address);
}
