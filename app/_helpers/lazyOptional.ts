import { type ComponentType, lazy } from 'react';

/** Like `lazy`, for a decoration: if its chunk is gone, it is left out and its parent stays. */
export const lazyOptional = <P extends object>(
  load: () => Promise<{ default: ComponentType<P> }>,
  Fallback: ComponentType<NoInfer<P>> = () => null,
) =>
  lazy(() =>
    load().catch((error) => {
      console.error(error);
      return { default: Fallback };
    }),
  );
