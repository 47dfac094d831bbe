/*
 * Lays its children out in a column with an even gap between them.
 */
import { styled } from 'lib/styling';

export const Stack = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
`;
