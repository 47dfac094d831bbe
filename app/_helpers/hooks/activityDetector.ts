export interface ActivityOptions {
  /** Milliseconds without activity until the member counts as idle. */
  timeToIdle?: number;
  /** Window events that count as activity. */
  activityEvents?: readonly string[];
  /** Window events that mean idle at once ("visibilitychange" only if the page is hidden). */
  inactivityEvents?: readonly string[];
  /** Activity events that do not wake an idle member. */
  ignoredEventsWhenIdle?: readonly string[];
}

const HALF_A_MINUTE = 30_000;
const VISIBILITY = 'visibilitychange';
const ACTIVITY = [
  'click',
  'mousemove',
  'keydown',
  'wheel',
  'mousewheel',
  'mousedown',
  'touchstart',
  'touchmove',
  'focus',
];

/** Reports when a member goes idle and when they come back. It starts as active. */
export function createActivityDetector(
  onChange: (isIdle: boolean) => void,
  {
    timeToIdle = HALF_A_MINUTE,
    activityEvents = ACTIVITY,
    inactivityEvents = ['blur', VISIBILITY],
    ignoredEventsWhenIdle = ['mousemove'],
  }: ActivityOptions = {},
) {
  let isIdle: boolean | undefined;
  let lastActivity = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let listening: AbortController | undefined;

  const become = (next: boolean) => {
    clearTimeout(timer);
    if (!next) {
      lastActivity = Date.now();
      timer = setTimeout(become, timeToIdle, true);
    }
    if (next === isIdle) return;
    isIdle = next;
    onChange(next);
  };
  const onActivity = ({ type }: Event) => {
    // Timers stop while the computer sleeps, so its user may come back before ours has fired.
    if (!isIdle && Date.now() - lastActivity > timeToIdle) become(true);
    else if (!isIdle || !ignoredEventsWhenIdle.includes(type)) become(false);
  };
  const onInactivity = ({ type }: Event) => become(type !== VISIBILITY || document.hidden);

  const stop = () => {
    clearTimeout(timer);
    listening?.abort();
  };
  /** Starts or restarts listening: the member counts as active and the idle timer is reset. */
  const start = () => {
    stop();
    listening = new AbortController();
    const { signal } = listening;
    // Capture phase, so that `stopPropagation` in a control can't hide the activity.
    const seen = { capture: true, passive: true, signal };
    for (const type of activityEvents) window.addEventListener(type, onActivity, seen);
    // Not captured: only the window's own blur means that the member has left.
    for (const type of inactivityEvents) window.addEventListener(type, onInactivity, { signal });
    become(false);
  };
  return { start, stop };
}

export type ActivityDetector = ReturnType<typeof createActivityDetector>;
