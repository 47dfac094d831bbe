import { TabCard } from 'app/_views/tabLayout';
import { styled } from 'lib/styling';

/** The card with a tab's controls. The space below it is for the floating preview bar. */
export const Panel = styled(TabCard)`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 1rem;
  margin-bottom: 6.5rem;
  padding: 1rem;
  max-width: 49rem;
`;
