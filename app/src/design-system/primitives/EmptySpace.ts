import styled from '../styling';

export const EmptySpace = styled.View`
  flex: 1;
`;
