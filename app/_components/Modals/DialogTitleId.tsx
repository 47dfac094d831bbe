import { createContext, type ReactNode, useContext } from 'react';

export const DialogTitleId = createContext<string | undefined>(undefined);

/**
 * The id for a body's own heading or question: it names a dialog that has no `title`, and describes
 * one that has. It also names the pane beside a list, after what is open there.
 */
export const useDialogTitleId = () => useContext(DialogTitleId);

/** Names a dialog that shows no title, for screen readers. */
export const DialogName = ({ children }: { children: ReactNode }) => (
  <span hidden id={useDialogTitleId()}>
    {children}
  </span>
);
