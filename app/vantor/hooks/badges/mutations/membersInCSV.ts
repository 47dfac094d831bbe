import { parseCSV } from 'app/_helpers/parseCSV';
import { PhraseError } from 'app/_translate/PhraseError';

const Column = { userId: 'user_id', email: 'email' } as const;

/** Throws rather than guess a member or leave one out. */
function userIdIn(cell: string) {
  const id = /^\s*\d+\s*$/.test(cell) ? Number(cell) : 0;
  if (!id) throw new PhraseError('badge_csv_no_id', { text: cell });
  return id;
}

/** Extracts members from a CSV with a `user_id` column, an `email` column, or both. */
export function membersInCSV(text: string) {
  const [header, ...rows] = parseCSV(text);
  if (!header) throw new PhraseError('badge_csv_unreadable');
  const known: string[] = Object.values(Column);
  if (header.some((name) => !known.includes(name))) throw new PhraseError('badge_csv_columns');

  const cellsOf = (name: string) => {
    const index = header.indexOf(name);
    return rows.map((row) => row[index] ?? '');
  };
  const emails = cellsOf(Column.email).filter(Boolean);
  const userIds = cellsOf(Column.userId)
    .filter((cell) => cell.trim())
    .map(userIdIn);
  return { emails: [...new Set(emails)], userIds: [...new Set(userIds)] };
}
