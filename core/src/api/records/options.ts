export interface Option {
  optionName: string;
  productCode: string;
  name: string;
  shortname: string;
  quantity: number;
  price?: number; // of one
  addedProvisionalCount?: number; // after the sale: the part of the quantity that is pending
}

export interface ProductSearchResponse {
  options: OfferedProduct[]; // flex, flexChild (with children), luggage, pram, bike, bike_hook
  optionUpgrade?: OfferedProduct | null; // after the sale; null when the journey is "PLUS" already
  seatmapAvailable: boolean;
  seatmapsAvailable: { [serviceIdentifier: string]: boolean };
}

export interface OfferedProduct {
  optionName: string;
  productCode: string;
  name: string;
  shortname: string;
  description: string;
  quantity: number; // the most that may be held
  minQuantity: number;
  overrideMinQuantity?: number;
  price?: number;
}
