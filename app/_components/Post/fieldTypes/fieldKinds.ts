/*
 * Describes each type of field in one table, keyed by `FieldType`: its name, labels, search,
 * settings, whether an author is asked for it, and the rules for its value. Most of an entry is
 * plain data, but `isAsked` is a function, because for some types the answer depends on how the
 * single field is set up. Entries share constants for common search setups and predicates, so a
 * change to one of these reaches every type that uses it.
 */
import { fieldChoices } from 'app/_helpers/fieldChoices';
import type { PhraseId } from 'app/_translate';
import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import { type ByFieldType, FieldType } from './FieldType';
import {
  contact,
  dataSetRows,
  eventDatetime,
  files,
  mentions,
  metadata,
  plainValue,
  prerequisites,
  richText,
  type ValueRules,
  viewerInput,
} from './valueRules';

export type LabelType = 'input' | 'post' | 'search';
/**
 * `none` is a rule in its own right and not the same as having no initial rule, which `FieldKind`
 * expresses with null.
 */
export type SearchRule =
  'string' | 'range' | 'dropdown' | 'radio' | 'checkbox' | 'dataset_select' | 'none';

/** What posts and the form builder must know of a type of field, besides its components. */
interface FieldKind {
  /** What the form builder calls it. */
  name: PhraseId;
  /** The labels that an administrator can set. */
  labels: readonly LabelType[];
  /** How search can offer it, and how it offers a new field. */
  search: { rules: readonly SearchRule[]; initial: SearchRule | null };
  /** Settings that several types have. `FormFieldCardOptions` has those of a single type. */
  settings: readonly ('choices' | 'pattern')[];
  /** Whether a post's author can fill it in. If not, it must not block publishing. */
  isAsked: (field: FormField) => boolean;
  /**
   * Types can share these rules and still differ elsewhere. Attachments, files, images and private
   * videos all use `files`, yet they don't all have the same search setup.
   */
  value: ValueRules;
}

/**
 * Used by every type but the viewer input, which has no labels to set. `as const` keeps the
 * entries as literals; as plain strings they wouldn't fit `LabelType`.
 */
export const allLabels = ['input', 'post', 'search'] as const;

/**
 * Here too `as const` matters, since a widened `string` would not be a `SearchRule`.
 */
const asText = { rules: ['string', 'none'], initial: 'string' } as const;
const asRange = { rules: ['range', 'none'], initial: 'range' } as const;
/**
 * Offers no rules, like `withoutRule`, but starts a new field with `none` instead of null. The two
 * can't be swapped without changing what a new field starts with.
 */
const notSearchable = { rules: [], initial: 'none' } as const;
const withoutRule = { rules: [], initial: null } as const;

/**
 * For types that an author can fill in however the field is configured.
 */
const always = () => true;
/**
 * For the viewer input, which readers answer instead of the author, and for the label. Since
 * neither is asked for, neither may block publishing.
 */
const never = () => false;

/** The server fills in the default, and the input is hidden. */
const unlessFixed = ({ options }: FormField) => !options?.default_value;

/**
 * The first three entries offer the same search rules and differ in where they start: `input` with
 * `string`, the integer and the decimal with `range`. They are also the only ones with a `pattern`
 * setting, and they aren't asked for once a default value is set, because their input is then
 * hidden.
 */
export const fieldKinds: ByFieldType<FieldKind> = {
  [FieldType.input]: {
    name: 'input',
    labels: allLabels,
    search: { rules: ['string', 'range', 'none'], initial: 'string' },
    settings: ['pattern'],
    isAsked: unlessFixed,
    value: plainValue,
  },
  [FieldType.inputLong]: {
    name: 'integer',
    labels: allLabels,
    search: { rules: ['string', 'range', 'none'], initial: 'range' },
    settings: ['pattern'],
    isAsked: unlessFixed,
    value: plainValue,
  },
  [FieldType.inputDouble]: {
    name: 'decimal',
    labels: allLabels,
    search: { rules: ['string', 'range', 'none'], initial: 'range' },
    settings: ['pattern'],
    isAsked: unlessFixed,
    value: plainValue,
  },
  [FieldType.textarea]: {
    name: 'rich_text_area',
    labels: allLabels,
    search: notSearchable,
    settings: [],
    isAsked: always,
    value: richText,
  },
  [FieldType.dropdown]: {
    name: 'dropdown',
    labels: allLabels,
    search: { rules: ['dropdown', 'radio', 'checkbox', 'none'], initial: 'dropdown' },
    settings: ['choices'],
    // With no choices there is nothing to pick, so an empty dropdown must not hold up publishing.
    // A single choice is enough for it to be asked.
    isAsked: ({ values }) => fieldChoices(values).length > 0,
    value: plainValue,
  },
  [FieldType.eventDatetime]: {
    name: 'event_datetime_field',
    labels: allLabels,
    search: asRange,
    settings: [],
    isAsked: always,
    value: eventDatetime,
  },
  [FieldType.date]: {
    name: 'date',
    labels: allLabels,
    search: asRange,
    settings: [],
    isAsked: always,
    value: plainValue,
  },
  [FieldType.viewerInput]: {
    name: 'special_viewer_input',
    labels: [],
    search: notSearchable,
    settings: [],
    isAsked: never,
    value: viewerInput,
  },
  [FieldType.label]: {
    name: 'label',
    labels: allLabels,
    search: asText,
    settings: [],
    isAsked: never,
    value: plainValue,
  },
  [FieldType.mention]: {
    name: 'mention',
    labels: allLabels,
    search: asText,
    settings: [],
    isAsked: always,
    value: mentions,
  },
  [FieldType.contact]: {
    name: 'contact',
    labels: allLabels,
    search: notSearchable,
    settings: [],
    isAsked: always,
    value: contact,
  },
  [FieldType.altPostId]: {
    name: 'alt_post_id',
    labels: allLabels,
    search: notSearchable,
    settings: [],
    isAsked: always,
    value: plainValue,
  },
  [FieldType.atoms]: {
    name: 'attachments',
    labels: allLabels,
    search: notSearchable,
    settings: [],
    isAsked: always,
    value: files,
  },
  [FieldType.files]: {
    name: 'files',
    labels: allLabels,
    search: withoutRule,
    settings: [],
    isAsked: always,
    value: files,
  },
  [FieldType.images]: {
    name: 'images',
    labels: allLabels,
    search: asText,
    settings: [],
    isAsked: always,
    value: files,
  },
  [FieldType.videoPrivate]: {
    name: 'video_private',
    labels: allLabels,
    search: asText,
    settings: [],
    isAsked: always,
    value: files,
  },
  [FieldType.prerequisites]: {
    name: 'prereq_ids',
    labels: allLabels,
    search: notSearchable,
    settings: [],
    isAsked: always,
    value: prerequisites,
  },
  [FieldType.checkbox]: {
    name: 'checkbox',
    labels: allLabels,
    search: withoutRule,
    settings: [],
    isAsked: always,
    value: plainValue,
  },
  [FieldType.datasetSelect]: {
    name: 'multi_field_autoselect',
    labels: allLabels,
    search: { rules: ['dataset_select', 'none'], initial: 'dataset_select' },
    settings: [],
    // Asked for only once a data set is assigned, so a field without one doesn't block publishing.
    // An id of 0 or an empty text counts as not assigned.
    isAsked: ({ options }) => Boolean(options?.data_set_id),
    value: dataSetRows,
  },
  [FieldType.metadata]: {
    name: 'metadata',
    labels: allLabels,
    search: withoutRule,
    settings: [],
    isAsked: always,
    value: metadata,
  },
};
