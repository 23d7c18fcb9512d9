import type { APITypes } from '@zenta/core';

/** The stored account, with its date of birth as "DD/MM/YYYY". */
export type ShownAccount = APITypes.UserAccount;

export const profileValuesOf = (account?: ShownAccount) => ({
  firstName: account?.firstName ?? '',
  lastName: account?.lastName ?? '',
  gender: account?.gender,
  dateOfBirth: account?.dateOfBirth ?? '',
  postalCode: account?.postalCode,
  phoneNumber: account?.phoneNumber,
  mailOptinPartn: account?.externalReferences?.mailOptinPartn ?? false,
  mailOptoutZenta: account?.externalReferences?.mailOptoutZenta ?? false,
});

export type ProfileValues = ReturnType<typeof profileValuesOf>;
