import { faRss } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { useSubscribeToPost, useUnsubscribeFromPost } from 'app/vantor/hooks/posts';
import { Button } from 'lib/ui';
import { useVisibilityContext } from '../ActionButtonsVisibilityContext';
import { useObservedSight } from './useObservedSight';

interface PostSubscribeButtonProps {
  postId: number;
  subscribed: boolean;
  withText: boolean;
}

/** Lets a member follow a post, or stop. Once it has scrolled away, the floating buttons come. */
export function PostSubscribeButton({ postId, subscribed, withText }: PostSubscribeButtonProps) {
  const subscribing = useSubscribeToPost({ postId });
  const unsubscribing = useUnsubscribeFromPost({ postId });
  const label = useTranslate({ id: subscribed ? 'subscribed' : 'subscribe' });
  const floatingButtons = useVisibilityContext();
  const sight = useObservedSight((isInSight) => floatingButtons?.setVisible(!isInSight));

  const toggle = () => {
    if (subscribing.loading || unsubscribing.loading) return;
    void (subscribed ? unsubscribing.unsubscribeFromPost() : subscribing.subscribeToPost());
  };
  return (
    <div ref={sight}>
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
