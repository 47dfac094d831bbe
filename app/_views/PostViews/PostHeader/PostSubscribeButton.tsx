import { faRss } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { useSubscribeToPost, useUnsubscribeFromPost } from 'app/vantor/hooks/posts';
import { Button } from 'lib/ui';
import { useVisibilityContext } from '../ActionButtonsVisibilityContext';
import { useViewportObserver } from './useViewportObserver';

interface PostSubscribeButtonProps {
  postId: number;
  subscribed: boolean;
  withText: boolean;
}

/** Follows or unfollows a post. While it is scrolled out of view, the floating buttons show. */
export function PostSubscribeButton({ postId, subscribed, withText }: PostSubscribeButtonProps) {
  const subscribing = useSubscribeToPost({ postId });
  const unsubscribing = useUnsubscribeFromPost({ postId });
  const label = useTranslate({ id: subscribed ? 'subscribed' : 'subscribe' });
  const floatingButtons = useVisibilityContext();
  const viewportRef = useViewportObserver((isInViewport) =>
    floatingButtons?.setVisible(!isInViewport),
  );

  const toggle = () => {
    if (subscribing.loading || unsubscribing.loading) return;
    void (subscribed ? unsubscribing.unsubscribeFromPost() : subscribing.subscribeToPost());
  };
  return (
    <div ref={viewportRef}>
      <Button
        tertiary={!subscribed}
        withBorder={!subscribed}
        width={withText ? '100%' : 'auto'}
        rightIcon={faRss}
        text={withText && label}
        aria-label={label}
        onClick={toggle}
      />
    </div>
  );
}
