import type { Context } from '../context';
import { found } from '../guards';
import type { Form, FormField } from '../store/forms';
import type { Resolvers } from './types';

export const forms: Resolvers = {
  Query: {
    getForm: (_: unknown, { formId, getFolders }: FormArgs, { store }: Context) => ({
      ...found(store.forms.get(formId), 'Form'),
      folders: getFolders ? store.folders.filter((folder) => folder.formId === formId) : null,
    }),
    getForms: (_: unknown, __: object, { store }: Context) => store.forms.all(),
    getSearchableFormsForUser: (_: unknown, __: object, { store }: Context) =>
      store.forms.filter(({ searchable }) => searchable),
  },

  Form: {
    status: () => 'active',
    canCreatePost: ({ canCreateFolder }: Form) => canCreateFolder,
  },

  FormField: {
    status: () => 'active',
    editable: ({ type }: FormField) => type !== 'label',
  },
};

interface FormArgs {
  formId: number;
  getFolders?: boolean;
}
