import { createContext, useContext } from 'react';

export const DialogTitleId = createContext<string | undefined>(undefined);

/** The id for a body's own heading, so that it labels a dialog that has no `title`. */
export const useDialogTitleId = () => useContext(DialogTitleId);
