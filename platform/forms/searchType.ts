/** How search offers a field; it follows from the field's type and its search rule. */
export function searchTypeOf(type: string, searchRules?: string | null): string {
  if (!searchRules || searchRules === 'none') return 'none';
  if (searchRules === 'range') return type.includes('date') ? 'dateRange' : 'inputRange';
  if (type === 'checkbox') return 'boolean';
  if (type === 'mention') return 'mention';
  return searchRules;
}
