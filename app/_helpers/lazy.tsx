import { onBackOnline } from 'lib/backOnline';
import { MissingScript, type MissingScriptProps } from 'lib/components/MissingScript';
import { findScript, inTime, isMissingScript } from 'lib/missingScript';
import {
  type ComponentType,
  type FunctionComponent,
  type ReactNode,
  // biome-ignore lint/style/noRestrictedImports: the one place that handles a failed import
  lazy as reactLazy,
  useCallback,
  useEffect,
  useState,
} from 'react';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

/**
 * Like React's `lazy`, which keeps a failed `import()` for good, and waits for one that hangs. This one
 * shows the failure in its own place, so that the screen around it keeps its state, and tries again
 * when the line is back.
 *
 * It also has a `preload` method: preloaded code renders without a placeholder.
 */
export function lazy<Props extends object>(
  load: Load<Props>,
  /** Shown while the code can't be had. */
  renderMissing: (props: Props, state: MissingScriptProps) => ReactNode = (_, state) => (
    <MissingScript {...state} />
  ),
) {
  let Loaded: ComponentType<Props> | undefined;
  let loading: Promise<void> | undefined;
  /** One `import()` at a time: a second one doesn't wait for the style sheets of the first. */
  const fetch = () => {
    loading ??= load()
      .then((module) => {
        Loaded = module.default;
      })
      .finally(() => {
        loading = undefined;
      });
    return loading;
  };

  /** Sets `Loaded`, or resolves to where its script is. An outage that is over goes unnoticed. */
  const tryToFetch = async () => {
    try {
      await fetch();
    } catch (error) {
      if (!isMissingScript(error)) throw error;
      const place = await findScript(error);
      if (place === 'there') await Promise.allSettled([fetch()]);
      return place;
    }
  };

  let problem: MissingScriptProps['problem'] = 'unreachable';
  const loadOnDemand = () =>
    reactLazy(async () => {
      const place = await inTime(tryToFetch(), 'late');
      problem = place === 'gone' || place === 'late' ? place : 'unreachable';
      return { default: Loaded ?? Missing };
    });
  let OnDemand = loadOnDemand();

  // biome-ignore lint/correctness/noComponentHookFactories: once per module, like React's `lazy`
  function Missing(props: Props) {
    const [Content, setContent] = useState(() => Loaded);
    const [shownProblem, setShownProblem] = useState(problem);
    const retry = useCallback(async () => {
      const place = await tryToFetch();
      OnDemand = loadOnDemand();
      if (Loaded) setContent(() => Loaded);
      // Older browsers don't load a file that they once failed to fetch, even if it is there.
      else setShownProblem(place === 'unreachable' ? place : 'gone');
    }, []);
    useEffect(() => {
      // The request goes on, and whoever mounts next needn't wait before the message.
      if (problem === 'late') void retry();
      // For whoever mounts next. Sooner, this mount would have started over too.
      else OnDemand = loadOnDemand();
    }, [retry]);
    useEffect(() => (Content ? undefined : onBackOnline(retry)), [Content, retry]);
    return Content ? (
      <Content {...props} />
    ) : (
      renderMissing(props, { problem: shownProblem, retry })
    );
  }

  return Object.assign(
    // biome-ignore lint/correctness/noComponentHookFactories: once per module, like React's `lazy`
    function Lazy(props: Props) {
      const [Content] = useState<ComponentType<Props>>(() => Loaded ?? OnDemand);
      return <Content {...props} />;
    },
    {
      /** Never rejects: a failed import is retried when the component renders. */
      preload: async () => void (await Promise.allSettled([fetch()])),
    },
  );
}

/** `lazy` for a decoration: while its code can't be had, it is left out and its parent stays. */
export const lazyOptional = <Props extends object>(
  load: Load<Props>,
  Fallback: ComponentType<NoInfer<Props>> = () => null,
) => lazy(load, (props) => <Fallback {...props} />);

/**
 * `lazy` for the tables that props are derived from, such as `modalMap`. It ignores the component's
 * return type: inferring that is circular if the component itself opens an entry of the table.
 */
export const lazyEntry = <Props extends object>(
  load: () => Promise<{ default: (props: Props) => void }>,
  renderMissing?: (props: NoInfer<Props>, state: MissingScriptProps) => ReactNode,
): FunctionComponent<NoInfer<Props>> & { preload: () => Promise<void> } =>
  lazy(load as () => Promise<{ default: FunctionComponent<Props> }>, renderMissing);
