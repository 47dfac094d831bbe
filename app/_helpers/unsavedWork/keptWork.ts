import { isNative } from 'lib/bridge';
import { isRecord } from 'lib/isRecord';
import { getCookie, MEMBER_ID } from 'lib/session/keys';
import { getMainDomain } from 'lib/session/mainDomain';
import { anyLocalStore, localStore, sessionStore, store } from 'lib/session/storage';
import { useEffect, useState } from 'react';
import { LocalStorageKey } from '../hooks/useLocalStorage';
import { isEqual } from '../isEqual';
import { parseJSON } from '../parseJSON';
import { uuid } from '../uuid';
import { fitting } from './fitting';

/** Earlier releases kept all work under this key. */
const OLD_KEY = LocalStorageKey.keptWork;
/** Framed pages can only read keys with a hyphen. */
const PREFIX = 'keptWork ';
/** Says in the tab's own storage which key its next page goes on with. */
const TAB_KEY = 'keptWorkOfTab';

/**
 * Pages often end at the same moment, and browsers may tell one too late what another has just stored. So
 * each page writes its work under a key of its own. A reload goes on with the last page's, and a copy of
 * the tab with a new one.
 */
const newKey = () => PREFIX + uuid().replaceAll('-', '');
const OWN_KEY = sessionStore()?.getItem(TAB_KEY) || newKey();
sessionStore()?.removeItem(TAB_KEY);
window.addEventListener('pagehide', () => store(sessionStore(), TAB_KEY, OWN_KEY));

/** Milliseconds that work waits for its author. */
const LIFETIME = 3 * 24 * 60 * 60 * 1000;

/** What was unsaved when a session ended. Each tab may have kept a version. */
interface Entry {
  keptAt: number;
  versions: unknown[];
}

/** By the work's name. */
type KeptWork = Partial<Record<string, Entry>>;
/** By member. */
type Kept = Partial<Record<string, KeptWork>>;

/** Members of several organisations may share a device, and an id. */
const ownerOf = (memberId: unknown) => `${getMainDomain()} ${memberId}`;
const owner = () => ownerOf(sessionStore()?.getItem(MEMBER_ID));
/** An administrator may be acting as another member. */
const ownersInTab = () => [owner(), ownerOf(getCookie('original_user_id'))];

/**
 * Where the session lives, so that both end with the tab if the organisation asks for it. Once the
 * device's storage is full, as with what framed pages keep there, the tab's own helps.
 */
const stores = () => [localStore(), sessionStore()].filter((store) => store !== undefined);

/** Where one page keeps its work. */
interface Place {
  store: Storage;
  key: string;
}

const isPlace = (key: string) => key === OLD_KEY || key.startsWith(PREFIX);

/** This page's come first. The copies of its own forms are only for the next page. */
const allPlaces = (): Place[] => [
  ...stores().map((store) => ({ store, key: OWN_KEY })),
  ...stores().flatMap((store) =>
    Object.keys(store)
      .filter((key) => isPlace(key) && key !== OWN_KEY && key !== COPY_KEY)
      .map((key) => ({ store, key })),
  ),
];

function readAll({ store, key }: Place): Kept {
  const all = parseJSON(store.getItem(key));
  return isRecord(all) ? (all as Kept) : {};
}

/** Returns whether the store had room. */
function writeAll({ store, key }: Place, all: Kept): boolean {
  try {
    if (Object.keys(all).length) store.setItem(key, JSON.stringify(all));
    else store.removeItem(key);
    return true;
  } catch {
    return false;
  }
}

/** The versions of one piece of work. */
function versionsIn(place: Place, member: string, name: string): unknown[] {
  const versions: unknown = readAll(place)[member]?.[name]?.versions;
  return Array.isArray(versions) ? versions : [];
}

const versionsOf = (member: string, name: string) =>
  allPlaces().flatMap((place) => versionsIn(place, member, name));

/** Returns whether the store had room for them. */
function write(place: Place, member: string, name: string, versions: unknown[]): boolean {
  const { [member]: work, ...otherMembers } = readAll(place);
  const { [name]: old, ...others } = work ?? {};
  if (!old && !versions.length) return true;
  const next = versions.length ? { ...others, [name]: { keptAt: Date.now(), versions } } : others;
  const isLeft = Object.keys(next).length > 0;
  return writeAll(place, isLeft ? { ...otherMembers, [member]: next } : otherMembers);
}

/** Keeps what is new or changed in the first store that has room. */
function change(
  member: string,
  name: string,
  update: (versions: unknown[]) => unknown[],
  order = stores(),
) {
  const versions = [...update(versionsOf(member, name))];
  for (const place of allPlaces().filter(({ key }) => key !== OWN_KEY)) {
    const before = versionsIn(place, member, name);
    const after = before.filter((version) => {
      const index = versions.findIndex((one) => isEqual(one, version));
      return index >= 0 && versions.splice(index, 1);
    });
    if (after.length < before.length) write(place, member, name, after);
  }
  const own = order.map((store) => ({ store, key: OWN_KEY }));
  const keeper = own.find((place) => write(place, member, name, versions));
  if (!keeper) return console.error('Unsaved work could not be kept');
  for (const place of own) if (place !== keeper) write(place, member, name, []);
}

/**
 * A place on this device for one piece of the member's work. It stays theirs, so that what is kept
 * during a sign-out or a switch of accounts never reaches the next member. Only what is `like` the
 * example comes back: an older release may have written it, or anybody at the device.
 */
