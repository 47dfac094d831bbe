import { preloadable } from 'app/_helpers/preloadable';
import { useTranslate } from 'app/_translate';
import { Spinner } from 'lib/components/Loaders';
import { Suspense } from 'react';

const PostDetails = preloadable(async () => {
  const { PostDetailsComponent } = await import('./PostDetailsComponent');
  return { default: PostDetailsComponent };
});

/** Preloads the post view's code before a post is opened. */
export const preloadPost = PostDetails.preload;

/** The post in the URL, shown beside a list. Lazy-loaded, so that it never delays the list. */
export function OpenPost() {
  const text = useTranslate({ id: 'rendering_post' });
  return (
    <Suspense fallback={<Spinner isRelative size={40} text={text} />}>
      <PostDetails />
    </Suspense>
  );
}
