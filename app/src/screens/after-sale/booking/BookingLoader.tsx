import { CentredBallsLoader } from '../../../design-system/loaders/BallsLoader';
import styled, { activeTheme } from '../../../design-system/styling';

export function BookingLoader() {
  return (
    <Page>
      <CentredBallsLoader />
    </Page>
  );
}

const Page = styled.View`
  flex: 1;
  background-color: ${activeTheme.colors.grey.background};
`;
