import { createContext } from 'react';

/** Closes the dialog that shows the post; null for a post in a pane. */
export const PostDialogContext = createContext<(() => void) | null>(null);
