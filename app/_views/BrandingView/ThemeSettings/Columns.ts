import { styled } from 'lib/styling';

/** Colour fields beside each other, as far as they fit. */
export const Columns = styled.div`
  display: grid;
  grid-template-columns: repeat(auto-fill, minmax(13rem, 1fr));
  gap: 0.75rem;
`;
