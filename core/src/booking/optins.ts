import type { Optins } from '#core/api/bodies';

export interface CommercialOptins {
  refusedCommercialInfos: boolean;
  acceptedCommercialInfos: boolean;
}

export const toOptins = (choice: CommercialOptins): Optins => ({
  mailOptoutZenta: choice.refusedCommercialInfos,
  mailOptinPartn: choice.acceptedCommercialInfos,
});
