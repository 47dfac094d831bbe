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
  values: unknown[];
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
}
