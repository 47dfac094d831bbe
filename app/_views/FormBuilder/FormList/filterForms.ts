import type { Form } from 'app/vantor/hooks/forms/query/Form';

interface FilterOptions<Listed> {
  searchText: string;
  forms: readonly Listed[];
}

/** The forms whose name, id or type contains the text, ignoring case. */
export function filterForms<
  Listed extends Pick<Form, 'id'> & Partial<Pick<Form, 'name' | 'type'>>,
>({ searchText, forms }: FilterOptions<Listed>): Listed[] {
  const wanted = searchText.toLowerCase();
  return forms.filter(({ id, name, type }) =>
    [name, String(id), type].some((text) => (text ?? '').toLowerCase().includes(wanted)),
  );
}
