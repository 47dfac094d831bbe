import { createContext } from 'react';

/**
 * The HTML of each message that is being edited, by message id. It is kept with the chat's unsent
 * text, since an edit outlives its message: an older page or a neighbour's edit can move that to
 * another group, which remounts it.
 */
export const OpenEditsContext = createContext(new Map<number, string>());
