import { createContext } from 'react';
import type { UnsentText } from '../ChatFooter/UnsentText';

/** The messages that are being edited. */
export const OpenEditsContext = createContext<Pick<UnsentText, 'edits' | 'returnEdit'>>({
  edits: new Map(),
  returnEdit() {},
});
