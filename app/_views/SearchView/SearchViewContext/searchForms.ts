import type { PhraseId } from 'app/_translate';
import type { Form, FormField } from 'app/vantor/hooks/forms/query/Form';
import type { FormChoice } from 'app/vantor/hooks/forms/query/useFormChoices';
import type { Filters } from '../SearchContext/searchState';

export const ALL_FORMS = 0;

/** The filters that apply to every form, with the labels of their chips. */
const additionalFilters = {
  adv_has_file: 'search_chip_file',
  adv_has_image: 'search_chip_image',
  adv_has_video: 'search_chip_video',
  adv_include_archived: 'search_chip_archived',
  adv_start: 'start_date',
  adv_end: 'end_date',
  adv_members: 'members',
  adv_loops: 'rooms',
} as const satisfies Record<string, PhraseId>;

export type AdditionalFilter = keyof typeof additionalFilters;

export const hasAdditionalFilterOptions = (filters: Filters) =>
  [...filters.keys()].some((key) => Object.hasOwn(additionalFilters, key));

export const noAdditionalFilters = Object.fromEntries(
  Object.keys(additionalFilters).map((name) => [name, '']),
);

/** The forms that the member may search. Rooms, profiles and private posts are open to all. */
export const getConsideredForms = (
  forms: readonly FormChoice[],
  allowed: readonly { id: number }[],
) =>
  forms.filter(
    ({ id, type, name }) =>
      allowed.some((form) => form.id === id) ||
      ['loop', 'profile'].includes(type) ||
      name === 'Private Post',
  );

export const getFormOptions = (forms: readonly FormChoice[], allLabel: string) => [
  { label: allLabel, value: ALL_FORMS },
  ...forms
    .filter(({ searchable }) => searchable)
    .map(({ id, name }) => ({ label: name, value: id })),
];

/** A form's searchable fields. A profile form also gets the option to find disabled members. */
export function getFields(form: Form | undefined, disabledUsersLabel: string): FormField[] {
  const fields = form?.fields.filter(({ searchType }) => searchType !== 'none') ?? [];
  if (form?.type !== 'profile') return fields;
  const disabledUsers: FormField = {
    __typename: 'FormField',
    id: Math.max(0, ...form.fields.map(({ id }) => id)) + 1,
    name: 'adv_search_disabled',
    searchType: 'boolean',
    type: 'checkbox',
    security: 'all',
    status: 'visible',
    values: 1,
    label: {
      __typename: 'FormFieldLabel',
      search: disabledUsersLabel,
      input: null,
      inputSearch: null,
      post: null,
      buttonLabelLabel: null,
    },
    editable: true,
    required: false,
    validationRegex: null,
    searchRules: null,
  };
  return [...fields, disabledUsers];
}

export const getFieldLabels = (
  fields: readonly FormField[],
  translate: (id: PhraseId) => string,
): ReadonlyMap<string, string> =>
  new Map([
    ...fields.map(({ name, label }) => [name, label.search ?? ''] as const),
    ...Object.entries(additionalFilters).map(([key, id]) => [key, translate(id)] as const),
  ]);
