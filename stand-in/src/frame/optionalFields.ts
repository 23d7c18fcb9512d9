import { isRecord } from './input';

/** How the responses leave their optional fields. */
export const OPTIONAL_FIELDS = ['sent', 'null', 'absent'] as const;

type Left = Exclude<(typeof OPTIONAL_FIELDS)[number], 'sent'>;

/** A journey can be bought, changed and made without these. */
const NAMES = new Set(
  `
  synonyms topOrigin topDestination geoData parent city acces accesPlan accesUrl accesPlanTravaux

  popOffer popOfferLc blocsCmsOutbound blocsCmsInbound nextDepartureOutbound nextDepartureInbound
  isBestPrice isPromo promoMessage remainingSeats kelmSalesOpeningMessage registrationSalesOpening
  titleUfrKelm messageUfrKelm resBannerTxt resBannerImg vedereviro modality travelInfo
  restrictionException tagline description physicalRemainingSeats color requiredOptions
  segmentsDetails

  createTimestamp lastModified totalDiscount totalVoucher vouchers ticketAvailableFrom ticketUrl
  messageTicketConditions totalOldPrice totalNewOptions totalProvisionalCompensationFees
  updatedCustomer crcPending paymentPending changeInfoText cancelOverride isOpenday
  isBlockedTooManyItems messageExchangeButton customerRef crmCustomerId discountCards communityCode
  idDocument idDocumentType optinWhatsapp protectPrivacy disabilityType cancellationReason discount
  animalPrice messageCo2 prr assistances boardingInfo statusSeparated shortname
  addedProvisionalCount productCategory readyToGo qrCode

  platform event messageTitle realTime

  postalCode dateOfBirth favouriteOrigin updatable nickname optin expiredDate cardBrand
  accountStatus obfuscatedCardNumber originSynonyms destinationSynonyms statusMessage refundDate
  associatedBookingNumber
  `.match(/\w+/g),
);

export function withoutOptional(data: unknown, left: Left): unknown {
  if (Array.isArray(data)) return data.map(item => withoutOptional(item, left));
  if (!isRecord(data)) return data;

  const empty = left === 'null' ? null : undefined;
  return Object.fromEntries(
    Object.entries(data).map(([name, value]) => [
      name,
      NAMES.has(name) ? empty : withoutOptional(value, left),
    ]),
  );
}
