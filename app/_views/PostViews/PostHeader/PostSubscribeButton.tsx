import { faRss } from '@fortawesome/free-solid-svg-icons';
import { isSecondClick } from 'app/_helpers/isSecondClick';
import { useTranslate } from 'app/_translate';
import { useSubscribeToPost } from 'app/vantor/hooks/posts/mutations/useSubscribeToPost';
import { useUnsubscribeFromPost } from 'app/vantor/hooks/posts/mutations/useUnsubscribeFromPost';
import { Button } from 'lib/ui';

interface PostSubscribeButtonProps {
  postId: number;
  subscribed: boolean;
  withText: boolean;
}

/** Follows or unfollows a post. */
export function PostSubscribeButton({ postId, subscribed, withText }: PostSubscribeButtonProps) {
  const subscribing = useSubscribeToPost({ postId });
  const unsubscribing = useUnsubscribeFromPost({ postId });
  const label = useTranslate({ id: subscribed ? 'subscribed' : 'subscribe' });

  const toggle = () => {
    if (subscribing.loading || unsubscribing.loading || isSecondClick()) return;
    void (subscribed ? unsubscribing.unsubscribeFromPost() : subscribing.subscribeToPost());
  };
  return (
    <Button
      tertiary={!subscribed}
      withBorder={!subscribed}
      width={withText ? '100%' : 'auto'}
      rightIcon={faRss}
      text={withText && label}
      aria-label={label}
      onClick={toggle}
    />
  );
}
