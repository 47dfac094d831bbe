import { styled } from 'lib/styling';
import { scrollHeight } from './scrollHeight';

/** The scrolling box in which profile and post dialogs show their content. */
export const StyledBorderLessContainer = styled.div`
  box-sizing: border-box;
  width: 25rem;
  max-width: calc(100vw - 2rem);
  max-height: ${scrollHeight('15rem')};
  padding: 0.5rem;
  border-radius: 0.375rem;
  overflow: hidden auto;
  background: ${({ theme }) => theme.color.neutral[100]};
`;
