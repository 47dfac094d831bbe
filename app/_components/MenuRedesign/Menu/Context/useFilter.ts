import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useMenu } from 'app/vantor/hooks/menu';
import { startTransition, useCallback, useRef, useState } from 'react';
import { findLinks } from '../model/findLinks';

const TYPING_PAUSE = 500;
const nothing: string[] = [];

/** The search among all links of the menu, and the field that it is typed into. */
export function useFilter() {
  const { data: menu } = useMenu();
  const [filteredItems, setFilteredItems] = useState(nothing);
  const inputRef = useRef<HTMLInputElement>(null);

  const onChange = useDebounce((text: string) => {
    // The member may type on while a long list is drawn.
    startTransition(() => setFilteredItems(findLinks(menu?.menuItems ?? {}, text)));
  }, TYPING_PAUSE);
  const onClear = useCallback(() => {
    onChange.cancel();
    setFilteredItems(nothing);
    if (inputRef.current) inputRef.current.value = '';
  }, [onChange]);
  const onFocus = useCallback(() => inputRef.current?.focus(), []);

  return { onChange, filteredItems, active: filteredItems.length > 0, inputRef, onFocus, onClear };
}
