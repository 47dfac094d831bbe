/*
 * Answers queries about the store's forms and hands edits to the editForm functions. Updating,
 * copying and deleting go through formOf, so they fail on a deleted form, while getForm doesn't
 * make that check.
 */
import { copyForm, deleteForm, saveFieldAsTemplate, updateForm } from '../forms/editForm';
import { found } from '../guards';
import type { Store } from '../store';
import type { Resolvers } from './types';

function formOf({ forms }: Store, id: number) {
  // A deleted form counts as not found, just like an unknown id.
  const form = forms.get(id);
  return found(form?.deleted ? undefined : form, 'Form');
}

export const forms: Resolvers = {
  Query: {
    // Deleted folders follow the current ones. A null means that folders weren't asked for, an
    // empty list that no folder uses the form.
    getForm: (_, { formId, getFolders }, { store }) => ({
      ...found(store.forms.get(formId), 'Form'),
      folders: getFolders
        ? [store.folders, store.deletedFolders].flatMap((folders) =>
            folders.filter((folder) => folder.formId === formId),
          )
        : null,
    }),
    getForms: (_, __, { store }) => store.forms.filter(({ deleted }) => !deleted),
    getSearchableFormsForUser: (_, __, { store }) =>
      store.forms.filter(({ searchable, deleted }) => searchable && !deleted),
  },

  Mutation: {
    updateForm: (_, { input }, { store }) => updateForm(store, formOf(store, input.formId), input),
    copyForm: (_, { input }, { store }) => copyForm(store, formOf(store, input.formId), input.name),
    deleteForm: (_, { input }, { store }) => deleteForm(store, formOf(store, input.formId)),
    crateFormFieldTemplateFromField: (_, { input }, { store }) => saveFieldAsTemplate(store, input),
  },

  Form: {
    status: () => 'active',
    // Permission to post follows the form's canCreateFolder setting.
    canCreatePost: ({ canCreateFolder }) => canCreateFolder,
  },

  FormField: {
    status: () => 'active',
    editable: ({ type }) => type !== 'label',
  },
};
