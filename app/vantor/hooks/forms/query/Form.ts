import type { formDetailsFieldsFragment } from 'app/vantor/gql/generated/operations';

type Details = formDetailsFieldsFragment;

/** A field of a form. Which settings and choices it has depends on its type. */
export interface FormField extends Omit<Details['fields'][number], 'options' | 'values'> {
  options?: Record<string, unknown> | null;
  values?: unknown;
}

/** The template that defines a post's fields. */
export interface Form extends Omit<Details, 'fields'> {
  fields: FormField[];
}

/** Versions of the same field: neither its name nor its type ever changes. */
export const isSameField = (a: FormField, b: FormField) => a.name === b.name && a.type === b.type;
