import * as cart from './cart';
import * as exchange from './exchange';
import * as journeys from './journeys';
import * as overrides from './overrides';
import * as people from './people';
import * as record from './record';
import * as rules from './rules';

const {
  reader: _reader,
  bookingSegmentByDirectionAndIndexSelector: _segment,
  common,
  ...ofRecord
} = record;

/** What screens may read of the booking. */
export const bookingSelectors = {
  ...common,
  ...ofRecord,
  ...rules,
  ...overrides,
  ...journeys,
  ...people,
  ...cart,
  ...exchange,
};
