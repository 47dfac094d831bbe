import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import type { FocusEventHandler, ReactNode, SyntheticEvent } from 'react';

/** What a screen may ask of every picker. */
export interface PickerProps {
  label?: ReactNode;
  /** Names a picker that has no label. */
  'aria-label'?: string;
  width?: string;
  options: SearchEntity[];
  /** Ids that are never offered. */
  suppressionList?: readonly string[];
  /** A search is running. */
  loading?: boolean;
  /** Typed text may become an entry of the type "unknown". */
  allowCreateOption?: boolean;
  placeholder?: string;
  /** A pasted list is taken apart, and all that it names is chosen. */
  allowPaste?: boolean;
  maxPasteItemsAllowed?: number;
  /** Told every new value, whole. */
  onStateChange?: (entries: SearchEntity[]) => void;
  padded?: boolean;
  required?: boolean;
  /** The options have been searched already. */
  async?: boolean;
  /** -1 for any number. With 1, the next choice takes the place of the last one. */
  limitSelectOption?: number;
  /** Shows no chips, for screens that list the chosen entries themselves. */
  hideSelected?: boolean;
  /** Chips can be dragged into another order. */
  sortable?: boolean;
  /** Chips beyond this number are only counted. */
  limitTags?: number;
  disabled?: boolean;
  /** Puts a button for a change into a disabled picker. */
  allowChangeOption?: boolean;
  changeOptionCallback?: () => void;
  /** Asks for the next page of options; absent when there is none. */
  fetchMore?: () => Promise<unknown>;
  onFocus?: FocusEventHandler<HTMLInputElement>;
  /** Follows the typed text, once typing rests. */
  onInputChange?: (event: SyntheticEvent | null, text: string, reason: string) => void;
}

export interface MultipleAutoCompleteProps extends PickerProps {
  value: SearchEntity[];
  /** The picker fills a dialog of its own, as on phones. */
  inMobileModal?: boolean;
}
