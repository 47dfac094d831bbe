/*
 * Translates between the one security value stored on a field and the separate rights to edit and
 * to view it. The table serves reading and getCompositeSecurityValue writing, so the two must stay
 * exact inverses.
 */
import type { EditedField } from '../FormBuilderContext/editedForm';

type FieldSecurity = NonNullable<EditedField['security']>;

/** Who may do one thing with a field. */
export type Access = 'all' | 'owners_only';
export type Action = 'createEdit' | 'view';
type Rights = Record<Action, Access>;

const rights: Record<FieldSecurity, Rights> = {
  all: { createEdit: 'all', view: 'all' },
  owners_only: { createEdit: 'owners_only', view: 'owners_only' },
  owners_only_view: { createEdit: 'all', view: 'owners_only' },
  owners_only_create_edit: { createEdit: 'owners_only', view: 'all' },
};

/** What a stored value means. Unknown values restrict nothing. */
export const rightsOf = (security?: string): Rights =>
  new Map<string | undefined, Rights>(Object.entries(rights)).get(security) ?? rights.all;

/**
 * Equal rights share their name with the stored value. Otherwise one is restricted: view 'all'
 * means that createEdit is the restricted one, giving 'owners_only_create_edit'.
 */
export function getCompositeSecurityValue({ createEdit, view }: Rights): FieldSecurity {
  if (createEdit === view) return view;
  return view === 'all' ? 'owners_only_create_edit' : 'owners_only_view';
}