export function keptWork<Work>(name: string, like: Work) {
  const member = owner();
  const usable = (versions: unknown[]) =>
    versions.map((version) => fitting(version, like)).filter((version) => version !== undefined);
  const readAll = () => usable(versionsOf(member, name));
  return {
    name,
    readAll,
    read: () => readAll()[0],
    update: (revise: (versions: Work[]) => Work[]) =>
      change(member, name, (versions) => revise(usable(versions))),
    /** What another tab has kept of the same form comes next. */
    forget: () => change(member, name, (versions) => usable(versions).slice(1)),
  };
}

/** The names of all that is kept for the member. */
export const keptNames = () => [
  ...new Set(allPlaces().flatMap((place) => Object.keys(readAll(place)[owner()] ?? {}))),
];

/** Whether anything is kept for whoever would sign out of this tab. */
export const isWorkKept = () =>
  allPlaces().some((place) => ownersInTab().some((member) => readAll(place)[member]));

/** Leaves nothing on this device of whoever signs out of this tab. */
export function forgetAllWork() {
  for (const place of allPlaces()) {
    const all = readAll(place);
    for (const member of ownersInTab()) delete all[member];
    writeAll(place, all);
  }
}

/** Moves this page's work from the device to the tab, with which it ends. */
export function keepInTabOnly() {
  const order = stores().reverse();
  for (const name of keptNames()) change(owner(), name, (versions) => versions, order);
}

/** Removes what nobody has come back for. Call it at each start, whoever starts the app. */
export function removeOldWork() {
  // Left there from before the organisation's sessions ended with their tabs.
  const device = anyLocalStore();
  if (device && !localStore())
    for (const key of Object.keys(device).filter(isPlace)) device.removeItem(key);
  for (const place of allPlaces()) {
    for (const [member, work] of Object.entries(readAll(place))) {
      for (const [name, entry] of Object.entries(work ?? {})) {
        if (entry && Date.now() - entry.keptAt < LIFETIME) continue;
        // The release before this start's kept lists, which get their time now.
        write(place, member, name, Array.isArray(entry) ? entry : []);
      }
    }
  }
}

/** What this tab has kept, by name and as text. Its next versions replace it. */
const ownWork = new Map<string, string[]>();

/**
 * Keeps work on this device until the same member opens its form again. Several forms may share a
 * name, such as those of two new records.
 */
export function keepWork(name: string, work: unknown[]) {
  const last = ownWork.get(name) ?? [];
  const isOwn = (version: unknown) => last.includes(JSON.stringify(version));
  change(owner(), name, (versions) => [...versions.filter((version) => !isOwn(version)), ...work]);
  ownWork.set(
    name,
    work.map((version) => JSON.stringify(version)),
  );
}

interface Copy {
  name: string;
  version: unknown;
  savesItself: boolean;
}

/** Where open forms have a copy while nobody sees the page. */
const COPY_KEY = newKey();
let lastCopies = '';

/** Insecure pages have no locks, and others may be refused them. */
const ignore = () => {};
let unlock = ignore;
/** A duplicate of the tab has its storage too. The lock says that the page is still there. */
function lockCopies() {
  const isUnlocked = new Promise<void>((resolve) => {
    unlock = resolve;
  });
  navigator.locks?.request(COPY_KEY, () => isUnlocked).catch(ignore);
}
navigator.locks
  ?.query()
  .then(({ held = [] }) => {
    for (const { name = '' } of held) if (isPlace(name)) sessionStore()?.removeItem(name);
  })
  .catch(ignore);

/**
 * Replaces the copies of this page's open forms. No other tab can read them: the phone app, which loses
 * its session storage, has only this page. But what saves itself must outlive a tab that is closed.
 */
export function copyWork(copies: Copy[], isPageLeft: boolean) {
  const text = JSON.stringify([copies, isPageLeft]);
  if (text === lastCopies) return;
  lastCopies = text;
  unlock();
  for (const store of stores()) store.removeItem(COPY_KEY);
  if (copies.length && !isPageLeft) lockCopies();
  for (const { name, version, savesItself } of copies) {
    const isForDevice = isNative() || (isPageLeft && savesItself);
    const isKept = stores()
      .filter((store) => isForDevice || store === sessionStore())
      .map((store) => ({ store, key: COPY_KEY }))
      .some((place) => write(place, owner(), name, [...versionsIn(place, owner(), name), version]));
    if (!isKept) console.error('Unsaved work could not be kept');
  }
}

/** Keeps work that no form holds any more, beside what else is kept under the name. */
export const keepAlso = (name: string, value: unknown) =>
  change(owner(), name, (versions) => [...versions, value]);

/**
 * Whether a text goes on from one that was kept, both HTML: the page may have ended just as that was saved,
 * and another device has added to it since.
 */
export const goesOnFrom = (text: unknown, kept: unknown) =>
  typeof text === 'string' &&
  typeof kept === 'string' &&
  text.startsWith(kept.replace(/(<\/\w+>)+$/, ''));

/** What was kept when the member's last session ended, for the form that opens first. */
export function useKeptWork<Work>(name: string, like: Work) {
  const [work] = useState(() => keptWork(name, like));
  const [kept] = useState(work.read);
  useEffect(() => work.forget(), [work]);
  return kept;
}
