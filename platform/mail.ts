import type { Context } from './context';
import { csvOf } from './csv';
import { failure } from './guards';

/**
 * Without commas, since a member's addresses are also sent as one comma-separated text. Only one dot
 * can match the pattern's, so that a text full of dots isn't tried from each of them.
 */
export const isEmailAddress = (text: string) => /^[^\s@,]+@[^\s@,][^\s@,.]*\.[^\s@,]+$/.test(text);

/** Mails a CSV to one address, or several separated by commas, as in a member's `email`. */
export function mailReport({ store }: Context, email: string, subject: string, rows: unknown[][]) {
  const addresses = email.split(',').map((address) => address.trim());
  if (!addresses.every(isEmailAddress)) throw failure('Not an email address', 'BAD_USER_INPUT');
  for (const to of addresses) store.mails.push({ to, subject, values: {}, csv: csvOf(rows) });
  return true;
}
