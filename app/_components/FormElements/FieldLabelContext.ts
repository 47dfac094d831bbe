import { createContext, useContext } from 'react';

/** Id of the label that the wrapper renders above a control. */
export const FieldLabelContext = createContext<string | undefined>(undefined);

/** The id to use as a control's `aria-labelledby`. */
export const useFieldLabel = () => useContext(FieldLabelContext);
