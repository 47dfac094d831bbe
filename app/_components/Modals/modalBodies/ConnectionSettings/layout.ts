import { styled } from 'lib/styling';
import { Actions } from '../actions';

/** The frame of a dialog that edits a connection. The dialog itself needs `noPadding`. */
export const ConnectionPanel = styled.div`
  box-sizing: border-box;
  width: 37.5rem;
  max-width: calc(100vw - 3rem);
  min-height: 25rem;
  padding: 1rem;
`;

/** The content of its settings tab. A new connection has a heading and a list of kinds above it. */
export const SettingsPanel = styled.div<{ isNew: boolean }>`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  align-content: start;
  gap: 0.75rem;
  box-sizing: border-box;
  max-height: ${({ isNew }) => (isNew ? 'max(15rem, 100dvh - 24rem)' : '65vh')};
  /* Room for focus rings, which the scroll box would clip. */
  padding: 0.75rem 0.375rem;
  overflow: hidden auto;
`;

/** The buttons below it, which stay in view. */
export const SettingsActions = styled(Actions)`
  margin: 0.5rem 0.375rem 0;
`;
