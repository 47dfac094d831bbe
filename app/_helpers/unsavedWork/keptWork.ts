import { MEMBER_ID } from 'lib/session/keys';
import { getMainDomain } from 'lib/session/mainDomain';
import { anyLocalStore, sessionStore } from 'lib/session/storage';
import { useEffect, useState } from 'react';
import { LocalStorageKey } from '../hooks/useLocalStorage';
import { parseJSON } from '../parseJSON';

/** What was unsaved when a session ended, by its name. */
type KeptWork = Record<string, unknown>;

/** Members of several organisations may share a device, and an id. */
const owner = () => `${getMainDomain()} ${sessionStore()?.getItem(MEMBER_ID)}`;

function readAll(): Partial<Record<string, KeptWork>> {
  const all = parseJSON(anyLocalStore()?.getItem(LocalStorageKey.keptWork));
  return typeof all === 'object' ? { ...all } : {};
}

function change(update: (work: KeptWork) => KeptWork) {
  const all = readAll();
  const work = update(all[owner()] ?? {});
  const { [owner()]: _, ...others } = all;
  const next = Object.keys(work).length ? { ...others, [owner()]: work } : others;
  try {
    anyLocalStore()?.setItem(LocalStorageKey.keptWork, JSON.stringify(next));
  } catch (error) {
    console.error('Unsaved work could not be kept', error);
  }
}

/** Keeps work on this device until the same member opens its form again. */
export const keepWork = (name: string, value: unknown) =>
  change((work) => ({ ...work, [name]: value }));

const readKeptWork = (name: string): unknown => readAll()[owner()]?.[name];

/** What was kept when the member's last session ended, for the form that opens first. */
export function useKeptWork<Work>(name: string): Work | undefined {
  const [kept] = useState(() => readKeptWork(name) as Work | undefined);
  useEffect(() => {
    if (kept !== undefined) change(({ [name]: _, ...others }) => others);
  }, [kept, name]);
  return kept;
}
