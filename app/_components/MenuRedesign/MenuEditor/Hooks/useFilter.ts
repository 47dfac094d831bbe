import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { useMemo, useRef, useState } from 'react';
import { findItems } from '../model/displayMenu';

const DEBOUNCE_MS = 500;

/** Search over a menu's items of every kind, with the ref and handlers for its input. */
export function useFilter(menu: MyMenu) {
  const [text, setText] = useState('');
  const inputRef = useRef<HTMLInputElement>(null);
  const onChange = useDebounce((typed: string) => setText(typed), DEBOUNCE_MS);
  return {
    onChange,
    filteredItems: useMemo(() => findItems(menu, text), [menu, text]),
    active: text !== '',
    inputRef,
    onFocus: () => inputRef.current?.focus(),
    onClear: () => {
      onChange.cancel();
      setText('');
      if (inputRef.current) inputRef.current.value = '';
    },
  };
}
