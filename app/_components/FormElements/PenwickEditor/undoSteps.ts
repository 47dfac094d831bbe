import type { Editor } from './createEditor';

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
    const data = { value: html.replaceAll('\uFEFF', '') };
    editor.e.fire('afterGetValueFromEditor', data);
    return data.value;
  };
  const updateStack = history.updateStack.bind(history);
  history.updateStack = (replace) => {
    // Jodit would also make steps of the invisible characters and lines that hold the caret.
    if (visible(history.startValue.html) !== visible(editor.getNativeEditorValue()))
      return updateStack(replace);
    history.startValue = editor.history.snapshot.make();
  };
  // Jodit would take what has changed by now for the state before the next change, without a step.
  editor.e.on('internalUpdate', () => history.updateStack(), { top: true });
  editor.e.on('beforeCommand', (command: string) => {
    // Jodit only learns of what was typed 100 ms later, and would undo the step before that.
    if (command === 'undo' || command === 'redo') history.updateStack();
  });
}
