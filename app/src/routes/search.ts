export type SearchDeepLinkParams = {
  target?: string;
  origin?: string;
  destination?: string;
  outboundDate?: string;
  inboundDate?: string;
  passengers?: Record<string, string>[];
  nbBabies: number;
  animalCount: number;
  military: boolean;
  deeplinkOpenTimestamp: number;
};

export type SearchModals = {
  StationSelectModal: undefined;
  CalendarModal: undefined;
  TravelersSelectModal: undefined;
  DiscountCardModal: undefined;
  WheelchairUserModal: undefined;
  ComparePricesModal: undefined;
  CompareKelmZentaClassic: undefined;
  SalesOpeningRegistrationModal: undefined;
};
