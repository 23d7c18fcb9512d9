import { getApi } from '#core/api';
import * as actions from './actions';
import { referenceSlice } from './referenceSlice';

/** An empty list, in which every field of a record reads as absent. */
const NO_FIELDS: object = [];

export const checkVersion = referenceSlice({
  key: 'checkVersion',
  fetch: actions.fetchVersion,
  fetched: actions.fetchedVersion,
  load: (token, _, { meta }) => getApi().checkVersion(token, meta.platform, meta.version),
  initialData: undefined,
  emptyData: NO_FIELDS,
  clearsErrorOnFetch: true,
});

export const disabilityTypes = referenceSlice({
  key: 'disabilityTypes',
  fetch: actions.fetchDisabilityTypes,
  fetched: actions.fetchedDisabilityTypes,
  load: (token, language) => getApi().getDisabilityTypes(token, language),
  initialData: [],
  emptyData: [],
});

export const discountCardTypes = referenceSlice({
  key: 'discountCardTypes',
  fetch: actions.fetchDiscountCardTypes,
  fetched: actions.fetchedDiscountCardTypes,
  load: (token, language) => getApi().getDiscountCardTypes(token, language),
  initialData: [],
  emptyData: [],
});

export const displayValues = referenceSlice({
  key: 'displayValues',
  fetch: actions.fetchDisplayValues,
  fetched: actions.fetchedDisplayValues,
  load: (token, language) => getApi().getDisplayValues(token, language),
  initialData: undefined,
  emptyData: undefined,
});

export const familyCardInfo = referenceSlice({
  key: 'familyCardInfo',
  fetch: actions.fetchFamilyCardInfo,
  fetched: actions.fetchedFamilyCardInfo,
  load: (token, language) => getApi().getFamilyCardInfo(token, language),
  initialData: undefined,
  emptyData: undefined,
});

export const passengerTypes = referenceSlice({
  key: 'passengerTypes',
  fetch: actions.fetchPassengerTypes,
  fetched: actions.fetchedPassengerTypes,
  load: (token, language) => getApi().getPassengerTypes(token, language),
  initialData: [],
  emptyData: [],
});

export const servicePackages = referenceSlice({
  key: 'servicePackages',
  fetch: actions.fetchServicePackages,
  fetched: actions.fetchedServicePackages,
  load: (token, language) => getApi().getServicePackages(token, language),
  initialData: [],
  emptyData: [],
});

export const staticContent = referenceSlice({
  key: 'staticContent',
  fetch: actions.fetchStaticContent,
  fetched: actions.fetchedStaticContent,
  load: (token, language) => getApi().getStaticContent(token, language),
  initialData: undefined,
  emptyData: NO_FIELDS,
  clearsErrorOnFetch: true,
});
