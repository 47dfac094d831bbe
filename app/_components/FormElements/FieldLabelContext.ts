import { createContext, useContext } from 'react';

/** Id of the label that the wrapper has drawn above a control. */
export const FieldLabelContext = createContext<string | undefined>(undefined);

/** For a control's `aria-labelledby`: without it the label above would name nothing. */
export const useFieldLabel = () => useContext(FieldLabelContext);
