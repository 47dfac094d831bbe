import { styled } from 'lib/styling';

/** The centred column that holds a settings tab's controls. */
export const SettingsColumn = styled.div`
  width: 25rem;
  max-width: calc(100% - 1rem);
  margin: 0 auto;
  padding: 0.5rem 0 1rem;
`;
