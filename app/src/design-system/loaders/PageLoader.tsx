import styled from '#app/design-system/styling';
import { LargeLoader } from './LargeLoader';

/** In the middle of a page that has nothing else to show yet. */
export function PageLoader() {
  return (
    <Centre>
      <LargeLoader />
    </Centre>
  );
}

const Centre = styled.View`
  flex: 1;
  justify-content: center;
`;
