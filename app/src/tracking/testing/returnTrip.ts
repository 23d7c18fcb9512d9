import type { TrackedBooking } from '#app/tracking/trackedBooking';

const paris = {
  name: 'Paris Sud',
  UICStationCode: '1',
  departureTimestamp: '2026-05-04T08:00:00+02:00',
};
const lyon = {
  name: 'Lyon Centre',
  UICStationCode: '2',
  arrivalTimestamp: '2026-05-04T10:00:00+02:00',
};
const saintEtienne = { name: "Saint-Étienne l'Étrat 2", UICStationCode: '3' };

type Station = TrackedBooking['outbound']['departureStation'];

const train = (
  serviceName: string,
  departureStation: Station,
  arrivalStation: Station,
  modality: string,
) => ({
  id: `train-${serviceName}`,
  serviceName,
  serviceDate: '2026-05-04',
  serviceType: { modality },
  packPrice: 5,
  departureStation,
  arrivalStation,
});

/** Two adults, out by two trains and back by one. */
export const returnTrip = {
  bookingNumber: 'A1BC23',
  passengers: [{ type: 'A' }, { type: 'A' }],
  outbound: {
    departureStation: paris,
    arrivalStation: saintEtienne,
    totalAdultPrice: 40,
    segments: [
      train('7801', paris, lyon, 'HIGHSPEED_RAIL'),
      train('4401', lyon, saintEtienne, 'RAIL'),
    ],
  },
  inbound: {
    departureStation: saintEtienne,
    arrivalStation: paris,
    totalAdultPrice: 30,
    totalChildrenPrice: 8,
    animalPrice: 10,
    segments: [train('4402', saintEtienne, paris, 'RAIL')],
  },
} satisfies TrackedBooking;
