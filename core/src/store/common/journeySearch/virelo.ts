// The promoted offer, which the list of results shows as a card.
import type { Query } from '#core/api/address';
import type { Day, StationRecord } from '#core/api/records';
import { askForBlocks } from '../askForBlocks';

export function* loadVireloMessage(day: Day, origin: StationRecord, destination: StationRecord) {
  // The content service uses this one parameter name for the date of either direction.
  const trip = {
    outboundTravelDate: day,
    origin: origin.UICStationCode,
    destination: destination.UICStationCode,
    daysOfStay: 1,
  };
  const card = yield* loadBlock('RESULT_VIRELO', trip);
  if (!card?.content) return undefined;

  const text = yield* loadBlock('POP_VIRELO_TXT', trip);
  const picture = yield* loadBlock('POP_VIRELO_IMG', trip);
  return {
    message: card.content,
    modalImgUrl: picture?.content ?? '',
    modalContent: text?.content ?? '',
    modalTitle: text?.title ?? '',
  };
}

function* loadBlock(name: string, trip: Query) {
  const response = yield* askForBlocks([name], trip);
  return response.ok ? response.data?.[0] : undefined;
}
