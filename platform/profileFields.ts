import type { Actor } from './context';
import { failure } from './guards';
import { type FileInput, saveFiles, usableFiles } from './posts/contentInput';
import { dataSetRowsIn, FILE_FIELDS, mentionsIn } from './posts/formValues';
import type { Store } from './store';
import type { FormField } from './store/forms';
import { isAdministrator, type Member } from './store/members';
import { appIdOf } from './store/organisation';

/** Set through the member's account, never through the profile form. */
const READ_ONLY = ['email', 'external_user'];

const profileFields = (store: Store) =>
  store.forms.get(Number(store.organisation.settings.profile_form_id))?.fields ?? [];

/** Whether an outside directory's text can be the value of this profile field. */
export const isTextField = (store: Store, fieldName: string) =>
  !READ_ONLY.includes(fieldName) &&
  profileFields(store).some(
    ({ name, type }) => name === fieldName && ['input', 'dropdown'].includes(type),
  );

/** The values of restricted fields are only sent to their owner and to administrators. */
export function readableProfileValues(store: Store, viewer: Member, owner: Member) {
  if (viewer.id === owner.id || isAdministrator(viewer)) return owner.customFormFields;
  const restricted = profileFields(store).filter(({ security }) => security !== 'all');
  return Object.fromEntries(
    Object.entries(owner.customFormFields).filter(
      ([key]) => !restricted.some(({ name }) => name === key),
    ),
  );
}

const filesIn = (values: Member['customFormFields'], { name }: FormField) =>
  (values[name]?.value ?? []) as FileInput[];

/** Whether a profile field that the viewer may read holds this file. */
export function showsProfileFile(store: Store, viewer: Member, fileId: number): boolean {
  const fileFields = profileFields(store).filter(({ type }) => FILE_FIELDS.has(type));
  return store.members.all().some((owner) => {
    const values = readableProfileValues(store, viewer, owner);
    return fileFields.some((field) => filesIn(values, field).some(({ id }) => id === fileId));
  });
}

/** Checks the values that the profile's editors reported, and converts them to their stored form. */
export function profileChangesIn(
  actor: Actor,
  owner: Member,
  reported: unknown,
): Member['customFormFields'] {
  const { store, member } = actor;
  return Object.fromEntries(
    Object.entries(reported ?? {}).map(([name, value]) => {
      const field = profileFields(store).find((one) => one.name === name);
      if (!field) throw failure(`The profile has no field "${name}"`, 'BAD_USER_INPUT');
      if (READ_ONLY.includes(name) || (field.security !== 'all' && !isAdministrator(member))) {
        throw failure(`You may not change "${name}"`, 'FORBIDDEN');
      }
      return [name, { name, value: storedValue(actor, owner, field, value) }];
    }),
  );
}

function storedValue(actor: Actor, owner: Member, field: FormField, value: unknown) {
  const { store } = actor;
  // Null rather than an empty list, which the profile would show as a row without a value.
  if (value === '' || value === null) return null;
  if (field.type === 'mention') return mentionsIn(store, value);
  if (field.type === 'dataset_select') return dataSetRowsIn(store, field, value);
  if (!FILE_FIELDS.has(field.type)) return value;

  const attached = filesIn(owner.customFormFields, field);
  const usable = usableFiles(
    actor,
    attached.map(({ id }) => id),
  );
  const files = store.attachments.pick(saveFiles(usable, value as FileInput[]));
  if (files.length === 0) return null;
  return files.map((file) => ({ appId: appIdOf(store), ...file, draft: false }));
}
