import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { getSearchDataEntity } from 'app/vantor/hooks/search/searchEntities';
import type { FieldProps } from '../FieldProps';

export const rowValue = ({ typeSpecificProps }: SearchEntity) =>
  String(typeSpecificProps?.value ?? '');

const asNumbers = (a: string, b: string) => Number.parseInt(a, 10) - Number.parseInt(b, 10);
const asTexts = (a: string, b: string) => Number(a > b) - Number(a < b);

/** Search results in the field's order, with the same ids as saved rows so none is picked twice. */
export function offeredRows(results: SearchEntity[], options: FieldProps['options']) {
  const rows = results.map((row) => getSearchDataEntity({ name: row.label, value: rowValue(row) }));
  if (!options?.orderByValue) return rows;
  const compare = options.orderAsNumber ? asNumbers : asTexts;
  const direction = options.order === 'desc' ? -1 : 1;
  return rows.sort((a, b) => direction * compare(rowValue(a), rowValue(b)));
}
