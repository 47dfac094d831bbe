import type { SyntheticEvent } from 'react';

/** The event that opens or closes a drawer. Programmatic callers pass none. */
export type DrawerEvent = SyntheticEvent | Event;
export type DrawerEventHandler = (event?: DrawerEvent) => void;

const FOCUS_KEYS = ['Tab', 'Shift'];

/** Tab and Shift only move focus, so they must not toggle a drawer. */
export const isFocusKeyEvent = (event?: DrawerEvent) =>
  event?.type === 'keydown' && 'key' in event && FOCUS_KEYS.includes(String(event.key));
