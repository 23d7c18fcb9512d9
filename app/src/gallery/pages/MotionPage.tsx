import { useState } from 'react';
import { Box, Row } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { BallsLoader, Button, SmallLoader, SplitFlapPanel } from '#app/DesignSystem';
import { Page, Specimen } from '#app/gallery/Specimen';
import { useInterval } from '#app/Hooks';

export function MotionPage() {
  const [isLoading, setLoading] = useState(false);

  return (
    <Page>
      <Specimen title="BallsLoader">
        <Row centeredContent>
          <BallsLoader />
        </Row>
      </Specimen>
      <Specimen title="SmallLoader">
        <Button
          outlined
          label={isLoading ? 'Stop loading' : 'Start loading'}
          onPress={() => setLoading(!isLoading)}
        />
        <SmallLoader active={isLoading} />
      </Specimen>
      <Countdown />
    </Page>
  );
}

function Countdown() {
  const { primary } = useTheme().colors;
  const [seconds, setSeconds] = useState(47);
  useInterval(() => setSeconds((seconds + 59) % 60), 1000);

  return (
    <Specimen title="SplitFlapPanel" ground="page">
      <Box paddingVertical="xs" style={{ backgroundColor: primary.main }}>
        <SplitFlapPanel days={12} hours={8} minutes={30} seconds={seconds} />
      </Box>
    </Specimen>
  );
}
