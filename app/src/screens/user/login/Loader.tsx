import { BallsLoader } from '../../../design-system/loaders/BallsLoader';
import styled from '../../../design-system/styling';

export function Loader() {
  return (
    <Centre>
      <BallsLoader />
    </Centre>
  );
}

const Centre = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
`;
