import { parseCSV } from 'app/_helpers/parseCSV';

export const CSV_UNREADABLE = 'Error parsing members CSV';
const WRONG_COLUMNS =
  'Incorrect column names for badges import. Please use only either user_id or email';

const Column = { userId: 'user_id', email: 'email' } as const;

/** Extracts members from a CSV with a `user_id` column, an `email` column, or both. */
export function membersInCSV(text: string) {
  const [header, ...rows] = parseCSV(text);
  if (!header) throw new Error(CSV_UNREADABLE);
  const known: string[] = Object.values(Column);
  if (header.some((name) => !known.includes(name))) throw new Error(WRONG_COLUMNS);

  const cellsOf = (name: string) => {
    const index = header.indexOf(name);
    return rows.map((row) => row[index] ?? '');
  };
  const emails = cellsOf(Column.email).filter(Boolean);
  const userIds = cellsOf(Column.userId)
    .map((cell) => Number.parseInt(cell, 10))
    .filter(Boolean);
  return { emails: [...new Set(emails)], userIds: [...new Set(userIds)] };
}
