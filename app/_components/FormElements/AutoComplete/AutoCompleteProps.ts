import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import type { FocusEventHandler, ReactNode, SyntheticEvent } from 'react';
import type { PastedSearch } from './usePastedSearch';
import type { Shared } from './useShared';

/** Props common to all pickers. */
export interface PickerProps {
  label?: ReactNode;
  /** Accessible name for a picker without a label. */
  'aria-label'?: string;
  width?: string;
  /** Undefined until a search has been answered. */
  options: SearchEntity[] | undefined;
  /** Ids that are never offered. */
  suppressionList?: readonly string[];
  /** A search is running. */
  loading?: boolean;
  /** Typed text becomes an entry of the type "unknown", by Enter or when the focus leaves. */
  allowCreateOption?: boolean;
  /** The picker is for people: typed text is half a name, unless it is an email address. */
  forPeople?: boolean;
  placeholder?: string;
  /**
   * Splits a pasted list and selects every item in it. With "asText", the pasted text goes into the
   * field as it is. By default nothing can be pasted.
   */
  allowPaste?: boolean | 'asText';
  maxPasteItemsAllowed?: number;
  /** Pasted text that stands for nobody may stay in the selection, and is marked there. */
  keepsUnmatched?: boolean;
  /** Called with the whole new selection. */
  onStateChange?: (entries: SearchEntity[]) => void;
  padded?: boolean;
  required?: boolean;
  /** The options are already search results, so they are not filtered locally. */
  async?: boolean;
  /** -1 for no limit. With 1, a new selection replaces the previous one. */
  limitSelectOption?: number;
  /** Shows no chips, for screens that list the chosen entries themselves. */
  hideSelected?: boolean;
  /** Chips can be reordered by dragging. */
  sortable?: boolean;
  /** Chips beyond this number collapse into "+ n more". */
  limitTags?: number;
  disabled?: boolean;
  /** Shows a "change" button in a disabled picker. */
  allowChangeOption?: boolean;
  changeOptionCallback?: () => void;
  /** Fetches the next page of options; undefined when there is none. */
  fetchMore?: () => Promise<unknown>;
  onFocus?: FocusEventHandler<HTMLInputElement>;
  /** Called when the list opens. Returns a function for when it has closed. */
  onOpen?: () => () => void;
  /** Called once the focus has left, or the dialog has closed that stands for the field. */
  onLeave?: () => void;
  /** Called with the typed text, debounced. */
  onInputChange?: (event: SyntheticEvent | null, text: string, reason: string) => void;
}

export interface MultipleAutoCompleteProps extends PickerProps {
  value: SearchEntity[];
  /** In a picker that looks pasted texts up. */
  pasted?: PastedSearch;
  /** The picker fills a dialog of its own, as on phones. */
  inMobileModal?: boolean;
  /** The typed text, if it outlives the picker. */
  typed?: Shared<string>;
}
