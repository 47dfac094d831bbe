import { createContext } from 'react';

/**
 * The signed-in member's id. Message groups read it here, because a `useUser` in each of thousands
 * would be checked on every cache write.
 */
export const OwnIdContext = createContext<number | undefined>(undefined);
