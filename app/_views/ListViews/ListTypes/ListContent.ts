import { styled } from 'lib/styling';

/** The room around a list and its controls, inside the panel that scrolls them. */
export const ListContent = styled.div`
  padding: 0.5rem 0.5rem 0;
`;
