import type { Drawing } from './drawing/shapes';
import * as belongings from './pictures/belongings';
import * as brand from './pictures/brand';
import * as crew from './pictures/crew';
import * as payment from './pictures/payment';
import * as things from './pictures/things';
import * as trains from './pictures/trains';
import * as travellers from './pictures/travellers';

/** What the bundler makes of a file. React Native's `Image` takes it as its source. */
export type ImageFile = number | { uri: string };

export const imagesByName = {
  child25: travellers.backpacker,
  couple30: travellers.coupleOnWeekend,
  coupleSeat: travellers.coupleSeated,
  creditCardSecure: payment.cbSecure,
  creditCard: payment.cb,
  femaleTraveler: travellers.womanWithTrolley,
  group: travellers.family,
  internalError: crew.repairing,
  mastercardSecure: payment.mastercardSecure,
  mastercard: payment.mastercard,
  notFound: travellers.lost,
  zentaLogo: brand.logo,
  zentaTrainWithFloors0: trains.highSpeed(0),
  zentaTrainWithFloors25: trains.highSpeed(25),
  zentaTrainWithFloors50: trains.highSpeed(50),
  zentaTrainWithFloors75: trains.highSpeed(75),
  zentaTrainWithFloors100: trains.highSpeed(100),
  zentaClassicAndHighSpeedTrains: trains.both,
  paypal: payment.onlineWallet,
  ticketInspector: crew.approving,
  valiseNoire: belongings.blackSuitcase,
  visaSecure: payment.visaSecure,
  visa: payment.visa,
  whatsAppLogo: things.chat,
  illuChefdebord: crew.welcoming,
  illuControleur: crew.apologising,
  illuHalfTrain: trains.highSpeedFront,
  logoZenTaBasique: brand.basicPackageLogo,
  logoZenTaPlus: brand.plusPackageLogo,
  personnagesClientsCouple: travellers.couple,
  classicSpeedTrain: trains.classic,
  ovalBackground: things.curvedBackdrop,
  illuCorridorBench: travellers.onCorridorBench,
  voucherShape: things.couponTornRight,
  verticalVoucherShape: things.couponTornBelow,
  applePay: payment.phoneWallet,
  // Node cannot load these files, so each is loaded only when it is shown.
  militaryCard: () => require('./images/military-card.png'),
  hourglass: () => require('./images/hourglass.png'),
  illuErreur: () => require('./images/illu-bug-erreur.png'),
  illuTierOp: () => require('./images/illu-m-tier-op.png'),
  illuExtendSearch: () => require('./images/illu-extend-search.png'),
} satisfies Record<string, Drawing | (() => ImageFile)>;

export type ImageName = keyof typeof imagesByName;
