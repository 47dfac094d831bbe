import { dayjs } from 'app/_helpers/dayjs';
import { decodePercent } from 'app/_helpers/searchEncoding';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';

const OPEN = '*';
const dateFormat = 'YYYY-MM-DD';

/** The local calendar day. */
export const formatDay = (date: Date) => dayjs(date).format(dateFormat);

/** The bounds of "[1 TO *]", trimmed. A missing bound is empty. */
export function readRange(value: string) {
  const [from = '', to = ''] = decodePercent(value)
    .replace(/[+[\]]/g, '')
    .split('TO');
  return { from: from.trim(), to: to.trim() };
}

export type Range = ReturnType<typeof readRange>;

export const writeRange = ({ from, to }: Range) =>
  `[${from.trim() || OPEN} TO ${to.trim() || OPEN}]`;

/** The date of a bound, or null if it is open. */
export const dayOf = (bound: unknown) =>
  typeof bound === 'string' && bound && bound !== OPEN ? bound : null;

export const idsOf = (entities: readonly SearchEntity[]) =>
  entities.map(({ typeSpecificProps }) => typeSpecificProps?.id);

const SEPARATOR = ' || ';

/** The filter value for several picked values, and the values in it. */
export const joinValues = (values: readonly unknown[]) => values.join(SEPARATOR);
export const valuesOf = (value: string) => value.split('||').map((one) => one.trim());

/** Turns "12 || 34" into "12,34". */
export const toUserIds = (value: string) => value.replace(/\|+/g, ',').replace(/\s/g, '');
