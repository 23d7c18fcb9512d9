import { Utils } from '@zenta/core';
import { trackAdjustEvent, trackAdjustRevenue } from '#app/tracking/adjust';
import { logFirebaseEvent } from '#app/tracking/firebase';
import pianoTracker from '#app/tracking/piano';
import type { EcommerceEvent } from './eventTable';
import { getTainType } from './items';
import { camelCaseExceptions, removeEmptyFields } from './payloads';

function sendToAdjust({ eventType, items, value, currency }: EcommerceEvent, hash?: string) {
  const trainType = getTainType(items.at(-1)?.itemCategory2);

  trackAdjustEvent(eventType, hash, trainType);
  if (eventType === 'add_to_cart' && items.length > 0)
    trackAdjustEvent('validate_luggage_option', hash, trainType);
  if (eventType === 'purchase')
    trackAdjustRevenue(eventType, value ?? 0, currency, hash, trainType);
}

function sendToPiano(pianoEvents: EcommerceEvent['pianoEvents']) {
  pianoTracker.trackEvents(
    pianoEvents.map(({ pianoEventType, ...fields }) => ({
      name: pianoEventType,
      data: removeEmptyFields(fields),
    })),
  );
}

function sendToFirebase({ eventType, ...fields }: Omit<EcommerceEvent, 'pianoEvents'>) {
  const parameters = Utils.transform.snakeCaseKeys(fields, camelCaseExceptions);
  logFirebaseEvent(eventType, removeEmptyFields(parameters ?? {}));
}

export function sendEcommerceEvent(event: EcommerceEvent, bookingHash?: string) {
  const { pianoEvents, ...firebaseEvent } = event;
  try {
    sendToAdjust(event, bookingHash);
    sendToPiano(pianoEvents);
    sendToFirebase(firebaseEvent);
  } catch (error) {
    console.error(`use-ecommerce-tracker: ${error}`, error);
  }
}
