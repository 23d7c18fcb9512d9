import * as cart from './cart';
import * as journeys from './journeys';
import * as options from './options';
import * as people from './people';
import * as record from './record';
import * as tracking from './tracking';

const { reader: _reader, common, ...ofRecord } = record;

/** What screens may read of the booking. */
export const bookingSelectors = {
  ...common,
  ...ofRecord,
  ...cart,
  ...journeys,
  ...options,
  ...people,
  ...tracking,
};
