import { preloadable } from 'app/_helpers/preloadable';
import { useTranslate } from 'app/_translate';
import { Spinner } from 'lib/components/Loaders';
import { Suspense } from 'react';

const PostDetails = preloadable(async () => {
  const { PostDetailsComponent } = await import('./PostDetailsComponent');
  return { default: PostDetailsComponent };
});

/** Fetches a post's code before anybody opens one. */
export const preloadPost = PostDetails.preload;

/** The post that the address names, beside a list. Its code never holds up the list. */
export function OpenPost() {
  const text = useTranslate({ id: 'rendering_post' });
  return (
    <Suspense fallback={<Spinner isRelative size={40} text={text} />}>
      <PostDetails />
    </Suspense>
  );
}
