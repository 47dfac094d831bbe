import { found } from '../guards';
import type { Resolvers } from './types';

export const forms: Resolvers = {
  Query: {
    getForm: (_, { formId, getFolders }, { store }) => ({
      ...found(store.forms.get(formId), 'Form'),
      folders: getFolders ? store.folders.filter((folder) => folder.formId === formId) : null,
    }),
    getForms: (_, __, { store }) => store.forms.all(),
    getSearchableFormsForUser: (_, __, { store }) =>
      store.forms.filter(({ searchable }) => searchable),
  },

  Form: {
    status: () => 'active',
    canCreatePost: ({ canCreateFolder }) => canCreateFolder,
  },

  FormField: {
    status: () => 'active',
    editable: ({ type }) => type !== 'label',
  },
};
