import { preloadable } from 'app/_helpers/preloadable';
import { useTranslate } from 'app/_translate';
import { Skeleton } from 'lib/components/Skeleton';
import { styled } from 'lib/styling';
import { Suspense, useEffect, useRef, useState } from 'react';
import type { CommentFormProps } from './CommentForm';

const CommentForm = preloadable(() => import('./CommentForm'));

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
  // In an effect, because a menu that opened the form first hands the focus to its own button.
  useEffect(() => standIn.current?.focus(), []);

  function takeTypedText() {
    setIsWaiting(false);
    return standIn.current?.value ?? '';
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
