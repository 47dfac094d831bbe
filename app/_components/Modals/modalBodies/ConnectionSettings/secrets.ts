import { isEqual } from 'app/_helpers/isEqual';
import type { ConnectionSettings } from 'app/vantor/hooks/settings/query/ExternalSync';

const SECRET_KEY = /secret|token|passw(or)?d|pwd|passphrase|private_?key|api_?key|credential/i;

/** Whether the value under this key must never be displayed. */
export const isSecretKey = (key: string) => SECRET_KEY.test(key);

export const isObject = (value: unknown): value is ConnectionSettings =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const holdsSecrets = (value: unknown): boolean =>
  typeof value === 'object' &&
  value !== null &&
  Object.entries(value).some(([key, entry]) => isSecretKey(key) || holdsSecrets(entry));

/** A list that holds secrets is hidden whole: its items couldn't be matched again after an edit. */
const isHidden = (key: string, value: unknown) =>
  isSecretKey(key) || (Array.isArray(value) && holdsSecrets(value));

/** A copy that may be displayed. */
export const withoutSecrets = (settings: ConnectionSettings): ConnectionSettings =>
  Object.fromEntries(
    Object.entries(settings)
      .filter(([key, value]) => !isHidden(key, value))
      .map(([key, value]) => [key, isObject(value) ? withoutSecrets(value) : value]),
  );

/** Adds the secrets that `withoutSecrets` removed from `stored`, except those entered anew. */
function withSecretsOf(stored: unknown, edited: unknown): unknown {
  if (!isObject(stored) || !isObject(edited)) return edited;
  const kept = Object.entries(stored).filter(([key, value]) => isHidden(key, value));
  const entered = Object.entries(edited).map(([key, value]) => [
    key,
    isSecretKey(key) ? value : withSecretsOf(stored[key], value),
  ]);
  return Object.fromEntries([...kept, ...entered]);
}

interface TextEdit {
  /** The settings when the text was first displayed. */
  opened: ConnectionSettings;
  /** The parsed text before and after the edit. */
  before: ConnectionSettings;
  after: ConnectionSettings;
  /** Removing a key from the text restores its value in `opened` instead of deleting it. */
  keepsRemoved?: boolean;
}

/**
 * Applies an edit of the settings' JSON text, from which secrets were left out. Only keys that the
 * edit touched change, so that changes made by other controls stay.
 */
export function applyTextEdit(
  settings: ConnectionSettings,
  { opened, before, after, keepsRemoved = false }: TextEdit,
): ConnectionSettings {
  const next = new Map(Object.entries(settings));
  for (const key of Object.keys(before)) {
    if (Object.hasOwn(after, key)) continue;
    const isRestored = Object.hasOwn(opened, key) && (keepsRemoved || isHidden(key, opened[key]));
    if (isRestored) next.set(key, opened[key]);
    else next.delete(key);
  }
  for (const [key, value] of Object.entries(after)) {
    if (isEqual(value, before[key])) continue;
    next.set(key, isSecretKey(key) ? value : withSecretsOf(opened[key], value));
  }
  return Object.fromEntries(next);
}
