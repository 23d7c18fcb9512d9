/** Price: of one; addedProvisionalCount (after the sale): pending part of quantity. */
export interface Option {
  optionName: string;
  productCode: string;
  name: string;
  shortname: string;
  quantity: number;
  price: number;
  addedProvisionalCount?: number;
}

export interface ProductSearchAnswer {
  options: OfferedProduct[]; // flex, flexChild (with children), luggage, pram, bike, bike_hook
  optionUpgrade?: OfferedProduct | null; // after the sale; null when the journey is "PLUS" already
  seatmapAvailable: boolean;
  seatmapsAvailable: { [serviceIdentifier: string]: boolean };
}

/** Quantity: the most that may be held. */
export interface OfferedProduct {
  optionName: string;
  productCode: string;
  name: string;
  shortname: string;
  description: string;
  quantity: number;
  minQuantity: number;
  overrideMinQuantity?: number;
  price: number;
}
