import { styled } from 'lib/styling';

/** The column of pickers, fields and the publish button in either tab. */
export const TabBody = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
  padding: 1rem 1rem 3rem;
`;
