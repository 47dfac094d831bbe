import { showCaret } from 'app/_helpers/scrollIntoView';
import { textsIn } from './blocks';
import type { Editor } from './createEditor';
import { rangeOf } from './selection';

/** What Jodit's types hide of its history. */
interface Steps {
  /** Makes a step of what has changed since `startValue`. */
  updateStack: (replace?: boolean) => void;
  startValue: ReturnType<Editor['history']['snapshot']['make']>;
}

/** Lets Undo and Redo go through what a writer has seen, step by step. */
export function keepUndoSteps(editor: Editor) {
  const history = editor.history as unknown as Steps;
  const visible = (html: string) => {
    const data = { value: html.replaceAll('\uFEFF', '').replaceAll('&nbsp;', ' ') };
    editor.e.fire('afterGetValueFromEditor', data);
    return data.value;
  };
  const area: HTMLElement = editor.editor;
  const updateStack = history.updateStack.bind(history);
  history.updateStack = (replace) => {
    // Jodit would count what has been emptied as it remembers the caret's place, and not find that again.
    const caret = document.getSelection()?.anchorNode;
    for (const text of textsIn(area)) if (!text.data && text !== caret) text.remove();
    // Jodit would also make steps of invisible characters, kinds of spaces, and lines that hold the caret.
    if (visible(history.startValue.html) !== visible(editor.getNativeEditorValue()))
      return updateStack(replace);
    history.startValue = editor.history.snapshot.make();
  };
  // Jodit would take what has changed by now for the state before the next change, without a step.
  editor.e.on('internalUpdate', () => history.updateStack(), { top: true });
  // It would join all changes of a second, wherever they are.
  const endStep = () => {
    if (editor.getNativeEditorValue() !== history.startValue.html) history.updateStack();
  };
  area.addEventListener('mousedown', endStep);
  area.addEventListener('compositionstart', endStep);
  area.addEventListener('keydown', ({ key }) => {
    if (/^(?:Arrow|Home|End|Page)/.test(key)) endStep();
  });
  const isReplacement = (event: InputEvent) => !event.isComposing && !rangeOf(editor)?.collapsed;
  area.addEventListener('beforeinput', (event) => isReplacement(event) && endStep(), true);
  // The browser's own steps, which its menu offers, only know of what it has typed itself.
  area.addEventListener('beforeinput', (event) => {
    const command = { historyUndo: 'undo', historyRedo: 'redo' }[event.inputType];
    if (!command) return;
    event.preventDefault();
    editor.execCommand(command);
  });
  const isStep = (command: string) => command === 'undo' || command === 'redo';
  editor.e.on('beforeCommand', (command: string) => {
    // Jodit only learns of what was typed 100 ms later, and would undo the step before that.
    if (isStep(command)) history.updateStack();
  });
  editor.e.on('afterCommand', (command: string) => {
    if (isStep(command)) return showCaret();
    // Jodit remembers the selection of each step as if there were no split texts.
    rangeOf(editor)?.commonAncestorContainer.normalize();
  });
}
