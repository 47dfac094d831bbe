import type { EditorHandle } from 'app/_components/FormElements/PenwickEditor/PenwickEditorProps';
import {
  MissingEditor,
  StandIn,
  type StandInHandle,
} from 'app/_components/FormElements/PenwickEditor/StandIn';
import { lazy } from 'app/_helpers/lazy';
import { useTranslate } from 'app/_translate';
import { Skeleton } from 'lib/components/Skeleton';
import { styled } from 'lib/styling';
import { Suspense, useRef, useState } from 'react';
import type { CommentFormProps } from './CommentForm';
import { contentOf, hasContent } from './commentState';

interface WaitingFormProps extends CommentFormProps {
  onReady: (editor: EditorHandle) => void;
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
  ({ onMissing }, state) => <MissingEditor {...state} onMissing={onMissing} />,
);

/** For controls that open a form: call it when the pointer or the focus reaches them. */
export const preloadCommentForm = CommentForm.preload;

/**
 * Keeps all editing code out of a post that is only being read. Until the editor has loaded, a
 * plain text area takes the keys.
 */
export function LazyCommentForm(props: CommentFormProps) {
  const label = useTranslate({ id: 'loading' });
  const { state, change } = props.writing;
  const standIn = useRef<StandInHandle>(null);
  const [isWaiting, setIsWaiting] = useState(props.autofocus);
  const [isMissing, setIsMissing] = useState(false);
  const goOnIn = (editor: EditorHandle) => {
    standIn.current?.moveTo(editor);
    setIsWaiting(false);
  };
  return (
    <Frame>
      <Suspense fallback={<Skeleton width="100%" height="18rem" />}>
        <CommentForm {...props} onReady={goOnIn} onMissing={setIsMissing} />
      </Suspense>
      {isWaiting && (
        <StandIn
          ref={standIn}
          html={contentOf(state).body}
          onChange={(body) => change({ body })}
          takesFocus
          // Leaving an edit asks first. The first words of a new comment move along to a reply.
          waitsOnBlur={!hasContent(state)}
          isAlone={isMissing}
          aria-label={isMissing ? props.placeholder : label}
          rows={4}
          style={isMissing ? undefined : OVER_FORM}
        />
      )}
    </Frame>
  );
}

const OVER_FORM = { inset: '3rem 1rem auto', width: 'calc(100% - 2rem)', outline: 'none' };

const Frame = styled.div`
  position: relative;

  * + & {
    margin-top: 0.5rem;
  }
`;
