/*
 * Holds a design and its undo history in a closure and tells listeners about changes. Every change
 * goes through `set`, which replaces the state object instead of altering it, so `getState`
 * returns the same object until something changes. Saving, exporting, undoing and restructuring
 * first flush the pending inputs, so that they work on what was typed last.
 */
import { PendingInputs } from 'app/_helpers/unsavedWork/pendingInputs';
import type { Design, DisplayMode } from './design';
import { withIds } from './designEdits';
import { exportDesign } from './exportDesign';
import { fillMergeTags, type MergeTags } from './placeholders';

/** Uploads the first file. Progress 100 comes with the URL; a failure rejects. */
export type ImageCallback = (
  files: File[],
  done: (status: { progress: number; url?: string }) => void,
) => Promise<unknown>;

/** What screens may do with an editor. */
export interface EmailEditor {
  loadDesign: (design: Design) => void;
  saveDesign: (callback: (design: Design) => void) => void;
  exportHtml: (
    callback: (exported: { html: string; design: Design }) => void,
    options?: { mergeTags?: MergeTags },
  ) => void;
  registerCallback: (name: 'image', callback: ImageCallback) => void;
}

interface EditorState {
  design: Design;
  past: Design[];
  future: Design[];
  uploadImage?: ImageCallback;
}

/** The editor without its UI: a design with its undo history. */
export function createDesignEditor(displayMode: DisplayMode) {
  let state: EditorState = { design: withIds({}), past: [], future: [] };
  // Each `set` overwrites this, so an undo, a load or a structural edit between two changes of one
  // field makes them separate steps.
  let lastField: string | undefined;
  const listeners = new Set<() => void>();
  /** Debounced inputs, flushed before the design is read or restructured. */
  const pendingInputs = new PendingInputs();

  function set(changes: Partial<EditorState>, field?: string) {
    state = { ...state, ...changes };
    lastField = field;
    for (const listener of listeners) listener();
  }
  // The state is read after the flush, because flushed inputs may have replaced it.
  function settled() {
    pendingInputs.flush();
    return state;
  }

  const api: EmailEditor = {
    // Clears the history, so undo can't go back to the design before; the upload callback stays,
    // since `set` merges.
    loadDesign: (design) => set({ design: withIds(design), past: [], future: [] }),
    saveDesign: (callback) => callback(settled().design),
    exportHtml(callback, { mergeTags = {} } = {}) {
      const { design } = settled();
      callback({ html: fillMergeTags(exportDesign(design, displayMode), mergeTags), design });
    },
    registerCallback: (_name, uploadImage) => set({ uploadImage }),
  };

  return {
    api,
    pendingInputs,
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Consecutive changes of one `field` are a single undo step. */
    edit(change: (design: Design) => Design, field?: string) {
      // A field edit takes the state as it is; an edit without a field flushes first.
      const { design: before, past } = field ? state : settled();
      const after = change(before);
      const isSameStep = field !== undefined && field === lastField;
      // An edit that returns the same object, as `move` does at the edge, leaves no undo step and
      // keeps the redo list.
      if (after !== before) {
        set({ design: after, past: isSameStep ? past : [...past, before], future: [] }, field);
      }
      return { before, after };
    },
    undo() {
      // With the past [A, B] and the design C, this gives the past [A], the design B and the
      // future [C]; redo reverses it.
      const { design, past, future } = settled();
      const last = past.at(-1);
      if (last) set({ design: last, past: past.slice(0, -1), future: [design, ...future] });
    },
    redo() {
      const { design, past, future } = settled();
      const [next, ...rest] = future;
      if (next) set({ design: next, past: [...past, design], future: rest });
    },
  };
}
