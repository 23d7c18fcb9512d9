import type {
  CheckMailResult,
  DisabilityType,
  DiscountCardType,
  FamilyCardInfo,
  PassengerType,
  ServicePackage,
  StaticContent,
  VersionCheckResult,
} from '#core/api/records';
import { asSent, listOf, listResponse, optional, record, text, texts } from './shape';

export const packages = listResponse(record<ServicePackage>({ productFamilyId: text, name: text }));
export const passengerTypes = listResponse(record<PassengerType>({ code: text, name: text }));
export const disabilityTypes = listResponse(record<DisabilityType>({ code: text }));
export const discountCardTypes = listResponse(record<DiscountCardType>({ code: text, name: text }));
export const stationsNotServed = listResponse(record<{ name: string }>({ name: text }));

export const familyCardInfo = optional(
  record<FamilyCardInfo>({
    documentTypes: listOf(record({ code: asSent<string | number>, label: text })),
    communityCodes: listOf(record({ code: text, label: text })),
  }),
);

export const staticContent = optional(
  record<StaticContent>({ principal: listOf(record({ title: text, url: text })) }),
);
export const pkPasses = listResponse(text<string>);

export const checkedMail = optional(record<CheckMailResult>({ message: text, mails: texts }));
export const version = optional(record<VersionCheckResult>({ url: text, message: text }));
