import styled from '#app/design-system/styling';

/**
 * Its content is read by screen readers but not visible. A screen reader would skip a view of zero
 * height.
 */
export const AccessibleOnlyView = styled.View`
  width: 100%;
  height: 1px;
  overflow: hidden;
`;
