import { styled } from 'lib/styling';

/** The padding around a list and its controls, inside the scroll panel. */
export const ListContent = styled.div`
  padding: 0.5rem 0.5rem 0;
`;
