import { Jodit } from 'jodit/esm/jodit.js';
import 'jodit/esm/plugins/bold/bold.js';
import 'jodit/esm/plugins/clean-html/clean-html.js';
import 'jodit/esm/plugins/dtd/dtd.js';
import 'jodit/esm/plugins/hotkeys/hotkeys.js';
import 'jodit/esm/plugins/hr/hr.js';
import 'jodit/esm/plugins/indent/indent.js';
import 'jodit/esm/plugins/justify/justify.js';
import 'jodit/esm/plugins/ordered-list/ordered-list.js';
import 'jodit/esm/plugins/redo-undo/redo-undo.js';
import { takeBackSelection, takeOverEdits } from './edits';
import { limitSteps } from './elementLimit';
import { correctFormats } from './formats';
import { indentItems } from './lists';
import { copySelection } from './paste/copySelection';
import { trackSelection } from './selection';
import { writeBesideBlocks } from './spareLines';
import { tabInTables } from './tableKeys';
import { keepUndoSteps } from './undoSteps';

/** The Jodit instance. Its `editor` property is the contenteditable element. */
export type Editor = Jodit;

export const EMPTY_PARAGRAPH = '<p><br></p>';

/** Jodit only does the editing: toolbar, popups, code view and paste handling are ours. */
const getPenwickConfig = () => ({
  toolbar: false,
  statusbar: false,
  showTooltip: false,
  editorClassName: 'fr-view',
  tabIndex: 0,
  indentMargin: 20,
  triggerChangeEvent: false,
  // Each of these would rewrite stored HTML that the member has not touched.
  cleanHTML: {
    removeEmptyElements: false,
    fillEmptyParagraph: false,
    replaceOldTags: false as const,
    replaceNBSP: false,
    safeLinksTarget: false,
    sandboxIframesInContent: false,
    singleQuotesInFontFamily: false,
    denyTags: 'script,object,embed',
  },
});

/** Creates an empty editor inside `host`. */
export function createEditor(host: HTMLElement): Editor {
  // Jodit keeps a copy of the text in it. Any other element would parse that at nearly every key.
  const source = host.appendChild(document.createElement('textarea'));
  const editor = Jodit.make(source, getPenwickConfig());
  const area = editor.editor;
  area.role = 'textbox';
  area.ariaMultiLine = 'true';
  area.spellcheck = true;

  takeBackSelection(editor);
  keepUndoSteps(editor);
  correctFormats(editor);
  editor.e.on('copy cut', (event: ClipboardEvent) => copySelection(editor, event));
  takeOverEdits(editor);
  indentItems(editor);
  tabInTables(editor);
  writeBesideBlocks(editor);
  limitSteps(editor);
  // Jodit would cancel every file drop, and so hide it from an enclosing dropzone.
  editor.e.off(area, 'drop');

  const stopTracking = trackSelection(editor);
  editor.e.on('beforeDestruct', () => {
    stopTracking();
    source.remove();
  });
  return editor;
}
