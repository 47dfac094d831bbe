import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { FieldType } from '../fieldTypes/FieldType';
import { savedForm } from '../PostContext/savedValue';
import { PostMode } from '../PostContext/types';

interface Shown extends Pick<FormField, 'name' | 'type'>, Partial<Pick<FormField, 'security'>> {
  saved: KnownPost | null;
  mode: PostMode;
  /** Whether the member administers the post's room. */
  isAdmin: boolean;
}

/** With a saved post, search mode shows only the fields that it has values for. */
const isSearchable = ({ saved, name, type }: Shown) =>
  saved === null ||
  type === FieldType.label ||
  name === FieldType.viewerInput ||
  name in savedForm(saved);

/** Whether a member gets to see a field of a post. */
export function shouldShow(field: Shown): boolean {
  const { mode, security, isAdmin } = field;
  const isForOwners =
    security === 'owners_only' ||
    (security === 'owners_only_view' && mode === PostMode.view) ||
    (security === 'owners_only_create_edit' && (mode === PostMode.add || mode === PostMode.edit));
  return (isAdmin || !isForOwners) && (mode !== PostMode.search || isSearchable(field));
}
