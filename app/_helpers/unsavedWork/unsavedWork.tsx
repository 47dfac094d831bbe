import { useTranslate } from 'app/_translate';
import { settleBeforeReload } from 'lib/session/reloadSafely';
import { useContext, useEffect, useLayoutEffect } from 'react';
import { type BlockerFunction, useBlocker } from 'react-router-dom';
import { onSessionChange } from '../auth/sessionChanged';
import { closeTopLayer, isBackFromLayer } from '../closeOnBack';
import { useLatest } from '../hooks/useLatest';
import { isSignOut } from '../inAppPath';
import { copyWork, isWorkKept, keepInTabOnly, keepWork } from './keptWork';
import { type Place, PlaceContext, RoutedTabContext, screenPlace } from './places';

/** As `within`, for work that only ends with the page or the session. */
export const EVERYWHERE = '';

interface Options {
  /** What to ask before the work is lost. */
  message?: string;
  /** Paths below this one keep the form open. */
  within?: string;
  /** Asks in the form's own way, and resolves to whether to leave. */
  ask?: () => Promise<boolean>;
  /**
   * Asks only before this kind of exit: the surrounding drawer closes, the address changes, or the
   * member signs out. With "sessionEnd" it never asks, and only keeps the work, over a reload too.
   */
  before?: 'closing' | 'navigation' | 'signOut' | 'sessionEnd';
  /**
   * Names the work if it can be restored after the session has ended, and returns it. What saves it
   * meanwhile is stopped then, since the work would be there twice.
   */
  keep?: { name: string; read: () => unknown; stopSaving?: () => void };
}

interface Work extends Options {
  place: Place;
  isInRoutedTab: boolean;
  message: string;
  isUnsaved: boolean | (() => boolean);
}

const works = new Set<{ readonly current: Work }>();

/** How many exits are under way that ask nothing. */
let freeExits = 0;
/** Set once the page is about to be replaced. */
let isPageGoing = false;
/** Set once the page has ended, or waits in the browser's cache. */
let isPageLeft = false;
onSessionChange(() => {
  isPageGoing = false;
  isPageLeft = false;
  copyWork([], false);
});

/**
 * Guards unsaved work. Whichever way the member leaves, they are asked first: by a link, Back,
 * closing the surrounding dialog or drawer, a reload, a sign-out or a switch of accounts. A form's
 * own Cancel and Save just close. Forms with fields get this from `useEditedRecord`.
 */
export function useUnsavedWork(isUnsaved: Work['isUnsaved'], options: Options = {}) {
  const place = useContext(PlaceContext);
  const isInRoutedTab = useContext(RoutedTabContext);
  const message = useTranslate({ id: 'unsaved_changes_label' });
  const work = useLatest<Work>({ message, ...options, place, isInRoutedTab, isUnsaved });
  useLayoutEffect(() => {
    works.add(work);
    return () => {
      works.delete(work);
      const isLeft = [...works].some(({ current }) => current.place === place);
      // It was saved while the member was being asked about it.
      if (closing === place && !isLeft) dismissQuestion();
    };
  }, [work, place]);
}

/** The unsaved work of some forms, with what was typed last. Who only looks at another tab goes on typing. */
function unsavedWork(isLost: (work: Work) => boolean = () => true, goesOn = false): Work[] {
  const lost = [...works].filter(({ current }) => isLost(current));
  for (const place of new Set(lost.map(({ current }) => current.place)))
    place.inputs.settle(goesOn);
  return lost
    .map(({ current }) => current)
    .filter(({ isUnsaved }) => (typeof isUnsaved === 'function' ? isUnsaved() : isUnsaved));
}

/** The unsaved work that the member must be asked about before it is lost. */
const guardedWork: typeof unsavedWork = (isLost) =>
  freeExits || isPageGoing ? [] : unsavedWork(isLost);

/** What the member is asked about before the page goes, or the app is left for another account. */
const lostWithPage = () => guardedWork(({ before }) => !before);

/** Shows a question, and calls back with whether to leave. Returns a function that dismisses it. */
export type ConfirmLeaving = (message: string, onChoice: (leave: boolean) => void) => () => void;

let confirmLeaving: ConfirmLeaving = (_message, onChoice) => {
  onChoice(true);
  return () => {};
};
/** Answers the open question, if there is one, with "no". */
let dismissQuestion = () => {};

/** One question at a time: another way out replaces the one that was asked about before. */
function askMember(question: string) {
  dismissQuestion();
  return new Promise<boolean>((resolve) => {
    const dismiss = confirmLeaving(question, resolve);
    dismissQuestion = () => {
      dismiss();
      resolve(false);
    };
  });
}

