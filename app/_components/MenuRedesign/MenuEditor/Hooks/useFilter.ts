import { findItems } from 'app/_components/MenuRedesign/Menu/model/findItems';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { useMemo, useRef, useState } from 'react';

const DEBOUNCE_MS = 500;

/** Search over a menu's items of every kind, with the ref and handlers for its input. */
export function useFilter({ menuItems }: MyMenu) {
  const [text, setText] = useState('');
  const inputRef = useRef<HTMLInputElement>(null);
  const onChange = useDebounce((typed: string) => setText(typed), DEBOUNCE_MS);
  return {
    onChange,
    filteredItems: useMemo(() => findItems(menuItems, text), [menuItems, text]),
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
