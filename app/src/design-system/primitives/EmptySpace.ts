import styled from '#app/design-system/styling';

export const EmptySpace = styled.View`
  flex: 1;
`;
