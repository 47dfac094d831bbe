/** Whether to invoke on the leading and/or trailing edge of a burst of calls. */
export interface Edges {
  leading?: boolean;
  trailing?: boolean;
}

export interface RateLimited<Args extends unknown[]> {
  (...args: Args): void;
  /** Drops the pending call. */
  cancel: () => void;
  /** Runs the pending call immediately. */
  flush: () => void;
  isPending: () => boolean;
}

type Callback<Args extends unknown[]> = (...args: Args) => void;

/** Calls back once `wait` milliseconds have passed without a further call. */
export const debounce = <Args extends unknown[]>(
  callback: Callback<Args>,
  wait: number,
  { leading = false, trailing = true }: Edges = {},
) => limit(callback, wait, { leading, trailing, restart: true });

/** Calls back at once, then ignores calls for `wait` ms; `trailing` runs the last ignored one. */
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
  let pending: Args | undefined;

  const start = () => {
    clearTimeout(timer);
    timer = setTimeout(end, wait);
  };
  const end = () => {
    timer = undefined;
    if (!pending) return;
    const args = pending;
    pending = undefined;
    // A trailing call starts the next throttle period; for debounce it ends the burst.
    if (!restart) start();
    callback(...args);
  };
  const limited = (...args: Args) => {
    const first = timer === undefined;
    if (first || restart) start();
    if (first && leading) callback(...args);
    else if (trailing) pending = args;
  };
  limited.cancel = () => {
    clearTimeout(timer);
    timer = undefined;
    pending = undefined;
  };
  limited.flush = () => {
    clearTimeout(timer);
    end();
  };
  limited.isPending = () => pending !== undefined;
  return limited;
}
