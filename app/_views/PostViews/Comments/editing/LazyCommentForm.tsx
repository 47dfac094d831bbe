import { lazy } from 'app/_helpers/lazy';
import { textToHTML } from 'app/_helpers/textToHTML';
import { useTranslate } from 'app/_translate';
import { Skeleton } from 'lib/components/Skeleton';
import { styled } from 'lib/styling';
import { Suspense, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CommentFormProps } from './CommentForm';
import { contentOf, hasContent } from './commentState';

const CommentForm = lazy(() => import('./CommentForm'));

/** For controls that open a form: call it when the pointer or the focus reaches them. */
export async function preloadCommentForm() {
  const loading = import('app/_components/FormElements/PenwickEditor/CustomEditor');
  await Promise.allSettled([
    CommentForm.preload(),
    loading.then(({ preloadEditor }) => preloadEditor()),
  ]);
}

/**
 * Keeps all editing code out of a post that is only being read. Until the editor has loaded, a
 * plain text area takes the keys.
 */
export function LazyCommentForm(props: CommentFormProps) {
  const label = useTranslate({ id: 'loading' });
  const standIn = useRef<HTMLTextAreaElement>(null);
  const [isWaiting, setIsWaiting] = useState(props.autofocus);
  const report = useEffectEvent((area: HTMLTextAreaElement) => {
    const typed = area.value;
    area.value = '';
    if (!typed.trim()) return;
    const { state, change } = props.writing;
    change({ body: `${contentOf(state).body}<p>${textToHTML(typed)}</p>` });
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
    // Like the editor, it reports its text when the form closes.
    return () => report(area);
  }, []);

  function takeTypedText() {
    const area = standIn.current;
    const typed = area?.value ?? '';
    if (area) area.value = '';
    setIsWaiting(false);
    return typed;
  }
  return (
    <Frame>
      <Suspense fallback={<Skeleton width="100%" height="18rem" />}>
        <CommentForm {...props} takeTypedText={takeTypedText} />
      </Suspense>
      {isWaiting && <StandIn ref={standIn} aria-label={label} rows={4} />}
    </Frame>
  );
}

const Frame = styled.div`
  position: relative;

  * + & {
    margin-top: 0.5rem;
  }
`;

const StandIn = styled.textarea`
  position: absolute;
  inset: 3rem 1rem auto;
  box-sizing: border-box;
  width: calc(100% - 2rem);
  border: none;
  outline: none;
  background: none;
  color: inherit;
  font: inherit;
  resize: none;
`;
