import { Store } from '@zenta/core';
import { chooseSeatsAgain } from '@zenta/seat-map';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { hasFailed } from '#app/components/requests/requestResult';
import { useSend } from '#app/components/requests/useRequest';
import { seatMapApi } from '#app/components/seats/seatMapApi';
import { useSeatSubmission } from '#app/components/seats/useSeatSubmission';
import { useUntilInFront } from '#app/Hooks';
import type { SalesRoutes } from '#app/routes';

const { actions, selectors } = Store.Sale;

type Options = {
  params: SalesRoutes['SeatMap'];
  token?: string;
  language: string;
  goOn(): void;
  editSegment(segmentIndex: number): void;
};

/**
 * Confirms the chosen seats, or goes on without any. Seats that were confirmed before are given up
 * then. That takes out the seats on the journey's other train too, so they are chosen again.
 */
export function useSeatChoice({ params, token, language, goOn, editSegment }: Options) {
  const { direction, segmentIndex } = params;
  // At most two trains of a journey offer their seats.
  const otherIndex = segmentIndex ? 0 : 1;
  const thisTrain = useSelector(selectors.seatMapParametersSelector(direction, segmentIndex));
  const otherTrain = useSelector(selectors.seatMapParametersSelector(direction, otherIndex));
  const unfinished = useSelector(selectors.bookingSelector)?.seatRelease;
  const send = useSend();
  const untilInFront = useUntilInFront();
  const submission = useSeatSubmission(Store.Sale, goOn);
  const [status, setStatus] = useState<'releasing' | 'failed'>();
  const hasFailedHere = status === 'failed';

  /** Goes on wherever the traveller is, and resolves only while this page is in front. */
  async function release() {
    const isOtherGivenUp = unfinished === direction && !hasFailedHere;
    setStatus('releasing');
    const result = await send(done => actions.releaseSeats(direction, done));
    setStatus(hasFailed(result) ? 'failed' : undefined);

    if (hasFailed(result) || isOtherGivenUp || !otherTrain?.allocateInitialSeats) {
      await untilInFront();
      return !hasFailed(result);
    }
    const isChosenAgain = await submission.save(() =>
      chooseSeatsAgain(seatMapApi(token), { ...otherTrain, language }),
    );
    // The seats may be taken by now. Others can be chosen.
    if (!isChosenAgain) editSegment(otherIndex);
    return isChosenAgain;
  }

  return {
    isSubmitting: submission.isSubmitting || status === 'releasing',
    hasSubmitFailed: submission.hasSubmitFailed || hasFailedHere,
    async handleSkip() {
      if (!thisTrain?.allocateInitialSeats || (await release())) goOn();
    },
    async handleSubmit(submit: Parameters<typeof submission.handleSubmit>[0]) {
      // The response to the choice would hide that the journey's options are still taken out.
      if (!unfinished || (await release())) await submission.handleSubmit(submit);
    },
  };
}
