import styled, { ownProps } from '#app/design-system/styling';
import { Box } from './Box';

type Props = {
  centeredAlign?: boolean;
  centeredContent?: boolean;
  wrapped?: boolean;
  shrinked?: boolean;
};

export const Row = styled(Box).withConfig(
  ownProps('centeredAlign', 'centeredContent', 'wrapped', 'shrinked'),
)<Props>`
  flex-direction: row;
  ${({ centeredAlign }) => centeredAlign && 'align-items: center;'}
  ${({ centeredContent }) => centeredContent && 'justify-content: center;'}
  ${({ wrapped }) => wrapped && 'flex-wrap: wrap;'}
  ${({ shrinked }) => shrinked && 'flex-shrink: 1;'}
`;
