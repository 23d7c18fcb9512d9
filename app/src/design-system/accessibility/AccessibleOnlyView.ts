import styled from '../styling';

/** What it holds is read out and not seen. A screen reader would skip a view of no height. */
export const AccessibleOnlyView = styled.View`
  width: 100%;
  height: 1px;
  overflow: hidden;
`;
