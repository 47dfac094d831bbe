import { type ComponentType, lazy, useState } from 'react';

/**
 * Like `lazy`, with a `preload` method. A plain lazy component suspends once even if its code has
 * already loaded, and React then keeps the fallback on screen for a moment; this one doesn't.
 */
export function preloadable<P extends object>(load: () => Promise<{ default: ComponentType<P> }>) {
  let Loaded: ComponentType<P> | undefined;
  const fetch = async () => {
    const module = await load();
    Loaded = module.default;
    return module;
  };
  const OnDemand = lazy(fetch);

  return Object.assign(
    // biome-ignore lint/correctness/noComponentHookFactories: once per module, like `lazy`
    function Preloadable(props: P) {
      const [Content] = useState<ComponentType<P>>(() => Loaded ?? OnDemand);
      return <Content {...props} />;
    },
    {
      /** Never rejects: a failed import is retried when the component renders. */
      preload: async () => void (await Promise.allSettled([fetch()])),
    },
  );
}
