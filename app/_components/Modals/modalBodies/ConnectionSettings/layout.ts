import { styled } from 'lib/styling';

/** The frame of a dialog that edits a connection. The dialog itself needs `noPadding`. */
export const ConnectionPanel = styled.div`
  box-sizing: border-box;
  width: 37.5rem;
  max-width: calc(100vw - 3rem);
  min-height: 25rem;
  padding: 1rem;
`;

/** The content of its settings tab. */
export const SettingsPanel = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  align-content: start;
  gap: 0.75rem;
  box-sizing: border-box;
  max-height: 65vh;
  /* Room for focus rings, which the scroll box would clip. */
  padding: 0.75rem 0.375rem;
  overflow: hidden auto;
`;
