import { Constants } from '@zenta/core';

const IN_APP = '?IN_MOBILE_APP=1';

/** Asks the site to leave out its own header. */
export const inApp = (address: string) => address + IN_APP;

export const isHomeEditoUrl = (address: string) =>
  ['', '/', IN_APP, `/${IN_APP}`].some(ending => address === Constants.URLS.ZENTA + ending);
