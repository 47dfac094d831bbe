import { complainedFieldIn } from 'app/_helpers/focusFirstField';
import { useId } from 'react';

/** Props for what is said about the field above: screen readers get it as that field's description. */
export function useFieldMessage() {
  const id = useId();
  const ref = (message: HTMLElement | null) => {
    const places = [message?.parentElement, message?.closest('.input-wrapper')];
    const field = places.map((place) => place && complainedFieldIn(place)).find(Boolean);
    field?.setAttribute('aria-describedby', id);
    field?.setAttribute('aria-invalid', 'true');
    return () => {
      field?.removeAttribute('aria-describedby');
      field?.removeAttribute('aria-invalid');
    };
  };
  return { id, ref };
}
