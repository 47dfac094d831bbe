import { styled } from 'lib/styling';

/** A row above or below a list, with its children pushed to both ends. */
export const SpreadRow = styled.div`
  display: flex;
  align-items: center;
  justify-content: space-between;
  gap: 0.5rem;
  margin-bottom: 0.5rem;
`;
