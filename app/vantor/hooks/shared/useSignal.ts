import { useReducer } from 'react';

/**
 * Counts calls of `raise`, so that every event changes the signal. It is 0 before the first event;
 * add signals to combine them.
 */
export const useSignal = () => useReducer((count: number) => count + 1, 0);
