import { useTranslate } from 'app/_translate';
import { Spinner } from 'lib/components/Loaders';
import { type ComponentType, lazy, Suspense, useState } from 'react';

let Loaded: ComponentType | undefined;

/** Fetches a post's code before anybody opens one. */
export async function preloadPost() {
  const { PostDetailsComponent } = await import('./PostDetailsComponent');
  Loaded = PostDetailsComponent;
  return { default: PostDetailsComponent };
}

const OnDemand = lazy(preloadPost);

/** The post that the address names, beside a list. Its code never holds up the list. */
export function OpenPost() {
  // What is only lazy would show its spinner for a moment, even with its code there.
  const [PostDetails] = useState<ComponentType>(() => Loaded ?? OnDemand);
  const text = useTranslate({ id: 'rendering_post' });
  return (
    <Suspense fallback={<Spinner isRelative size={40} text={text} />}>
      <PostDetails />
    </Suspense>
  );
}
