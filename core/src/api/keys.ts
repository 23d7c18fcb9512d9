// The app writes its keys in camelCase, the back end in snake_case.
type Exceptions = Readonly<Record<string, string>>;

export const camelCaseExceptions: Exceptions = {
  UICStationCode: '_u_i_c_station_code',
  crcPending: 'CRC_pending',
  acceptationCGU: 'ACCEPTATION_CGU',
  acceptationCGUConnect: 'ACCEPTATION_CGU_CONNECT',
  mailOptinPartn: 'MAIL_OPTIN_PARTN',
  mailOptoutZenta: 'MAIL_OPTOUT_ZENTA',
  departureStationUic: 'departure_station_UIC',
  arrivalStationUic: 'arrival_station_UIC',
};

export const snakeCaseExceptions: Exceptions = Object.fromEntries(
  Object.entries(camelCaseExceptions).map(([app, wire]) => [wire, app]),
);

/** The keys nested under these are data, so they are not converted. */
const snakeCaseIgnoreAfterKeys = ['seatmaps_available'];

const WORD = /\d+|\p{Lu}+(?!\p{Ll})|\p{Lu}?\p{Ll}+/gu;

const wordsOf = (key: string) => (key.match(WORD) ?? []).map(word => word.toLowerCase());
const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !('toJSON' in value);

const converter =
  (join: (words: string[]) => string) =>
  (value: unknown, exceptions: Exceptions = {}, ignoreAfterKeys: string[] = []): unknown => {
    // A long response repeats the same few keys thousands of times.
    const names = new Map(Object.entries(exceptions));
    const nameOf = (key: string) => {
      let name = names.get(key);
      if (name === undefined) names.set(key, (name = join(wordsOf(key))));
      return name;
    };

    const walk = (node: unknown): unknown => {
      if (Array.isArray(node)) return node.map(walk);
      if (!isRecord(node)) return node;

      const converted: Record<string, unknown> = {};
      for (const key in node) {
        const child = node[key];
        const isLeaf = typeof child !== 'object' || ignoreAfterKeys.includes(key);
        converted[nameOf(key)] = isLeaf ? child : walk(child);
      }
      return converted;
    };
    return walk(value);
  };

export const camelCaseKeys = converter(
  ([first = '', ...rest]) => first + rest.map(capitalised).join(''),
);
export const snakeCaseKeys = converter(words => words.join('_'));

export const toWire = (body: unknown) => snakeCaseKeys(body, camelCaseExceptions);
export const fromWire = (body: unknown) =>
  camelCaseKeys(body, snakeCaseExceptions, snakeCaseIgnoreAfterKeys);