/** Asks each question once, however many forms it stands for. The first "no" ends it. */
async function confirmLoss(lost: Work[]): Promise<boolean> {
  const questions = new Set(lost.map(({ ask, message }) => ask ?? message));
  for (const question of questions) {
    if (!(await (typeof question === 'function' ? question() : askMember(question)))) return false;
  }
  return true;
}

/** What closing a place would lose, or only replacing its content. */
const lostIn = (place: Place, isReplaced: boolean) =>
  guardedWork(
    (work) =>
      work.place === place &&
      work.within !== EVERYWHERE &&
      (!work.before || (work.before === 'closing' && !isReplaced)),
  );

export const hasUnsavedWork = (place: Place) => lostIn(place, false).length > 0;

/** Closes a dialog or form after a save, unless another part of the place has unsaved work. */
export function useCloseWhenSaved(close: () => void) {
  const place = useContext(PlaceContext);
  return () => {
    if (!hasUnsavedWork(place)) close();
  };
}

/** The place about which a question is open, so that a second press asks nothing. */
let closing: Place | undefined;

/**
 * Closes a place, or replaces its content: at once, or after the member has agreed to lose the
 * unsaved work in it.
 */
export async function closePlace(place: Place, close: () => void, isReplaced = false) {
  const lost = lostIn(place, isReplaced);
  if (!lost.length) return close();
  if (closing === place) return;
  closing = place;
  try {
    if (await confirmLoss(lost)) close();
  } finally {
    if (closing === place) closing = undefined;
  }
}

/** Asks about the unsaved work in dialogs, before they make way for another screen or the drawer. */
export const settleDialogs = () =>
  confirmLoss(
    guardedWork(
      ({ place, before }) =>
        place !== screenPlace && place.closesAt('', false) && before !== 'sessionEnd',
    ),
  );

/** Asks about all unsaved work, before the app is left for another account. */
export const settleAllWork = () => confirmLoss(lostWithPage());

/** Runs a navigation that asks nothing, since nobody is there to answer or the form is gone. */
export async function leaveFreely(navigate: () => unknown) {
  freeExits += 1;
  try {
    await navigate();
  } finally {
    freeExits -= 1;
  }
}

/** Asks nothing more until the next session: the page is about to be replaced. */
export function letPageGo() {
  isPageGoing = true;
}
/** Whether the app itself replaces the page, so that the member finds what was open. */
export const isPageReplaced = () => isPageGoing;

const keepers = new Set<() => void>();
/** For texts that outlive their form, such as a chat's: `keep` runs whenever work is kept. */
export const keepWithWork = (keep: () => void) => void keepers.add(keep);
const keepFormless = () => {
  for (const keep of keepers) keep();
};

/** Keeps work on this device. */
function keepAll(works: Work[]) {
  copyWork([], false);
  keepFormless();
  const kept = works.flatMap(({ keep }) => keep ?? []);
  for (const { stopSaving } of kept) stopSaving?.();
  for (const name of new Set(kept.map(({ name }) => name))) {
    const versions = kept.filter((form) => form.name === name).map(({ read }) => read());
    keepWork(name, versions);
  }
}

const isKeepable = ({ keep }: Work) => Boolean(keep);

/**
 * The session or its screens end without the member's doing: keeps the unsaved work for the next ones.
 * The forms stay guarded, since the sign-out may fail. Returns whether any was open.
 */
export function setWorkAside(): boolean {
  const work = unsavedWork(({ before }) => before !== 'signOut');
  keepAll(work.filter(isKeepable));
  return work.length > 0;
}

/** A form that is still there, such as a dialog over screens that have started anew, needs no copy. */
export function dropCopiesOfOpenWork() {
  for (const { current } of works) if (current.keep) keepWork(current.keep.name, []);
}

// Its forms open again with what was in them. The member is only asked about the rest.
settleBeforeReload(async () => {
  if (!(await confirmLoss(lostWithPage().filter((work) => !isKeepable(work))))) return false;
  setWorkAside();
  letPageGo();
  return true;
});

/**
 * The member has signed out on purpose, but in another tab, which didn't ask about this one's forms.
 * Their work ends with the tab.
 */
export function setWorkAsideInTab() {
  keepAll(unsavedWork(isKeepable));
  keepInTabOnly();
}

/** What saves itself never asks, but the page or the session may end before its last save. */
export const keepUnasked = () => keepAll(unsavedWork(({ before }) => before === 'sessionEnd'));

/** Whether the browser has asked before the page goes. If it does go, the member has agreed. */
let wasAsked = false;
/** Milliseconds. */
const COPY_INTERVAL = 1000;
let nextCopy: ReturnType<typeof setTimeout> | undefined;

