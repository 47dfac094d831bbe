export interface ActivityOptions {
  /** Milliseconds without activity until the member counts as idle. */
  timeToIdle?: number;
  /** Window events that count as activity. */
  activityEvents?: readonly string[];
  /** Window events that make the member idle at once; "visibilitychange" does so while the page is hidden. */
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

/** Tells when a member stops using the page and when they come back. It starts as active. */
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
  let timer: ReturnType<typeof setTimeout> | undefined;
  let listening: AbortController | undefined;

  const become = (next: boolean) => {
    clearTimeout(timer);
    if (!next) timer = setTimeout(become, timeToIdle, true);
    if (next === isIdle) return;
    isIdle = next;
    onChange(next);
  };
  const onActivity = ({ type }: Event) => {
    if (!isIdle || !ignoredEventsWhenIdle.includes(type)) become(false);
  };
  const onInactivity = ({ type }: Event) => become(type !== VISIBILITY || document.hidden);

  const stop = () => {
    clearTimeout(timer);
    listening?.abort();
  };
  /** Begins to listen, or begins afresh: the member counts as active and the countdown runs. */
  const start = () => {
    stop();
    listening = new AbortController();
    const { signal } = listening;
    // Captured: a control that keeps an event to itself must not hide the member's activity.
    const seen = { capture: true, passive: true, signal };
    for (const type of activityEvents) window.addEventListener(type, onActivity, seen);
    // Not captured: only the window's own blur means that the member has left.
    for (const type of inactivityEvents) window.addEventListener(type, onInactivity, { signal });
    become(false);
  };
  return { start, stop };
}

export type ActivityDetector = ReturnType<typeof createActivityDetector>;
