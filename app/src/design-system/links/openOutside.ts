import { links } from '../../phone/web/links';

/** Hands an address to the phone. Where nothing opens it, nothing happens. */
export const openOutside = (address: string) => links.open(address).catch(() => {});
