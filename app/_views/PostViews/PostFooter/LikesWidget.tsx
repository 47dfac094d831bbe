import type { LikesSource } from 'app/_components/MenuDropdowns/LikesMenu';
import { lazy } from 'app/_helpers/lazy';
import { useTranslate } from 'app/_translate';
import { LikeUnlikeButton } from './LikeUnlikeButton';
import { CountButton, WidgetFrame } from './widgetParts';

const LikesMenu = lazy(() => import('app/_components/MenuDropdowns/LikesMenu'));

interface LikesWidgetProps extends LikesSource {
  roomId: number | undefined;
  likedByMe: boolean;
  totalLikes: number;
  toggleLike: () => void;
  /** A like or unlike request is in flight. */
  loading: boolean;
}

/** The like button, and the like count with its list of members. */
export function LikesWidget({ id, useLikesHook, totalLikes, ...like }: LikesWidgetProps) {
  const label = useTranslate({ id: 'likes' });
  return (
    <WidgetFrame>
      <LikeUnlikeButton {...like} />
      <CountButton
        label={label}
        count={totalLikes}
        renderMenu={(menu) => <LikesMenu {...menu} id={id} useLikesHook={useLikesHook} />}
      />
    </WidgetFrame>
  );
}
