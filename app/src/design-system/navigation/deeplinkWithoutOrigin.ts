export const deeplinkWithoutOrigin = ({ pathname, search, hash }: URL) => pathname + search + hash;
