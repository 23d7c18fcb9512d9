import type { Instant } from './basics';

export interface StationRecord {
  UICStationCode: string;
  name: string;
  synonyms: string[]; // the first that is not empty is shown in carts
  parent: string | null;
  isAgglomeration: boolean; // parent: code of the agglomeration
  connectedStations: string[]; // codes that can be reached; [] hides the station as an origin
  topOrigin: boolean;
  topDestination: string[];
  geoData: { latitude: number; longitude: number } | null;
}

/** DepartureStation or arrivalStation of a service, journey or segment. */
export interface BookedStation {
  UICStationCode: string;
  name: string;
  city?: string;
  departureTimestamp?: Instant;
  arrivalTimestamp?: Instant; // the one that fits
  acces: string | null; // text on access to the station
  accesPlan: string | null;
  accesUrl: string | null; // title and address of the station map; both or none
  accesPlanTravaux: boolean; // works in the station
}
