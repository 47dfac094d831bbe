import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useMenu } from 'app/vantor/hooks/menu/query/useMenu';
import { startTransition, useCallback, useRef, useState } from 'react';
import { findLinks } from '../model/findItems';

const DEBOUNCE_MS = 500;
const nothing: string[] = [];

/** Search over all menu links, with the ref and handlers for its input. */
export function useFilter() {
  const { data: menu } = useMenu();
  const [filteredItems, setFilteredItems] = useState(nothing);
  const inputRef = useRef<HTMLInputElement>(null);

  const onChange = useDebounce((text: string) => {
    // A transition keeps typing responsive while a long list renders.
    startTransition(() => setFilteredItems(findLinks(menu?.menuItems ?? {}, text)));
  }, DEBOUNCE_MS);
  const onClear = useCallback(() => {
    onChange.cancel();
    setFilteredItems(nothing);
    if (inputRef.current) inputRef.current.value = '';
  }, [onChange]);
  const onFocus = useCallback(() => inputRef.current?.focus(), []);

  return { onChange, filteredItems, active: filteredItems.length > 0, inputRef, onFocus, onClear };
}
