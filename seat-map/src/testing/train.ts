import type { SeatMapResponse } from '../data/normalizeSeatMap';
import type { SeatMapParameters } from '../data/parameters';
import type { FloorName } from '../data/seatMapData';

const floor = (floorName: FloorName, seats: [number: string, type: string][], taken: string[]) => ({
  floorName,
  template: 'https://pictures.example/floor.png',
  seatWidth: 40,
  seatHeight: 40,
  floorplanDimensions: { width: 200, height: 400 },
  seats: seats.map(([seatNumber, code], index) => ({
    seatNumber,
    xPos: 0,
    yPos: index * 50,
    available: !taken.includes(seatNumber),
    seatType: { code, name: code, icon: 'https://pictures.example/seat.png' },
  })),
});

const carriage = (carriageNumber: number, ...floors: ReturnType<typeof floor>[]) => ({
  carriageNumber,
  carriageName: `${carriageNumber}`,
  carriageType: { label: '', productCode: '', seatTypeCode: 'FR_STANDARD', equipmentType: null },
  floors,
});

const legends = [
  { seatTypeCode: 'FR_STANDARD', price: 3, tariffCode: 'DUO' },
  { seatTypeCode: 'FR_SOLO', price: 8, tariffCode: 'SOLO' },
];

/** Two carriages, the second first. A seat's number begins with its carriage's. */
export const responseWith = (...taken: string[]): SeatMapResponse => ({
  direction: { direction: 'reversed' },
  hasEnoughSeats: true,
  carriages: [
    carriage(
      2,
      floor('down', [['21', 'FR_STANDARD']], taken),
      floor('up', [['22', 'FR_PLUG']], taken),
    ),
    carriage(
      1,
      floor(
        'down',
        [
          ['11', 'FR_STANDARD'],
          ['12', 'FR_STANDARD'],
        ],
        taken,
      ),
      floor('up', [['13', 'FR_SOLO']], taken),
    ),
  ],
  seatPassengers: ['ada', 'ben'].map(passengerId => ({ passengerId, legends })),
});

export const parameters: SeatMapParameters = {
  bookingNumber: 'AB/123',
  direction: 'outbound',
  language: 'fr-FR',
  service: {
    origin: 'A',
    destination: 'B',
    name: '7801',
    date: '2026-05-20',
    identifier: 'id',
    comfortZoneCode: 'Z',
  },
  passengers: [
    {
      id: 'ada',
      type: 'A',
      firstName: 'Ada',
      lastName: 'Morel',
      itemRef: 'one',
      seat: { carriageNumber: 2, seatNumber: '22' },
    },
    { id: 'baby', type: 'B' },
    { id: 'ben', type: 'C', firstName: 'Ben', lastName: 'Morel', itemRef: 'two' },
  ],
};
