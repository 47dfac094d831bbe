import { faHeart } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import type { usePostLikes } from 'app/vantor/hooks/posts/query/usePostLikes';
import { type AnchoredMenuProps, DefaultListMenu } from './DefaultListMenu';

export interface LikesSource {
  /** The post or comment. */
  id: number;
  /** Must not change while mounted. */
  useLikesHook: typeof usePostLikes;
}

/** The members who like a post or a comment. */
export default function LikesMenu({ id, useLikesHook, ...menu }: LikesSource & AnchoredMenuProps) {
  const { data, loading, error } = useLikesHook({ id });
  return (
    <DefaultListMenu
      {...menu}
      icon={faHeart}
      headerText={<Translate id="likes" />}
      items={data.map((user) => ({ id: user.id, value: user.displayName }))}
      loading={loading}
      error={error}
    />
  );
}
