import { isRecord } from 'lib/isRecord';
import { getCookie, MEMBER_ID } from 'lib/session/keys';
import { getMainDomain } from 'lib/session/mainDomain';
import { anyLocalStore, localStore, sessionStore } from 'lib/session/storage';
import { useEffect, useState } from 'react';
import { LocalStorageKey } from '../hooks/useLocalStorage';
import { parseJSON } from '../parseJSON';
import { fitting } from './fitting';

const KEY = LocalStorageKey.keptWork;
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

function readAll(store: Storage): Kept {
  const all = parseJSON(store.getItem(KEY));
  return isRecord(all) ? (all as Kept) : {};
}

/** Returns whether the store had room. */
function writeAll(store: Storage, all: Kept): boolean {
  try {
    if (Object.keys(all).length) store.setItem(KEY, JSON.stringify(all));
    else store.removeItem(KEY);
    return true;
  } catch {
    return false;
  }
}

/** The versions of one piece of work. */
const versionsOf = (member: string, name: string) =>
  stores().flatMap((store) => {
    const versions: unknown = readAll(store)[member]?.[name]?.versions;
    return Array.isArray(versions) ? versions : [];
  });

/** Returns whether the store had room for them. */
function write(store: Storage, member: string, name: string, versions: unknown[]): boolean {
  const { [member]: work, ...otherMembers } = readAll(store);
  const { [name]: old, ...others } = work ?? {};
  if (!old && !versions.length) return true;
  const next = versions.length ? { ...others, [name]: { keptAt: Date.now(), versions } } : others;
  const isLeft = Object.keys(next).length > 0;
  return writeAll(store, isLeft ? { ...otherMembers, [member]: next } : otherMembers);
}

/** Keeps the work in the first of the places that has room. */
function change(
  member: string,
  name: string,
  update: (versions: unknown[]) => unknown[],
  places = stores(),
) {
  const versions = update(versionsOf(member, name));
  const keeper = places.find((store) => write(store, member, name, versions));
  if (!keeper) return console.error('Unsaved work could not be kept');
  for (const store of places) if (store !== keeper) write(store, member, name, []);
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
  ...new Set(stores().flatMap((store) => Object.keys(readAll(store)[owner()] ?? {}))),
];

/** Whether anything is kept for whoever would sign out of this tab. */
export const isWorkKept = () =>
  stores().some((store) => ownersInTab().some((member) => readAll(store)[member]));

/** Leaves nothing on this device of whoever signs out of this tab. */
export function forgetAllWork() {
  for (const store of stores()) {
    const all = readAll(store);
    for (const member of ownersInTab()) delete all[member];
    writeAll(store, all);
  }
}

/** Moves the member's work from the device to this tab, with which it ends. */
export function keepInTabOnly() {
  const places = stores().reverse();
  for (const name of keptNames()) change(owner(), name, (versions) => versions, places);
}

/** Removes what nobody has come back for. Call it at each start, whoever starts the app. */
export function removeOldWork() {
  // Left there from before the organisation's sessions ended with their tabs.
  if (!localStore()) anyLocalStore()?.removeItem(KEY);
  for (const store of stores()) {
    for (const [member, work] of Object.entries(readAll(store))) {
      for (const [name, entry] of Object.entries(work ?? {})) {
        if (entry && Date.now() - entry.keptAt < LIFETIME) continue;
        // The release before this start's kept lists, which get their time now.
        write(store, member, name, Array.isArray(entry) ? entry : []);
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

/** Keeps work that no form holds any more, beside what else is kept under the name. */
export const keepAlso = (name: string, value: unknown) =>
  change(owner(), name, (versions) => [...versions, value]);

/** What was kept when the member's last session ended, for the form that opens first. */
export function useKeptWork<Work>(name: string, like: Work) {
  const [work] = useState(() => keptWork(name, like));
  const [kept] = useState(work.read);
  useEffect(() => work.forget(), [work]);
  return kept;
}
