import { afterPaint } from 'app/_helpers/afterPaint';
import { lazy } from 'app/_helpers/lazy';
import { useTranslate } from 'app/_translate';
import { Spinner } from 'lib/components/Loaders';
import { Suspense, useEffect } from 'react';

const PostDetails = lazy(async () => {
  const { PostDetailsComponent } = await import('./PostDetailsComponent');
  return { default: PostDetailsComponent };
});

/** For a list's rows: preloads the post view's code once they are on screen. */
export function usePreloadPost() {
  useEffect(() => afterPaint(PostDetails.preload), []);
}

/** The post in the URL, shown beside a list. Lazy-loaded, so that it never delays the list. */
export function OpenPost() {
  const text = useTranslate({ id: 'rendering_post' });
  return (
    <Suspense fallback={<Spinner isRelative size={40} text={text} />}>
      <PostDetails />
    </Suspense>
  );
}
