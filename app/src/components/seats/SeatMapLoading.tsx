import { CentredBallsLoader } from '#app/design-system/loaders/BallsLoader';
import { useIsLate } from '#app/design-system/loaders/useIsLate';
import styled from '#app/design-system/styling';
import { FooterBar, SkipButton } from './SeatMapFooter';

/** A map that takes long can be skipped. Not at once, or a double press would skip the next one too. */
export function SeatMapLoading({ onSkip }: { onSkip?(): void }) {
  const isLate = useIsLate();

  return (
    <Fill>
      <CentredBallsLoader />
      {onSkip && isLate ? (
        <FooterBar>
          <SkipButton onSkip={onSkip} />
        </FooterBar>
      ) : null}
    </Fill>
  );
}

const Fill = styled.View`
  flex: 1;
`;
