import { MoreTrigger } from 'app/_components/Buttons/MoreTrigger';
import { useMenuAnchor } from 'app/_components/Buttons/useMenuAnchor';
import { lazy } from 'app/_helpers/lazy';
import { useTranslate } from 'app/_translate';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { Suspense, useState } from 'react';

const PostMenu = lazy(() => import('./PostMenu'));

interface PostMoreButtonProps {
  post: KnownPost;
  /** Among the floating actions instead of in the header. */
  isFloating?: boolean;
}

/** Opens a post's menu, which loads on first use and then stays mounted to track its requests. */
export function PostMoreButton({ post, isFloating = false }: PostMoreButtonProps) {
  const { anchor, open, close } = useMenuAnchor();
  const [wasOpened, setWasOpened] = useState(false);
  if (anchor && !wasOpened) setWasOpened(true);
  const label = useTranslate({ id: 'post_actions' });
  return (
    <>
      <MoreTrigger
        secondary={isFloating}
        tertiary={!isFloating}
        width="auto"
        label={label}
        isOpen={anchor !== null}
        onPointerEnter={PostMenu.preload}
        onFocus={PostMenu.preload}
        onClick={open}
      />
      <Suspense>
        {wasOpened && (
          <PostMenu post={post} isFloating={isFloating} anchor={anchor} onClose={close} />
        )}
      </Suspense>
    </>
  );
}
