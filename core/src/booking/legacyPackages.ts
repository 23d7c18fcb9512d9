import { PACKAGE_BASIC, PACKAGE_NEXT } from '#core/constants/packages';

export const isLegacyPackage = (offer?: { name: string } | null) => offer?.name !== PACKAGE_BASIC;

/** Takes a search result or a booked direction. */
export const serviceHasLegacyPackage = (
  service?: { segments: { productFamilyId: string }[] } | null,
) => !!service && !service.segments.some(segment => segment.productFamilyId === PACKAGE_NEXT);
