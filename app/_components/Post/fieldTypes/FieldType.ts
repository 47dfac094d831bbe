/** The kinds of fields in a form, as the server names them. */
export const FieldType = {
  title: 'title',
  input: 'input',
  inputLong: 'input_long',
  inputDouble: 'input_double',
  textarea: 'textarea',
  dropdown: 'dropdown',
  eventDatetime: 'event_datetime',
  date: 'date',
  viewerInput: 'viewer_input',
  label: 'label',
  mention: 'mention',
  contact: 'contact',
  altPostId: 'alt_post_id',
  atoms: 'atoms',
  files: 'files',
  images: 'images',
  videoPrivate: 'video_private',
  prerequisites: 'prereq_ids',
  checkbox: 'checkbox',
  datasetSelect: 'dataset_select',
  metadata: 'metadata',
} as const;
export type FieldType = (typeof FieldType)[keyof typeof FieldType];

/**
 * A value for each type of field; the title is an input of its own. The server may also know types
 * that we don't, which have no value here.
 */
export type ByFieldType<Value> = Record<Exclude<FieldType, 'title'>, Value> & Record<string, Value>;
