/** Which ends of a burst of calls get through. */
export interface Edges {
  leading?: boolean;
  trailing?: boolean;
}

export interface RateLimited<Args extends unknown[]> {
  (...args: Args): void;
  /** Forgets a call that is still waiting. */
  cancel: () => void;
  /** Makes a call that is still waiting now. */
  flush: () => void;
}

type Callback<Args extends unknown[]> = (...args: Args) => void;

/** Calls back once `wait` milliseconds have passed without a further call. */
export const debounce = <Args extends unknown[]>(
  callback: Callback<Args>,
  wait: number,
  { leading = false, trailing = true }: Edges = {},
) => limit(callback, wait, { leading, trailing, restart: true });

/** Calls back at once and then ignores calls for `wait` milliseconds; with `trailing` the last of them follows. */
export const throttle = <Args extends unknown[]>(
  callback: Callback<Args>,
  wait: number,
  { leading = true, trailing = false }: Edges = {},
) => limit(callback, wait, { leading, trailing, restart: false });

function limit<Args extends unknown[]>(
  callback: Callback<Args>,
  wait: number,
  { leading, trailing, restart }: Required<Edges> & { restart: boolean },
): RateLimited<Args> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let held: Args | undefined;

  const start = () => {
    clearTimeout(timer);
    timer = setTimeout(end, wait);
  };
  const end = () => {
    timer = undefined;
    if (!held) return;
    const args = held;
    held = undefined;
    // A throttled call that comes late opens the next period; a debounced one closes its burst.
    if (!restart) start();
    callback(...args);
  };
  const limited = (...args: Args) => {
    const first = timer === undefined;
    if (first || restart) start();
    if (first && leading) callback(...args);
    else if (trailing) held = args;
  };
  limited.cancel = () => {
    clearTimeout(timer);
    timer = undefined;
    held = undefined;
  };
  limited.flush = () => {
    clearTimeout(timer);
    end();
  };
  return limited;
}
