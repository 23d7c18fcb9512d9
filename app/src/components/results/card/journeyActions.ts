import type { APITypes } from '@zenta/core';

type Service = APITypes.Service;

/** What a traveller can still do about a journey that cannot be booked. Not in an exchange. */
export type UnavailableJourneyActions = {
  onPressVedereviroInfo?(isDirect: boolean): void;
  onPressVedereviroInscription?(service: Service): void;
  onResaleDirect?(service: Service): void;
  onSalesOpeningRegistration?(service: Service, setIsRegistered: (is: boolean) => void): void;
  vedereviroIsLoading?: boolean;
};
