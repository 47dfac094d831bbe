import { MEMBER_ID } from 'lib/session/keys';
import { getMainDomain } from 'lib/session/mainDomain';
import { anyLocalStore, sessionStore } from 'lib/session/storage';
import { useEffect, useState } from 'react';
import { LocalStorageKey } from '../hooks/useLocalStorage';
import { parseJSON } from '../parseJSON';
import { fitting } from './fitting';

/** What was unsaved when a session ended, by its name. */
type KeptWork = Record<string, unknown>;

/** Members of several organisations may share a device, and an id. */
const owner = () => `${getMainDomain()} ${sessionStore()?.getItem(MEMBER_ID)}`;

function readAll(): Partial<Record<string, KeptWork>> {
  const all = parseJSON(anyLocalStore()?.getItem(LocalStorageKey.keptWork));
  return typeof all === 'object' ? { ...all } : {};
}

function change(member: string, update: (work: KeptWork) => KeptWork) {
  const all = readAll();
  const work = update(all[member] ?? {});
  const { [member]: _, ...others } = all;
  const next = Object.keys(work).length ? { ...others, [member]: work } : others;
  try {
    anyLocalStore()?.setItem(LocalStorageKey.keptWork, JSON.stringify(next));
  } catch (error) {
    console.error('Unsaved work could not be kept', error);
  }
}

/**
 * A place on this device for one piece of the member's work. It stays theirs, so that what is kept
 * during a sign-out or a switch of accounts never reaches the next member. Only what is `like` the
 * example comes back: an older release may have written it, or anybody at the device.
 */
export function keptWork<Work>(name: string, like: Work) {
  const member = owner();
  return {
    name,
    read: () => fitting(readAll()[member]?.[name], like),
    keep: (work: Work) => change(member, (all) => ({ ...all, [name]: work })),
    forget: () => change(member, ({ [name]: _, ...others }) => others),
  };
}

/** Keeps work on this device until the same member opens its form again. */
export const keepWork = (name: string, value: unknown) => keptWork(name, value).keep(value);

/** What was kept when the member's last session ended, for the form that opens first. */
export function useKeptWork<Work>(name: string, like: Work) {
  const [work] = useState(() => keptWork(name, like));
  const [kept] = useState(work.read);
  useEffect(() => work.forget(), [work]);
  return kept;
}
