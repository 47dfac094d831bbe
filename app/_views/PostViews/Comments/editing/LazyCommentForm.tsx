import { preloadable } from 'app/_helpers/preloadable';
import { Skeleton } from 'lib/components/Skeleton';
import { Suspense } from 'react';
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

/** Keeps all editing code out of a post that is only being read. */
export const LazyCommentForm = (props: CommentFormProps) => (
  <Suspense fallback={<Skeleton width="100%" height="18rem" />}>
    <CommentForm {...props} />
  </Suspense>
);
