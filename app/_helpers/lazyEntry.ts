import { type FunctionComponent, lazy } from 'react';

/**
 * `lazy` for the tables that props are derived from, such as `modalMap`. It ignores the component's
 * return type: inferring that is circular if the component itself opens an entry of the table.
 */
export const lazyEntry = <Props>(
  load: () => Promise<{ default: (props: Props) => void }>,
): FunctionComponent<NoInfer<Props>> =>
  lazy(load as () => Promise<{ default: FunctionComponent<Props> }>);
