import { type FunctionComponent, lazy } from 'react';
import { preloadable } from './preloadable';

/**
 * `lazy` for the tables that props are derived from, such as `modalMap`. It ignores the component's
 * return type: inferring that is circular if the component itself opens an entry of the table.
 */
export const lazyEntry = <Props>(
  load: () => Promise<{ default: (props: Props) => void }>,
): FunctionComponent<NoInfer<Props>> =>
  lazy(load as () => Promise<{ default: FunctionComponent<Props> }>);

/** The same for `preloadable`. */
export const preloadableEntry = <Props extends object>(
  load: () => Promise<{ default: (props: Props) => void }>,
): FunctionComponent<NoInfer<Props>> & { preload: () => Promise<void> } =>
  preloadable(load as () => Promise<{ default: FunctionComponent<Props> }>);
