import { BallsLoader } from '../../../DesignSystem';
import styled, { activeTheme } from '../../../design-system/styling';

export function BookingLoader() {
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
  background-color: ${activeTheme.colors.grey.background};
`;
