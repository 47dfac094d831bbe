import { createContext } from 'react';
import type { OpenEdit, UnsentText } from '../ChatFooter/UnsentText';

interface OpenEdits extends Pick<UnsentText, 'setEdit' | 'returnEdit'> {
  edits: Map<number, OpenEdit>;
}

/** The messages that are being edited. */
export const OpenEditsContext = createContext<OpenEdits>({
  edits: new Map(),
  setEdit() {},
  returnEdit() {},
});
