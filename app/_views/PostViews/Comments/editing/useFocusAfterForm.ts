import { isFocusLost } from 'app/_helpers/isFocusLost';
import { useEffect, useRef } from 'react';

/** A ref for the control that takes the focus if a form had it when it closed. */
export function useFocusAfterForm<Control extends HTMLElement>(isFormOpen: boolean) {
  const control = useRef<Control>(null);
  const wasOpen = useRef(isFormOpen);
  useEffect(() => {
    const hasClosed = wasOpen.current && !isFormOpen;
    if (hasClosed && isFocusLost()) control.current?.focus({ preventScroll: true });
    wasOpen.current = isFormOpen;
  }, [isFormOpen]);
  return control;
}
