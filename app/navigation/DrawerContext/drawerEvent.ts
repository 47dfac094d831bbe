import type { SyntheticEvent } from 'react';

/** What opens or closes a drawer; code that acts by itself has no event to show. */
export type DrawerEvent = SyntheticEvent | Event;
export type DrawerEventHandler = (event?: DrawerEvent) => void;

const PASSING_KEYS = ['Tab', 'Shift'];

/** Keys that only lead past a control don't press it. */
export const isPassingBy = (event?: DrawerEvent) =>
  event?.type === 'keydown' && 'key' in event && PASSING_KEYS.includes(String(event.key));
