const NAMED = new Map(
  Object.entries({
    amp: '&',
    lt: '<',
    gt: '>',
    quot: '"',
    apos: "'",
    nbsp: '\u00a0',
    thinsp: '\u2009',
    ensp: '\u2002',
    emsp: '\u2003',
    shy: '\u00ad',
    laquo: '«',
    raquo: '»',
    lsquo: '‘',
    rsquo: '’',
    ldquo: '“',
    rdquo: '”',
    hellip: '…',
    ndash: '–',
    mdash: '—',
    bull: '•',
    middot: '·',
    rarr: '→',
    times: '×',
    deg: '°',
    sup2: '²',
    ordm: 'º',
    euro: '€',
    pound: '£',
    copy: '©',
    reg: '®',
    trade: '™',
    oelig: 'œ',
    OElig: 'Œ',
    aelig: 'æ',
    iexcl: '¡',
    iquest: '¿',
  }),
);

/** "&eacute;" and similar entities are a letter plus one of these marks. */
const MARKS = new Map(
  Object.entries({
    grave: '\u0300',
    acute: '\u0301',
    circ: '\u0302',
    tilde: '\u0303',
    uml: '\u0308',
    cedil: '\u0327',
  }),
);

const LAST_CODE_POINT = 0x10ffff;

// Half of a surrogate pair is invalid, and a phone may reject the whole string because of it.
const isCharacter = (code: number) =>
  code > 0 && code <= LAST_CODE_POINT && (code < 0xd800 || code > 0xdfff);

function characterOf(entity: string) {
  if (entity.startsWith('#')) {
    const code = Number(`0${entity.slice(1)}`);
    return isCharacter(code) ? String.fromCodePoint(code) : undefined;
  }
  const mark = MARKS.get(entity.slice(1));
  return mark ? (entity.charAt(0) + mark).normalize() : NAMED.get(entity);
}

const ENTITY = /&(#\d+|#x[\da-f]+|\w+);/gi;

/** An entity that is not known stays as it was written. */
export const decodeEntities = (text: string) =>
  text.replace(ENTITY, (written, entity: string) => characterOf(entity) ?? written);
