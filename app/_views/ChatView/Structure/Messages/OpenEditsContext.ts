import { createContext } from 'react';

/**
 * The HTML of each message that is being edited, by message id. It is kept above the groups because
 * an older page or a neighbour's edit can move a message to another group, which remounts it.
 */
export const OpenEditsContext = createContext(new Map<number, string>());
