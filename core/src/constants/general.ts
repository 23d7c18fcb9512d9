import type { StationRecord } from '#core/api/records';

/** Placeholder for when no token is available. A request that carries it is never sent. */
export const TOKEN_NOT_AVAILABLE = 'TOKEN_NOT_AVAILABLE';

export const DEFAULT_LOCALE = 'fr-FR';
/** For travellers whose language the app does not speak. */
export const DEFAULT_LOCALE_FOR_APP = 'en-GB';
export const DEFAULT_PHONE_COUNTRY = 'FR';

export const SALES_TIMEZONE = 'Europe/Paris';
export const DATE_PARSING_FORMAT = 'YYYY-MM-DD';
export const MONTH_PARSING_FORMAT = 'YYYY-MM';
export const DATE_DISPLAY_FORMAT = 'DD/MM/YYYY';
/** In English too, where the translations put the month first. */
export const DAY_AND_MONTH_FORMAT = 'DD/MM';
export const FULL_DAY_MONTH_YEAR_DISPLAY_FORMAT = 'dddd D MMMM YYYY';
export const TRAFFIC_INFO_DATE_DISPLAY_FORMAT = 'YYYY-MM-DD';
export const TRAFFIC_INFO_DEFAULT_TIME = '5h';
export const TRAFFIC_INFO_DEFAULT_TIME_FORMATTED = '05:00:00';

// The warnings before something expires. Each time is counted back from the end.
/** The session of a customer who did not ask to stay logged in. */
export const WARNING_SESSION_EXPIRY_MS = 300_000;
/** The hold of a booking that is not paid yet. */
export const WARNING_HOLD_EXPIRY_SECONDS = 300;
/** The hold of a change that is not paid yet, in minutes. */
export const AFTER_SALE_SESSION_EXPIRATION_TIMER = 5;

/** From this age on the day of travel, a traveller is an adult. */
export const CHILD_AGE_LIMIT = 12;
export const CALENDAR_NUMBER_OF_MONTHS = 18;
export const MILITARY_CARD = 'C01';
export const MAX_FAVOURITE_JOURNEY = 3;
export const SELLER_REFUND_PERCENTAGE = 80;

export const EMAIL_BLACKLISTED_CHARACTERS = /\+/;
export const EMAIL_BLACKLISTED_CHARACTERS_VALID_PATTERN = /^[^+]*$/;

export const errorCodes = { UNAUTHORIZED: 20001 } as const;

export const PRODUCT_FAMILY_ID = {
  KELM: 'KELM',
  NEXT: 'NEXT',
  PLUS: 'PLUS',
  BENCH: 'BENCH',
} as const;

export const SERVICE_TYPE = { ZENTA_TRAIN: 'ZENTA', CLASSIC_TRAIN: 'ZENTA_LC' } as const;

/** In euros, for each train of a journey. */
export const PASSENGER_PRICES = { CHILDREN: 8, BABIES: 0, PETS: 10 } as const;

export const PAYMENT_METHOD_CODE_CREDIT_CARD = 'WPAY_CC_WEB';
export const SEARCH_PARAMS_COOKIE = 'search_params';
export const CHECKED_EMAIL_VARN_CONNECT = 'checkedMailVarnConnect';

/** Stands for any destination. The station picker names it, in the traveller's language. */
export const ANYWHERE_STATION: Readonly<
  Omit<StationRecord, 'name' | 'synonyms' | 'topDestination'>
> = {
  UICStationCode: 'anywhere',
  connectedStations: [],
  parent: null,
  topOrigin: true,
  isAgglomeration: false,
  geoData: null,
};

export const WEB_CMS_BLOCKS_TO_FETCH = [
  'COUNTDOWN_Banner',
  'COVID_PASS',
  'Desactivation_PVX',
  'EXCHANGE_BUTTON_FEES',
  'EXCHANGE_BUTTON_WITHOUT_FEES',
  'EXCHANGE_CONDITIONS',
  'FLEX_MODAL',
  'HOME_CONTENT_IMG',
  'INFO_BANNER',
  'INFO_OPTIONS',
  'Pack_KELM_NEW',
  'Pack_KELM',
  // The CMS needs exactly this spelling for these four.
  'PASSNGER_TYPE_ADT',
  'PASSNGER_TYPE_BB',
  'PASSNGER_TYPE_CHD',
  'PASSNGER_TYPE_PET',
  'POP_VEDEREVIRO_DIRECT_INFO',
  'POP_VEDEREVIRO_INFO',
  'POPBAG_Activation',
  'POPBAG_AR',
  'POPBAG_CHD',
  'POPBAG_GLOB',
  'POPBAG_INFO',
  'POPBAG_WE',
] as const;

export const APP_CMS_BLOCKS_TO_FETCH = [...WEB_CMS_BLOCKS_TO_FETCH, 'MAJ_FACULTATIF'] as const;
