import type { BookedStation, StationRecord } from '#core/api/records';
import { count, filledText, record, recordOrNull, text, texts, wholeList } from './shape';

const station = record<StationRecord>({
  UICStationCode: filledText,
  name: text,
  synonyms: texts,
  connectedStations: texts,
  topDestination: texts,
  geoData: recordOrNull({ latitude: count, longitude: count }),
});

const end = { UICStationCode: filledText<string>, name: text<string> };

/** Where a journey or a train begins and ends. */
export const ends = {
  departureStation: record<BookedStation>({ ...end, departureTimestamp: text }),
  arrivalStation: record<BookedStation>({ ...end, arrivalTimestamp: text }),
};

export const stations = wholeList(station);
