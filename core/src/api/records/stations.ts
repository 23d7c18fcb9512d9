import type { Instant } from './basics';

export interface StationRecord {
  UICStationCode: string;
  name: string;
  synonyms: string[]; // the first that is not empty is shown in carts
  parent: string | null; // the code of its agglomeration
  isAgglomeration: boolean;
  connectedStations: string[]; // codes that can be reached; [] hides the station as an origin
  topOrigin: boolean;
  topDestination: string[];
  geoData: { latitude: number; longitude: number } | null;
}

/** One end of a service, a journey or a segment. It has the timestamp of that end. */
export interface BookedStation {
  UICStationCode: string;
  name: string;
  city?: string;
  departureTimestamp?: Instant;
  arrivalTimestamp?: Instant;
  acces: string | null; // text on access to the station
  accesPlan: string | null; // the title of the station's map
  accesUrl: string | null; // its address: both or none
  accesPlanTravaux: boolean; // works in the station
}
