import { styled } from 'lib/styling';
import { white } from 'lib/theme/themed';

/** The card with a tab's controls. The space below it is for the floating preview bar. */
export const Panel = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 1rem;
  box-sizing: border-box;
  margin: 0.5rem auto 6.5rem;
  padding: 1rem;
  width: calc(100% - 1rem);
  max-width: 48rem;
  border-radius: 0.375rem;
  background: ${white};
`;
