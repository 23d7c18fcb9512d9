import { createAction } from '@reduxjs/toolkit';
import type {
  DisabilityType,
  DiscountCardType,
  DisplayValues,
  FamilyCardInfo,
  PassengerType,
  ServicePackage,
  StaticContent,
  VersionCheckResult,
} from '#core/api/records';
import { createResultAction } from '#core/store/actions';

export const fetchVersion = createAction('version/fetch', (platform: string, version: string) => ({
  payload: undefined,
  meta: { platform, version },
}));
export const fetchedVersion = createResultAction<Partial<VersionCheckResult>>('version/fetched');

export const fetchDisabilityTypes = createAction('disabilityTypes/fetch');
export const fetchedDisabilityTypes =
  createResultAction<DisabilityType[]>('disabilityTypes/fetched');

export const fetchDiscountCardTypes = createAction('discountCardTypes/fetch');
export const fetchedDiscountCardTypes = createResultAction<DiscountCardType[]>(
  'discountCardTypes/fetched',
);

export const fetchDisplayValues = createAction('displayValues/fetch');
export const fetchedDisplayValues = createResultAction<DisplayValues | undefined>(
  'displayValues/fetched',
);

export const fetchFamilyCardInfo = createAction('familyCardInfo/fetch');
export const fetchedFamilyCardInfo = createResultAction<FamilyCardInfo | undefined>(
  'familyCardInfo/fetched',
);

export const fetchPassengerTypes = createAction('passengerTypes/fetch');
export const fetchedPassengerTypes = createResultAction<PassengerType[]>('passengerTypes/fetched');

export const fetchServicePackages = createAction('servicePackages/fetch');
export const fetchedServicePackages =
  createResultAction<ServicePackage[]>('servicePackages/fetched');

export const fetchStaticContent = createAction('staticContent/fetch');
export const fetchedStaticContent =
  createResultAction<Partial<StaticContent>>('staticContent/fetched');
