import { MEMBER_ID } from 'lib/session/keys';
import { getMainDomain } from 'lib/session/mainDomain';
import { anyLocalStore, sessionStore } from 'lib/session/storage';
import { useEffect, useState } from 'react';
import { LocalStorageKey } from '../hooks/useLocalStorage';
import { parseJSON } from '../parseJSON';
import { fitting } from './fitting';

/** What was unsaved when a session ended, by its name. Each tab may have kept a version. */
type KeptWork = Record<string, unknown[]>;

/** Members of several organisations may share a device, and an id. */
const owner = () => `${getMainDomain()} ${sessionStore()?.getItem(MEMBER_ID)}`;

type Kept = Partial<Record<string, KeptWork>>;

/** Once the device's storage is full, as with what framed pages keep there, the tab's own helps. */
const stores = () => [anyLocalStore(), sessionStore()].filter((store) => store !== undefined);

function readAll(store: Storage): Kept {
  const all = parseJSON(store.getItem(LocalStorageKey.keptWork));
  return typeof all === 'object' ? { ...all } : {};
}

/** The versions of one piece of work. */
const versionsOf = (member: string, name: string) =>
  stores().flatMap((store) => {
    const versions: unknown = readAll(store)[member]?.[name];
    return Array.isArray(versions) ? versions : [];
  });

/** Returns whether the store had room for them. */
function write(store: Storage, member: string, name: string, versions: unknown[]): boolean {
  const { [member]: work, ...otherMembers } = readAll(store);
  const { [name]: old, ...others } = work ?? {};
  if (!old && !versions.length) return true;
  const next = versions.length ? { ...others, [name]: versions } : others;
  const all = Object.keys(next).length ? { ...otherMembers, [member]: next } : otherMembers;
  try {
    store.setItem(LocalStorageKey.keptWork, JSON.stringify(all));
    return true;
  } catch {
    return false;
  }
}

function change(member: string, name: string, update: (versions: unknown[]) => unknown[]) {
  const versions = update(versionsOf(member, name));
  const keeper = stores().find((store) => write(store, member, name, versions));
  if (!keeper) return console.error('Unsaved work could not be kept');
  for (const store of stores()) if (store !== keeper) write(store, member, name, []);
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
  return {
    name,
    read: () => usable(versionsOf(member, name))[0],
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
