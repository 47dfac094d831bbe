import { createContext, useContext } from 'react';

export const DialogTitleId = createContext<string | undefined>(undefined);

/** The id to put on a body's own heading, so that it names a dialog that has no title row text. */
export const useDialogTitleId = () => useContext(DialogTitleId);
