const NAMED = new Map(
  Object.entries({
    amp: '&',
    lt: '<',
    gt: '>',
    quot: '"',
    apos: "'",
    nbsp: '\u00a0',
    thinsp: '\u2009',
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

/** "&eacute;" and its like are a letter and one of these marks. */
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

function characterOf(entity: string) {
  if (entity.startsWith('#')) {
    const code = Number(`0${entity.slice(1)}`);
    return code > 0 && code <= LAST_CODE_POINT ? String.fromCodePoint(code) : undefined;
  }
  const mark = MARKS.get(entity.slice(1));
  return mark ? (entity.charAt(0) + mark).normalize() : NAMED.get(entity);
}

/** An entity that is not known stays as it was written. */
export const decodeEntities = (text: string) =>
  text.replace(/&(#?\w+);/g, (written, entity: string) => characterOf(entity) ?? written);
