import { type ComponentType, lazy, useState } from 'react';

/**
 * A component whose code comes on demand, or ahead of it with `preload`. What is only lazy shows its place
 * holder first, even with its code there, and a place holder that has shown stays for a moment.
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
    // biome-ignore lint/correctness/noComponentHookFactories: called once for each module, like `lazy`
    function Preloadable(props: P) {
      const [Content] = useState<ComponentType<P>>(() => Loaded ?? OnDemand);
      return <Content {...props} />;
    },
    {
      /** Settles in any case: what could not be fetched is asked for again when it is drawn. */
      preload: async () => void (await Promise.allSettled([fetch()])),
    },
  );
}
