import { ALLOWED_WHEELCHAIR_USERS } from '#core/booking/travelers';
import { createSelector, selectorFactory } from '#core/store/selectors';
import { sanitizeDisplayValues } from './displayRules';
import {
  checkVersion,
  disabilityTypes,
  discountCardTypes,
  displayValues,
  familyCardInfo,
  servicePackages,
  staticContent,
} from './members';

/** Of two entries with one key, the later counts. */
const dictionary = <Entry>(
  entries: Entry[],
  keyOf: (entry: Entry) => string,
): Record<string, Entry> => Object.fromEntries(entries.map(entry => [keyOf(entry), entry]));

export const needsUpdateSelector = createSelector(
  checkVersion.selectors.dataSelector,
  version => !!version?.updatable && !!version.required,
);

export const canUpdateWithoutForcingSelector = createSelector(
  checkVersion.selectors.dataSelector,
  version => !!version?.updatable && !version.required,
);

export const codesSelector = createSelector(disabilityTypes.selectors.dataSelector, types =>
  types.map(type => type.code),
);

export const allowedWheelchairUsersSelector = (_state: unknown) => ALLOWED_WHEELCHAIR_USERS;

export const cardsTypesByCodeSelector = createSelector(
  discountCardTypes.selectors.dataSelector,
  types => dictionary(types, type => type.code),
);

export const discountCardSelector = selectorFactory((code: string) =>
  createSelector(cardsTypesByCodeSelector, types => types[code]),
);

export const displayValuesSelector = createSelector(displayValues.selectors.dataSelector, codes =>
  sanitizeDisplayValues(
    codes ?? {
      emailDisplay: undefined,
      idDocumentDisplay: undefined,
      phoneNumberDisplay: undefined,
    },
  ),
);

export const documentTypesSelector = createSelector(
  familyCardInfo.selectors.dataSelector,
  info => info?.documentTypes ?? [],
);

export const communityCodesSelector = createSelector(
  familyCardInfo.selectors.dataSelector,
  info => info?.communityCodes ?? [],
);

export const servicePackagesDictSelector = createSelector(
  servicePackages.selectors.dataSelector,
  packages => dictionary(packages, ({ productFamilyId }) => productFamilyId),
);

export const headerMenusSelector = createSelector(
  staticContent.selectors.dataSelector,
  content => content?.principal,
);
