import { Container } from 'app/_components/FormElements/Container';
import { styled } from 'lib/styling';

/** A labelled group of controls, evenly spaced. */
export const Section = styled(Container)`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.5rem;
`;
