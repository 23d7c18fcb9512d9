import type { APITypes } from '@zenta/core';
import { journeyCardModel, type JourneyCardModel } from './journeyCardModel';

type Service = APITypes.Service;

const stop = {
  name: 'Dijon',
  UICStationCode: '1',
  acces: null,
  accesPlan: null,
  accesPlanTravaux: false,
  accesUrl: null,
};
const ends = { serviceDate: '2026-05-20', departureStation: stop, arrivalStation: stop };

const train = (change?: Partial<APITypes.ServiceSegment>): APITypes.ServiceSegment => ({
  ...ends,
  id: '7901',
  serviceName: '7901',
  productFamilyId: 'NEXT',
  serviceType: { code: 'ZENTA', modality: 'HIGHSPEED_RAIL', name: '' },
  travelInfo: [{ content: '<p>Bring your passport</p>' }],
  restrictionException: null,
  ...change,
});

const resale = (canVedereviro: boolean, canVedereviroDirect = false) => ({
  vedereviro: {
    canVedereviro,
    canVedereviroDirect,
    scoreMessage: null,
    waitingSlot: null,
    vedereviroPrices: null,
  },
});

const journey: Service = {
  ...ends,
  ...resale(false),
  id: '7901',
  price: 19,
  isBestPrice: true,
  isPromo: false,
  promoMessage: null,
  remainingSeats: 3,
  full: false,
  packages: [],
  segments: [train()],
  kelmSalesOpeningMessage: null,
  registrationSalesOpening: { canRegister: false, isRegistered: false },
  titleUfrKelm: null,
  messageUfrKelm: null,
  resBannerTxt: null,
  resBannerImg: null,
};

const promo = { isPromo: true, promoMessage: '-30 %' };
const classic = train({ serviceType: { code: 'ZENTA_LC', modality: 'RAIL', name: '' } });
const restricted = (message: string) => train({ restrictionException: { message } });

it.each<[string, Partial<Service>, Partial<JourneyCardModel>]>([
  [
    'on sale',
    {},
    {
      unavailable: false,
      priceBlocks: ['basic'],
      speedName: 'highSpeedName',
      showsBestPrice: true,
      showsLastSeats: true,
      canUnfold: false,
      travelInfo: '<p>Bring your passport</p>',
    },
  ],
  ['in promotion', promo, { priceBlocks: ['promo'], showsBestPrice: false, showsLastSeats: false }],
  [
    'in promotion without a message',
    { isPromo: true },
    { priceBlocks: ['basic'], showsBestPrice: true },
  ],
  [
    'in promotion, not on sale yet',
    { ...promo, kelmSalesOpeningMessage: 'Le 3 mai' },
    { unavailable: true, priceBlocks: [], status: { text: 'Le 3 mai' } },
  ],
  [
    'that is full',
    { full: true },
    {
      priceBlocks: [],
      status: { key: 'common.fullTrain' },
      resale: undefined,
      speedName: undefined,
      travelInfo: undefined,
    },
  ],
  [
    'with a waiting list',
    { full: true, ...resale(true) },
    { priceBlocks: ['vedereviro'], status: { key: 'common.fullTrain' }, resale: 'waitingList' },
  ],
  [
    'with a seat on resale',
    { full: true, ...resale(true, true) },
    { status: { key: 'common.resaleDirect' }, resale: 'direct' },
  ],
  [
    'with resale that is not full',
    resale(true),
    { unavailable: false, priceBlocks: ['vedereviro', 'basic'] },
  ],
  ['without a price', { price: null }, { unavailable: true, status: undefined }],
  [
    'without a price whose packages a message replaces',
    { price: null, messageUfrKelm: 'Par téléphone' },
    { unavailable: false },
  ],
  [
    'whose second train is restricted',
    { segments: [restricted(''), restricted('Groupes')] },
    { status: { text: 'Groupes' }, priceBlocks: ['basic'], canUnfold: false },
  ],
  ['restricted without a message', { segments: [restricted('')] }, { unavailable: false }],
  [
    'with a connection to a classic train',
    { segments: [train(), classic] },
    { isZentaSlow: true, canUnfold: true },
  ],
  [
    'on a full classic train',
    { full: true, segments: [classic] },
    { speedName: 'classicSpeedName' },
  ],
])('a journey %s', (_, change, expected) => {
  expect(journeyCardModel({ ...journey, ...change })).toMatchObject(expected);
});

it('shows a train with resold seats as full where none can be taken', () => {
  const resold = { ...journey, full: true, ...resale(true, true) };
  expect(journeyCardModel(resold, { offersResale: false })).toMatchObject({
    status: { key: 'common.fullTrain' },
    resale: undefined,
    priceBlocks: [],
  });
});

it('does not offer the journey that is being exchanged', () => {
  expect(journeyCardModel(journey, { initial: true })).toMatchObject({
    unavailable: true,
    status: undefined,
    priceBlocks: ['initial', 'basic'],
    showsBestPrice: false,
  });
});
