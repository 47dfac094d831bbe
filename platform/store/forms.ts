export interface FormField {
  id: number;
  /** Key of the field's value in a post; unique within the form. */
  name: string;
  type: string;
  label: {
    input: string;
    post: string;
    search: string;
    inputSearch?: string;
    buttonLabelLabel?: string;
  };
  options: Record<string, unknown>;
  /** A list of choices, or one text with commas between them. */
  values: unknown[] | string;
  required: boolean;
  security: string;
  searchType: string;
  searchRules: string;
  validationRegex: string;
}

/** The template of a post. Its type decides how lists and dashboards treat the post. */
export interface Form {
  id: number;
  name: string;
  description: string;
  type: string;
  fields: FormField[];
  options: {
    disableHashtags: boolean;
    disableMentions: boolean;
    disableGlobalAttachments: boolean;
    titleLabel: string;
  };
  canCreateFolder: boolean;
  searchable: boolean;
  deleted?: boolean;
}

/** Events that members sign up for, and others. */
export const EVENT_TYPES = ['event', 'event_vo'];

export const isOfferedForFolders = ({ canCreateFolder, deleted }: Form) =>
  canCreateFolder && !deleted;

/** A reusable field for the form builder. */
export interface FormFieldTemplate extends FormField {
  templateName: string;
  templateDescription: string;
}

interface Choice {
  /** What posts store. */
  value: string;
  label: string;
}

function decodedLabel(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** The choices of a field, which are stored as a list or as encoded texts with commas between them. */
export const fieldChoices = ({ values }: Pick<FormField, 'values'>): Choice[] =>
  Array.isArray(values)
    ? values.map((value) => ({ value: String(value), label: String(value) }))
    : String(values ?? '')
        .split(',')
        .filter(Boolean)
        .map((value) => ({ value, label: decodedLabel(value) }));
