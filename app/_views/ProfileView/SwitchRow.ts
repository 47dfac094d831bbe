import { styled } from 'lib/styling';

/** An icon, then a labelled switch that takes the remaining width. */
export const SwitchRow = styled.div`
  display: grid;
  grid-template-columns: auto minmax(0, 1fr);
  align-items: center;
  gap: 0.5rem;
  margin-bottom: 0.5rem;
  overflow-wrap: anywhere;
`;
