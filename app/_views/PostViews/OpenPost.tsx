import { preloadHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { afterPaint } from 'app/_helpers/afterPaint';
import { lazy } from 'app/_helpers/lazy';
import { useTranslate } from 'app/_translate';
import { Spinner } from 'lib/components/Loaders';
import { Suspense, useEffect } from 'react';

const PostDetails = lazy(async () => {
  // Without the renderer of texts, they would come late and push the comment box down.
  const [{ PostDetailsComponent }] = await Promise.all([
    import('./PostDetailsComponent'),
    preloadHTMLContent(),
  ]);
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
