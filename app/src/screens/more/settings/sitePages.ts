import { Constants } from '@zenta/core';

const IN_APP = '?IN_MOBILE_APP=1';

/** Asks the site to leave out its own header. */
export const inApp = (address: string) => address + IN_APP;

export function isHomeEditoUrl(address: string) {
  const home = Constants.URLS.ZENTA;
  // The settings may name the site by its path alone, while a page load has a whole address.
  const page = home.startsWith('/') ? address.replace(/^https?:\/\/[^/]+/, '') : address;
  return ['', '/', IN_APP, `/${IN_APP}`].some(ending => page === home + ending);
}
