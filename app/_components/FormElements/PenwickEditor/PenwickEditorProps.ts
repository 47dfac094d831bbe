import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import type { PenwickSettings } from 'app/vantor/hooks/settings/query/usePenwickSettings';
import type { Ref } from 'react';
import type { SelectionPlace } from './selectionPlace';

export interface EditorHandle {
  focus: () => void;
  /** Calls a pending `onChange` now, and returns the current HTML. */
  flush: () => string;
}

export interface PluginConfig {
  emojiEnabled?: boolean;
  imageEnabled?: boolean;
}

export interface PenwickEditorProps {
  ref?: Ref<EditorHandle>;
  /** Replaces the content when it changes, unless it only echoes an `onChange`. */
  value?: string | null;
  /** The initial content if `value` is empty. */
  defaultValue?: string;
  placeholder?: string;
  /** Debounced, and only called for a member's edits. An empty editor reports "". */
  onChange?: (html: string) => void;
  /** Enter calls `onEnterPress` instead of starting a paragraph, except on mobile devices. */
  disableEnter?: boolean;
  /** Every keydown while `disableEnter` is set. */
  onKeyPress?: (event: KeyboardEvent) => void;
  onEnterPress?: (event: KeyboardEvent, html: string) => void;
  /**
   * Images whose `src` is a new blob URL, for the caller to upload. Precedes their `onChange`. Without
   * it, the editor takes only images from the web.
   */
  onImageInsert?: (images: HTMLImageElement[]) => void;
  /** Called after `onChange`, once for each URL that is no longer in the content. */
  onImageRemove?: (url: string) => void;
  onMentionSelect?: (member: SearchEntity) => void;
  onHashtagSelect?: (hashtag: SearchEntity) => void;
  disableAutocomplete?: boolean;
  /** If false, the editor starts one line high. */
  hasDefaultMinHeight?: boolean;
  /** A fixed maximum height instead of half the window's. */
  hasMaxHeight?: boolean;
  /** Also replaces the full-screen button with an expand button. */
  toolbarBottom?: boolean;
  hideToolbar?: boolean;
  /** Only applies if the editor starts empty. */
  autofocus?: boolean;
  /** The editor has loaded, and can take the focus. */
  onReady?: (editor: EditorHandle) => void;
  pluginConfig?: PluginConfig;
  /** Pasted files open the room's attach-file dialog instead of entering the text. */
  enableRoomImagePasteFormatter?: boolean;
  roomId?: number;
  customSettings?: PenwickSettings | null;
  /** Turning it on empties the editor and its undo history. */
  resetModel?: boolean;
  /** This is the editor inside the full-screen dialog. */
  fullScreen?: boolean;
  /** Where its selection is at first. */
  selection?: SelectionPlace;
  /** It closes, with its selection there. */
  onLeave?: (selection?: SelectionPlace) => void;
}
