import { lazy } from 'app/_helpers/lazy';
import { textToHTML } from 'app/_helpers/textToHTML';
import { PlaceContext } from 'app/_helpers/unsavedWork/places';
import { useTranslate } from 'app/_translate';
import { MissingScript, type MissingScriptProps } from 'lib/components/MissingScript';
import { Skeleton } from 'lib/components/Skeleton';
import { styled } from 'lib/styling';
import { Suspense, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CommentFormProps } from './CommentForm';
import { contentOf, hasContent } from './commentState';

interface WaitingFormProps extends CommentFormProps {
  /** Called when the editor has loaded. Returns what was typed until then. */
  takeTypedText: () => string;
  onMissing: (isMissing: boolean) => void;
}

const CommentForm = lazy<WaitingFormProps>(
  async () => {
    // Together, so that there is one message if any of them is gone.
    const [form, { preloadEditor }] = await Promise.all([
      import('./CommentForm'),
      import('app/_components/FormElements/PenwickEditor/CustomEditor'),
      import('app/_components/FormElements/PenwickEditor/PenwickEditor'),
    ]);
    await preloadEditor();
    return form;
  },
  ({ onMissing }, state) => <MissingForm {...state} onMissing={onMissing} />,
);

/** For controls that open a form: call it when the pointer or the focus reaches them. */
export const preloadCommentForm = CommentForm.preload;

function MissingForm({
  onMissing,
  ...state
}: MissingScriptProps & Pick<WaitingFormProps, 'onMissing'>) {
  useEffect(() => {
    onMissing(true);
    return () => onMissing(false);
  }, [onMissing]);
  return <MissingScript {...state} />;
}

/**
 * Keeps all editing code out of a post that is only being read. Until the editor has loaded, a
 * plain text area takes the keys.
 */
export function LazyCommentForm(props: CommentFormProps) {
  const label = useTranslate({ id: 'loading' });
  const { inputs } = use(PlaceContext);
  const standIn = useRef<HTMLTextAreaElement>(null);
  const [isWaiting, setIsWaiting] = useState(props.autofocus);
  const [isMissing, setIsMissing] = useState(false);
  /** The body before and after the last report, which the next one replaces. */
  const reported = useRef<{ before: string; after: string }>(undefined);
  const report = useEffectEvent((area: HTMLTextAreaElement) => {
    const { state, change } = props.writing;
    const { body } = contentOf(state);
    const before = reported.current?.after === body ? reported.current.before : body;
    const after = area.value.trim() ? `${before}<p>${textToHTML(area.value)}</p>` : before;
    if (after === body) return;
    reported.current = { before, after };
    change({ body: after });
  });
  /** So that leaving an edit asks first. The first words of a new comment move along to a reply. */
  const reportOnBlur = useEffectEvent((area: HTMLTextAreaElement) => {
    if (hasContent(props.writing.state)) report(area);
  });
  // In an effect, because a menu that opened the form first hands the focus to its own button.
  useEffect(() => {
    const area = standIn.current;
    if (!area) return;
    area.focus();
    area.addEventListener('blur', () => reportOnBlur(area));
    // Who reloads the page hasn't left the field before.
    const input = { isPending: () => area.value !== '', flush: () => report(area) };
    inputs.debounced.add(input);
    // Like the editor, it reports its text when the form closes.
    return () => {
      inputs.debounced.delete(input);
      report(area);
    };
  }, [inputs]);

  function takeTypedText() {
    const area = standIn.current;
    const isReported = reported.current?.after === contentOf(props.writing.state).body;
    const typed = isReported ? '' : (area?.value ?? '');
    reported.current = undefined;
    if (area) area.value = '';
    setIsWaiting(false);
    return typed;
  }
  return (
    <Frame>
      <Suspense fallback={<Skeleton width="100%" height="18rem" />}>
        <CommentForm {...props} takeTypedText={takeTypedText} onMissing={setIsMissing} />
      </Suspense>
      {isWaiting && (
        <StandIn
          ref={standIn}
          aria-label={isMissing ? props.placeholder : label}
          rows={4}
          isAlone={isMissing}
        />
      )}
    </Frame>
  );
}

const Frame = styled.div`
  position: relative;

  * + & {
    margin-top: 0.5rem;
  }
`;

/** Lies over the form that is loading, or below the message that it can't be had. */
const StandIn = styled('textarea', { shouldForwardProp: (name) => name !== 'isAlone' })<{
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
      : `
        position: absolute;
        inset: 3rem 1rem auto;
        width: calc(100% - 2rem);
        border: none;
        outline: none;
      `}
`;
