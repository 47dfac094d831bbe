/*
 * Ties one Jodit editor to the life of a React component. An effect creates it, fills it and then
 * watches its DOM; mutations lead to a debounced `report`, and later changes of `value` or
 * `resetModel` are written into it. `mounted` and `content` hold the same object: the ref is for
 * callbacks and is empty once the editor is gone, the state makes the component render again when
 * the editor exists.
 */
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { showCaret } from 'app/_helpers/scrollIntoView';
import { useDebouncedInput } from 'app/_helpers/unsavedWork/useDebouncedInput';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { createEditor } from './createEditor';
import { EditorContent, isBlank } from './EditorContent';
import type { PenwickEditorProps } from './PenwickEditorProps';
import { focusEditor } from './selection';
import { moveSelection } from './selectionPlace';

const CHANGE_DEBOUNCE_MS = 300;

/**
 * An empty `value` also gives way to the default: `''` with the default `<p>a</p>` starts with
 * `<p>a</p>`.
 */
const initialHTML = ({ value, defaultValue }: PenwickEditorProps) => value || defaultValue || '';

/** Creates the editor inside `host`, and connects it to the value and change props. */
export function useEditor(props: PenwickEditorProps) {
  const { value, resetModel } = props;
  // Lets the long-lived editor call the newest callbacks without being created again when the
  // props change.
  const latest = useLatest(props);
  const host = useRef<HTMLDivElement>(null);
  const [content, setContent] = useState<EditorContent>();
  const mounted = useRef<EditorContent>(undefined);
  const [isEmpty, setIsEmpty] = useState(false);
  /** The code view's text while it is open. */
  const [code, setCode] = useState<string>();
  const [isReadOnly, setIsReadOnly] = useState(false);
  const reportSoon = useDebouncedInput(() => mounted.current?.report(), CHANGE_DEBOUNCE_MS);

  // Not a layout effect: those are torn down whenever an enclosing Suspense boundary suspends.
  useEffect(() => {
    if (!host.current) return;
    const editor = createEditor(host.current);
    const area = editor.editor;
    const created: EditorContent = new EditorContent(editor, {
      onChange: (html) => latest.current.onChange?.(html),
      onImageRemove: (url) => latest.current.onImageRemove?.(url),
      // `created` is still unassigned while its constructor runs, so this may only be called
      // afterwards.
      onReplace: (html) => {
        setCode(created.isPage(html) ? html : undefined);
        setIsReadOnly(editor.o.readonly);
      },
      onRefuseCode: setCode,
    });
    const initial = initialHTML(latest.current);
    created.reset(initial);
    setIsEmpty(isBlank(area));
    const { autofocus, fullScreen, selection } = latest.current;
    if (selection) moveSelection(editor, selection);
    // Full screen takes the focus in any case, `autofocus` only when there is no initial text.
    if (fullScreen || (autofocus && !initial)) focusEditor(editor);
    if (selection) showCaret();

    // Unlike Jodit's change event, this also sees edits that bypass its commands.
    const observer = new MutationObserver(() => {
      setIsEmpty(isBlank(area));
      reportSoon();
    });
    // Observing starts after the initial text is in place, so filling the editor does not count as
    // an edit.
    observer.observe(area, {
      subtree: true,
      childList: true,
      characterData: true,
      attributes: true,
    });
    mounted.current = created;
    setContent(created);
    return () => {
      observer.disconnect();
      // The ref is cleared first, so a late debounced call finds nothing. The last report has to
      // come before `destruct`, while the editor still exists.
      mounted.current = undefined;
      created.report();
      editor.destruct();
    };
  }, [latest, reportSoon]);

  const lastValue = useRef(value);
  // The first run does nothing, as the ref starts with the same value. A `value` that turns
  // `undefined` leaves the text alone but is remembered.
  useLayoutEffect(() => {
    if (value !== lastValue.current && typeof value === 'string') mounted.current?.setValue(value);
    lastValue.current = value;
  }, [value]);

  useEffect(() => {
    if (resetModel) mounted.current?.reset('');
  }, [resetModel]);

  return {
    host,
    content,
    isEmpty,
    isReadOnly,
    code,
    setCode,
    editCode: (text: string) => {
      setCode(text);
      // `code` is still the text from before this edit, because `setCode` only takes effect with
      // the next render.
      mounted.current?.setCode(text, code);
      reportSoon();
    },
    focusText: () => mounted.current && focusEditor(mounted.current.editor),
    flush: () => mounted.current?.report() ?? initialHTML(latest.current),
    /** Takes over the full-screen editor's text, which has been debounced already. */
    replace: (html: string) => {
      // The dialog can outlive this editor.
      if (!mounted.current) return latest.current.onChange?.(html);
      // Reported at once, without the 300 ms wait that typing has.
      mounted.current.replace(html);
      mounted.current.report();
    },
  };
}
