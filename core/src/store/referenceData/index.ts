import * as actions from './actions';
import * as members from './members';
import {
  allowedWheelchairUsersSelector,
  canUpdateWithoutForcingSelector,
  codesSelector,
  communityCodesSelector,
  discountCardSelector,
  displayValuesSelector,
  documentTypesSelector,
  headerMenusSelector,
  needsUpdateSelector,
  servicePackagesDictSelector,
} from './selectors';

export const CheckVersion = {
  actions: { fetchVersion: actions.fetchVersion },
  selectors: {
    ...members.checkVersion.selectors,
    needsUpdateSelector,
    canUpdateWithoutForcingSelector,
  },
};

export const DisabilityTypes = {
  actions: { fetchDisabilityTypes: actions.fetchDisabilityTypes },
  selectors: {
    ...members.disabilityTypes.selectors,
    codesSelector,
    allowedWheelchairUsersSelector,
  },
};

export const DiscountCardTypes = {
  actions: { fetchDiscountCardTypes: actions.fetchDiscountCardTypes },
  selectors: { ...members.discountCardTypes.selectors, discountCardSelector },
};

export const DisplayValues = {
  actions: { fetchDisplayValues: actions.fetchDisplayValues },
  selectors: { ...members.displayValues.selectors, displayValuesSelector },
};

export const FamilyCardInfo = {
  actions: { fetchFamilyCardInfo: actions.fetchFamilyCardInfo },
  selectors: { ...members.familyCardInfo.selectors, communityCodesSelector, documentTypesSelector },
};

export const PassengerTypes = {
  actions: { fetchPassengerTypes: actions.fetchPassengerTypes },
  selectors: members.passengerTypes.selectors,
};

export const ServicePackages = {
  actions: { fetchServicePackages: actions.fetchServicePackages },
  selectors: { ...members.servicePackages.selectors, servicePackagesDictSelector },
};

export const StaticContent = {
  actions: { fetchStaticContent: actions.fetchStaticContent },
  selectors: { ...members.staticContent.selectors, headerMenusSelector },
};
