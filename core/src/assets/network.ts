export type NetworkStation = {
  code: string;
  name: string;
  city: string;
  latitude: number;
  longitude: number;
  /** The code of the agglomeration that it is a member of. */
  parent?: string;
  isAgglomeration?: boolean;
};

export type NetworkLine = {
  number: number;
  speed: 'high' | 'classic' | 'mixed';
  /** Station codes, in order. */
  stops: string[];
  /** In each direction. A line without it has its own timetable and is not used for connections. */
  trainsPerDay?: number;
  restsOnSunday?: boolean;
};

const codes = {
  paris: '87990100',
  parisEst: '87990101',
  parisSud: '87990102',
  parisOuest: '87990103',
  lyon: '87990200',
  lyonCentre: '87990201',
  lyonAeroport: '87990202',
  marseille: '87990300',
  avignon: '87990400',
  nimes: '87990500',
  montpellier: '87990600',
  perpignan: '87990700',
  barcelona: '87990800',
  zaragoza: '87990900',
  madrid: '87991000',
  dijon: '87991100',
  strasbourg: '87991200',
  lille: '87991300',
  rennes: '87991400',
  nantes: '87991500',
  bordeaux: '87991600',
  toulouse: '87991700',
  orleans: '87991800',
  tours: '87991900',
  melun: '87992000',
  tarragona: '87992100',
};

const town = (code: string, city: string, latitude: number, longitude: number): NetworkStation => ({
  code,
  name: city,
  city,
  latitude,
  longitude,
});

const paris = town(codes.paris, 'Paris', 48.8566, 2.3522);
const lyon = town(codes.lyon, 'Lyon', 45.764, 4.8357);

const member = (city: NetworkStation, code: string, name: string): NetworkStation => ({
  ...city,
  code,
  name,
  parent: city.code,
});

const stations: NetworkStation[] = [
  { ...paris, isAgglomeration: true },
  member(paris, codes.parisEst, 'Paris Est'),
  member(paris, codes.parisSud, 'Paris Sud'),
  member(paris, codes.parisOuest, 'Paris Ouest'),
  // Before their agglomeration on purpose: the app must not count on the order.
  member(lyon, codes.lyonCentre, 'Lyon Centre'),
  member(lyon, codes.lyonAeroport, 'Lyon Aéroport'),
  { ...lyon, isAgglomeration: true },
  town(codes.marseille, 'Marseille', 43.2965, 5.3698),
  town(codes.avignon, 'Avignon', 43.9493, 4.8055),
  town(codes.nimes, 'Nîmes', 43.8367, 4.3601),
  town(codes.montpellier, 'Montpellier', 43.6108, 3.8767),
  town(codes.perpignan, 'Perpignan', 42.6887, 2.8948),
  town(codes.barcelona, 'Barcelona', 41.3874, 2.1686),
  town(codes.zaragoza, 'Zaragoza', 41.6488, -0.8891),
  town(codes.madrid, 'Madrid', 40.4168, -3.7038),
  town(codes.dijon, 'Dijon', 47.322, 5.0415),
  town(codes.strasbourg, 'Strasbourg', 48.5734, 7.7521),
  town(codes.lille, 'Lille', 50.6292, 3.0573),
  town(codes.rennes, 'Rennes', 48.1173, -1.6778),
  town(codes.nantes, 'Nantes', 47.2184, -1.5536),
  town(codes.bordeaux, 'Bordeaux', 44.8378, -0.5792),
  town(codes.toulouse, 'Toulouse', 43.6047, 1.4442),
  town(codes.orleans, 'Orléans', 47.903, 1.9093),
  town(codes.tours, 'Tours', 47.3941, 0.6848),
  town(codes.melun, 'Melun', 48.5421, 2.6554),
  town(codes.tarragona, 'Tarragona', 41.1189, 1.2445),
];

const line = (
  number: number,
  speed: NetworkLine['speed'],
  stops: (keyof typeof codes)[],
  trainsPerDay?: number,
): NetworkLine => ({ number, speed, stops: stops.map(stop => codes[stop]), trainsPerDay });

const lines: NetworkLine[] = [
  line(61, 'high', ['parisSud', 'lyonCentre', 'avignon', 'marseille'], 8),
  line(
    62,
    'high',
    ['parisSud', 'lyonAeroport', 'nimes', 'montpellier', 'perpignan', 'barcelona'],
    5,
  ),
  line(63, 'high', ['barcelona', 'tarragona', 'zaragoza', 'madrid'], 6),
  line(64, 'high', ['lille', 'parisEst', 'strasbourg'], 6),
  line(65, 'high', ['parisOuest', 'rennes'], 6),
  line(66, 'high', ['parisOuest', 'nantes'], 6),
  line(67, 'high', ['parisOuest', 'bordeaux', 'toulouse'], 6),
  line(71, 'classic', ['parisSud', 'melun', 'dijon', 'lyonCentre'], 4),
  { ...line(72, 'classic', ['parisOuest', 'orleans', 'tours', 'nantes'], 4), restsOnSunday: true },
  line(73, 'classic', ['nimes', 'montpellier', 'toulouse'], 4),
  line(78, 'high', ['parisEst', 'lille']),
  line(79, 'mixed', ['parisEst', 'dijon']),
];

/** The one network: the stand-in's trains, its station list and the destination map all read it. */
export const network = { codes, stations, lines };
