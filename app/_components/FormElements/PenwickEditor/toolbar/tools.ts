/*
 * Describes the toolbar's buttons as data: a map from a button's name to its label, icon and
 * behaviour. A tool acts either at once, through `run`, or through `Popup`, a component that asks
 * for details first; the code view entry has neither. Formatting tools are built by `command`,
 * which runs a Jodit command inside `edit`, while undo and redo go straight to the history.
 * `useMatchingTools` walks the map in its order and joins the names with commas before splitting
 * them again, so a name must not contain a comma.
 */
import { faFaceSmile, faImage } from '@fortawesome/free-regular-svg-icons';
import {
  faAlignCenter,
  faAlignJustify,
  faAlignLeft,
  faAlignRight,
  faBold,
  faCode,
  faDroplet,
  faEraser,
  faHighlighter,
  faIndent,
  faItalic,
  faLink,
  faListOl,
  faListUl,
  faMinus,
  faOutdent,
  faRotateLeft,
  faRotateRight,
  faStrikethrough,
  faSubscript,
  faSuperscript,
  faTableCells,
  faTextHeight,
  faUnderline,
} from '@fortawesome/free-solid-svg-icons';
import type { PhraseId } from 'app/_translate';
import type { IconDefinition } from 'lib/components/Glyph';
import type { ComponentType } from 'react';
import type { Editor } from '../createEditor';
import { BackgroundColorPicker, TextColorPicker } from '../popups/ColorPicker';
import type { PopupProps } from '../popups/EditorPopup';
import { EmojiDropdown } from '../popups/EmojiDropdown';
import { FontSizeList } from '../popups/FontSizeList';
import { ImagePopup } from '../popups/ImagePopup';
import { LinkForm } from '../popups/LinkForm';
import { TablePopup } from '../popups/TablePopup';
import { edit, endSelectionInParagraph, focusEditor, putCaretInto } from '../selection';

/**
 * `run` and `Popup` are both optional, so code that handles a tool has to allow for either being
 * absent, as with `CODE_VIEW`.
 */
export interface Tool {
  label: PhraseId;
  /**
   * A string is a text in place of an icon, such as `{ }` for the code block button.
   */
  icon: IconDefinition | string;
  run?: (editor: Editor) => void;
  Popup?: ComponentType<PopupProps>;
  /** The button shows as pressed while the caret is inside an element that matches this selector. */
  activeIn?: string;
  /**
   * Left out by tools that set no condition of their own; undo and redo use it to ask the history.
   */
  isEnabled?: (editor: Editor) => boolean;
}

/**
 * Without `activeIn`, as for indent or the horizontal line, the tool has no selector to match and
 * so no pressed state.
 */
const command = (label: PhraseId, icon: IconDefinition, name: string, activeIn?: string): Tool => ({
  label,
  icon,
  activeIn,
  run: (editor) =>
    edit(editor, () => {
      // This comes first because the command works on the selection as it finds it.
      endSelectionInParagraph(editor);
      editor.execCommand(name);
    }),
});

/**
 * Returns the `run` function for one direction. The command's `beforeCommand` event lets
 * `keepUndoSteps` record pending typing first, so undo takes back the newest text and not the step
 * before it.
 */
const history = (name: 'undo' | 'redo') => (editor: Editor) => {
  focusEditor(editor);
  editor.execCommand(name);
};

/**
 * Matches part of the `style` attribute as text: `aligned('left')` gives `[style*="text-align:
 * left"]`. The single space after the colon matters, since `text-align:left` would not match.
 */
const aligned = (side: string) => `[style*="text-align: ${side}"]`;

/**
 * Inserts a `pre` with a `code` inside, the nesting that `watchBlocks` looks for as `pre > code`.
 */
const insertCode = (editor: Editor) =>
  edit(editor, () => {
    const block = document.createElement('pre');
    const code = block.appendChild(document.createElement('code'));
    code.append(' ');
    // With `false`, Jodit does not move the caret behind the new block; the next call puts it
    // inside the code.
    editor.s.insertNode(block, false);
    putCaretInto(code);
  });

/** Switches to the code view, which the toolbar handles itself. */
export const CODE_VIEW: Tool = { label: 'editor_code_view', icon: faCode };

/** By the button names that toolbar layouts use. */
export const tools = new Map<string, Tool>(
  Object.entries({
    bold: command('editor_bold', faBold, 'bold', 'strong, b'),
    italic: command('editor_italic', faItalic, 'italic', 'em, i'),
    underline: command('editor_underline', faUnderline, 'underline', 'u'),
    strikeThrough: command('editor_strike_through', faStrikethrough, 'strikethrough', 's, strike'),
    subscript: command('editor_subscript', faSubscript, 'subscript', 'sub'),
    superscript: command('editor_superscript', faSuperscript, 'superscript', 'sup'),
    clearFormatting: command('editor_clear_formatting', faEraser, 'removeFormat'),
    formatOL: command('editor_numbered_list', faListOl, 'insertOrderedList', 'ol'),
    formatUL: command('editor_bulleted_list', faListUl, 'insertUnorderedList', 'ul'),
    alignLeft: command('editor_align_left', faAlignLeft, 'justifyLeft', aligned('left')),
    alignCenter: command('editor_align_center', faAlignCenter, 'justifyCenter', aligned('center')),
    alignRight: command('editor_align_right', faAlignRight, 'justifyRight', aligned('right')),
    alignJustify: command(
      'editor_align_justify',
      faAlignJustify,
      'justifyFull',
      aligned('justify'),
    ),
    indent: command('editor_indent', faIndent, 'indent'),
    outdent: command('editor_outdent', faOutdent, 'outdent'),
    insertHR: command('editor_horizontal_line', faMinus, 'insertHorizontalRule'),
    undo: {
      label: 'editor_undo',
      icon: faRotateLeft,
      run: history('undo'),
      // Asked anew at each call, because the answer changes with every step that is made or
      // undone.
      isEnabled: (editor) => editor.history.canUndo(),
    },
    redo: {
      label: 'editor_redo',
      icon: faRotateRight,
      run: history('redo'),
      isEnabled: (editor) => editor.history.canRedo(),
    },
    insertCodeButton: { label: 'editor_insert_code', icon: '{ }', run: insertCode },
    html: CODE_VIEW,
    fontSize: { label: 'editor_font_size', icon: faTextHeight, Popup: FontSizeList },
    textColor: { label: 'editor_text_color', icon: faDroplet, Popup: TextColorPicker },
    backgroundColor: {
      label: 'editor_background_color',
      icon: faHighlighter,
      Popup: BackgroundColorPicker,
    },
    insertLink: { label: 'editor_link', icon: faLink, Popup: LinkForm },
    insertImage: { label: 'editor_image', icon: faImage, Popup: ImagePopup },
    insertTable: { label: 'editor_table', icon: faTableCells, Popup: TablePopup },
    emojiButton: { label: 'editor_emoji', icon: faFaceSmile, Popup: EmojiDropdown },
  } satisfies Record<string, Tool>),
);
