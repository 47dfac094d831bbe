import { textToHTML } from 'app/_helpers/textToHTML';
import { PendingInputsContext } from 'app/_helpers/unsavedWork/pendingInputs';
import { PlaceContext } from 'app/_helpers/unsavedWork/places';
import { MissingScript, type MissingScriptProps } from 'lib/components/MissingScript';
import { styled } from 'lib/styling';
import {
  type ComponentProps,
  type Ref,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
} from 'react';
import type { EditorHandle } from './PenwickEditorProps';

export interface StandInHandle {
  /** Call it when the editor has loaded. What was typed until then, and the focus, go on there. */
  moveTo: (editor: EditorHandle | null) => void;
}

interface StandInProps extends Omit<ComponentProps<'textarea'>, 'onChange' | 'ref'> {
  ref: Ref<StandInHandle>;
  /** The text that the editor will start with. */
  html: string;
  onChange: (html: string) => void;
  takesFocus?: boolean;
  /** Leaves what was typed out of the form until the editor has it, or the form closes. */
  waitsOnBlur?: boolean;
  /** The editor can't be had, so this stands below the message that says so. */
  isAlone: boolean;
}

/** Inserted the way typing would: escaped, with its spaces and lines, and undoable. */
function insert(text: string, caret: number) {
  if (text) document.execCommand('insertText', false, text);
  const selection = document.getSelection();
  for (const _letter of text.slice(caret)) selection?.modify('move', 'backward', 'character');
}

/** A plain text area that takes the keys until the editor has loaded, over where that will be. */
export function StandIn({
  ref,
  html,
  onChange,
  takesFocus,
  waitsOnBlur = false,
  isAlone,
  ...textarea
}: StandInProps) {
  const form = use(PendingInputsContext);
  const place = use(PlaceContext);
  const field = useRef<HTMLTextAreaElement>(null);
  /** The text before and after the last report, which the next one replaces. */
  const reported = useRef<{ before: string; after: string }>(undefined);
  const report = useEffectEvent((area: HTMLTextAreaElement) => {
    const before = reported.current?.after === html ? reported.current.before : html;
    const after = area.value.trim() ? `${before}<p>${textToHTML(area.value)}</p>` : before;
    if (after === html) return;
    reported.current = { before, after };
    onChange(after);
  });
  const reportOnBlur = useEffectEvent((area: HTMLTextAreaElement) => {
    if (!waitsOnBlur) report(area);
  });
  const focusFirst = useEffectEvent((area: HTMLTextAreaElement) => takesFocus && area.focus());
  // In an effect, because a menu that opened the form first hands the focus to its own button.
  useEffect(() => {
    const area = field.current;
    if (!area) return;
    focusFirst(area);
    area.addEventListener('blur', () => reportOnBlur(area));
    // Who reloads the page hasn't left the field before.
    const input = { isPending: () => area.value !== '', flush: () => report(area) };
    const all = new Set([form, place.inputs]);
    for (const inputs of all) inputs?.debounced.add(input);
    // Like the editor, it reports its text when the form closes.
    return () => {
      for (const inputs of all) inputs?.debounced.delete(input);
      report(area);
    };
  }, [form, place]);

  const moveTo = useEffectEvent((editor: EditorHandle | null) => {
    const area = field.current;
    if (!area) return;
    const { value, selectionStart } = area;
    const hasFocus = document.activeElement === area;
    const isInserted = hasFocus && reported.current?.after !== html;
    if (!isInserted) report(area);
    reported.current = undefined;
    area.value = '';
    if (hasFocus) {
      editor?.focus();
      if (isInserted) insert(value, selectionStart);
      editor?.flush();
    }
    // It is removed a moment later, and until then there would be two fields with one name.
    area.hidden = true;
  });
  useImperativeHandle(ref, () => ({ moveTo: (editor) => moveTo(editor) }), []);
  return <Field ref={field} isAlone={isAlone} {...textarea} />;
}

interface MissingEditorProps extends MissingScriptProps {
  /** Tells whether the stand-in is alone. */
  onMissing: (isMissing: boolean) => void;
}

export function MissingEditor({ onMissing, ...state }: MissingEditorProps) {
  useEffect(() => {
    onMissing(true);
    return () => onMissing(false);
  }, [onMissing]);
  return <MissingScript {...state} />;
}

const Field = styled('textarea', { shouldForwardProp: (name) => name !== 'isAlone' })<{
  isAlone: boolean;
}>`
  box-sizing: border-box;
  background: none;
  color: inherit;
  font: inherit;
  resize: none;
  ${({ isAlone, theme }) =>
    isAlone
      ? `width: 100%; padding: 0.5rem; border: 2px solid ${theme.color.neutral[200]};`
      : 'position: absolute; border: none;'}
`;