/**
 * Phones end a page in the background without another event, and some never ask before a reload. So its
 * unsaved work has a copy until it is seen again.
 */
function copyUnseenWork(event?: Event) {
  clearTimeout(nextCopy);
  const isUnseen = (document.hidden || isPageLeft) && !isPageGoing;
  const isLossAgreed = isPageLeft && wasAsked;
  const work = unsavedWork(
    ({ keep, before }) => Boolean(keep) && isUnseen && (before === 'sessionEnd' || !isLossAgreed),
    !isPageLeft,
  );
  const copies = work.flatMap(({ keep, before }) =>
    keep ? { name: keep.name, version: keep.read(), savesItself: before === 'sessionEnd' } : [],
  );
  copyWork(copies, isPageLeft);
  // On a busy device, the last change may not have rendered yet. What is being saved needs no copy once
  // the server has it.
  if (work.length || (event && isUnseen)) nextCopy = setTimeout(copyUnseenWork, COPY_INTERVAL);
}
document.addEventListener('visibilitychange', copyUnseenWork);
for (const type of ['pagehide', 'pageshow']) {
  window.addEventListener(type, () => {
    isPageLeft = type === 'pagehide';
    copyUnseenWork();
  });
}

/** Replacing only the query or hash doesn't count as leaving. */
const isDeparture: BlockerFunction = ({ currentLocation, nextLocation, historyAction }) =>
  historyAction !== 'REPLACE' || nextLocation.pathname !== currentLocation.pathname;

/** A sign-out closes everything, other navigations only what they say. */
const lostAt = (pathname: string, isNewEntry: boolean) =>
  guardedWork(({ place, isInRoutedTab, within, before }) => {
    if (before === 'sessionEnd') return false;
    const closesPlace = place.closesAt(pathname, isNewEntry);
    if (isSignOut(pathname)) return before !== 'closing';
    if (before === 'signOut') return false;
    if (before === 'closing') return closesPlace;
    const keepsOpen = within !== undefined && `${pathname}/`.startsWith(`${within}/`);
    return (isInRoutedTab || closesPlace) && !keepsOpen;
  });

/** Whether the member is asked before they get back to a path. */
export const isReturnGuarded = (pathname: string) => lostAt(pathname, false).length > 0;

/** Whether the blocked navigation only closes what covers the screen. */
let closesLayer = false;
/** What it would lose otherwise. */
let lostByLeaving: Work[] = [];

const shouldBlock: BlockerFunction = (navigation) => {
  const { historyAction, nextLocation } = navigation;
  closesLayer = isBackFromLayer(historyAction);
  lostByLeaving =
    !closesLayer && isDeparture(navigation)
      ? lostAt(nextLocation.pathname, historyAction === 'PUSH')
      : [];
  return closesLayer || lostByLeaving.length > 0;
};

/** Signing out removes what is kept, also of forms that aren't open. */
function wouldSignOutLoseMore() {
  keepFormless();
  return isWorkKept();
}

/**
 * Blocks navigations and page loads that would lose unsaved work, until the member agrees. The
 * router takes only one blocker, so this one also lets Back close what covers the screen.
 */
export function LeaveGuard({ confirm }: { confirm: ConfirmLeaving }) {
  const { state, proceed, reset, location } = useBlocker(shouldBlock);
  const message = useTranslate({ id: 'kept_work_question' });
  useUnsavedWork(wouldSignOutLoseMore, { message, before: 'signOut' });
  useLayoutEffect(() => {
    confirmLeaving = confirm;
  }, [confirm]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: ask once per blocked navigation
  useEffect(() => {
    if (state !== 'blocked') return;
    if (closesLayer) {
      reset();
      closeTopLayer();
      return;
    }
    let isPending = true;
    void confirmLoss(lostByLeaving).then((leave) => {
      if (!isPending) return;
      isPending = false;
      (leave ? proceed : reset)();
    });
    // Another navigation has superseded this one, or the guard has unmounted.
    return () => {
      if (isPending) dismissQuestion();
      isPending = false;
    };
  }, [state, location]);

  useEffect(() => {
    const onUnload = (event: BeforeUnloadEvent) => {
      const isLoss = lostWithPage().length > 0;
      // Browsers ask nobody who hasn't pressed anything.
      wasAsked = isLoss && navigator.userActivation.hasBeenActive;
      if (isLoss) event.preventDefault();
    };
    window.addEventListener('beforeunload', onUnload);
    return () => window.removeEventListener('beforeunload', onUnload);
  }, []);
  return null;
}
