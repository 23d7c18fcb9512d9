import { type BookingTypes, Store } from '@zenta/core';
import { chooseSeatsAgain, type SeatMapParameters } from '@zenta/seat-map';
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { hasFailed } from '#app/components/failures/requestResult';
import { useRequest } from '#app/components/failures/useRequest';
import { heldLines } from '#app/components/options/heldOptions';
import { seatMapApi } from '#app/components/seats/seatMapApi';
import { useSeatSubmission } from '#app/components/seats/useSeatSubmission';
import type { SalesRoutes } from '#app/routes';

const { actions, selectors } = Store.Sale;

type Kept = {
  options: BookingTypes.SelectedOption[];
  otherTrain?: Omit<SeatMapParameters, 'language'>;
};

type Options = {
  params: SalesRoutes['SeatMap'];
  token?: string;
  language: string;
  goOn(): void;
  editSegment(segmentIndex: number): void;
};

/**
 * Confirms the chosen seats, or goes on without any. Seats that were confirmed before are given up
 * then. The back end can only take out all options of the journey at once, so the others are booked
 * again, and so are the seats on its other train.
 */
export function useSeatChoice({ params, token, language, goOn, editSegment }: Options) {
  const { direction, segmentIndex } = params;
  // At most two trains of a journey offer their seats.
  const otherIndex = segmentIndex ? 0 : 1;
  const thisTrain = useSelector(selectors.seatMapParametersSelector(direction, segmentIndex));
  const otherTrain = useSelector(selectors.seatMapParametersSelector(direction, otherIndex));
  const cart = useSelector(selectors.cartInfosSelector(direction));
  const request = useRequest();
  const submission = useSeatSubmission(Store.Sale, goOn);
  const [status, setStatus] = useState<'releasing' | 'failed'>();
  /** What is to be booked again, also by a later try. */
  const kept = useRef<Kept>(undefined);

  /** Resolves with whether the rest of the journey is booked as before. */
  async function release() {
    const { options, otherTrain: train } = (kept.current ??= {
      options: heldLines(cart),
      otherTrain: otherTrain?.allocateInitialSeats ? otherTrain : undefined,
    });
    setStatus('releasing');
    const reverted = await request(done => actions.revertOptions(direction, done));
    const isReleased =
      !hasFailed(reverted) &&
      (options.length === 0 ||
        !hasFailed(await request(done => actions.submitOptions(direction, options, done))));

    setStatus(isReleased ? undefined : 'failed');
    if (!isReleased) return false;
    kept.current = undefined;
    if (!train) return true;

    const isChosenAgain = await submission.save(() =>
      chooseSeatsAgain(seatMapApi(token), { ...train, language }),
    );
    // The seats may be taken by now. Others can be chosen.
    if (!isChosenAgain) editSegment(otherIndex);
    return isChosenAgain;
  }

  const isUnfinished = status === 'failed';

  return {
    isSubmitting: submission.isSubmitting || status === 'releasing',
    hasSubmitFailed: submission.hasSubmitFailed || isUnfinished,
    async handleSkip() {
      const mustRelease = thisTrain?.allocateInitialSeats || isUnfinished;
      if (!mustRelease || (await release())) goOn();
    },
    async handleSubmit(submit: Parameters<typeof submission.handleSubmit>[0]) {
      if (!isUnfinished || (await release())) await submission.handleSubmit(submit);
    },
  };
}
