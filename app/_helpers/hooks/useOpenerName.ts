import { useMemo } from 'react';
import { nameOf } from '../nameOf';

/** What the control that has opened something is called. */
export const useOpenerName = (isOpen: boolean) =>
  useMemo(() => (isOpen ? nameOf(document.activeElement) : undefined), [isOpen]);
