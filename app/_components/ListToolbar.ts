import { styled } from 'lib/styling';

/** The row above a list: the search field, then the button that adds an entry. */
export const ListToolbar = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr) auto;
  align-items: center;
  gap: 0.5rem;
  margin: 0.5rem 0 1rem;
`;
