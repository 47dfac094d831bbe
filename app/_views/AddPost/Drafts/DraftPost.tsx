import { LoadFailure } from 'app/_components/LoadFailure';
import { AddPostType } from 'app/_components/Post/AddPostType';
import { Translate } from 'app/_translate';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { usePost } from 'app/vantor/hooks/posts/query/usePost';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { useState } from 'react';
import AddPost from '../AddPost';

interface DraftPostProps {
  postId: number;
}

/** The composer for a stored draft. */
export default function DraftPost({ postId }: DraftPostProps) {
  return <Draft key={postId} postId={postId} />;
}

function Draft({ postId }: DraftPostProps) {
  // Not from the cache: saving a stale copy would overwrite what was written on another device.
  const { data, loading, error, refetch } = usePost({ postId }, 'network-only');
  // The composer keeps its own copy from here on.
  const [draft, setDraft] = useState<KnownPost>();
  if (!draft && data && !loading && !error) setDraft(data);

  if (draft) {
    const type = draft.isPrivate ? AddPostType.Private : AddPostType.Regular;
    return <AddPost type={type} preFilledPost={draft} hideTabs />;
  }
  if (loading) return <Spinner size={40} text={<Translate id="loading_draft" />} />;
  return (
    <Failure>
      <LoadFailure error={error} labelId="draft_not_loaded" onRetry={refetch} />
    </Failure>
  );
}

const Failure = styled.div`
  padding: 3rem 1rem;
`;
