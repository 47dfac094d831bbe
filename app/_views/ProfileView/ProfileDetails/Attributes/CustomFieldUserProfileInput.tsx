import { FailureBoundary } from 'app/_components/FailureBoundary';
import CheckboxAddEditMode from 'app/_components/Post/fieldTypes/Checkbox/CheckboxAddEditMode';
import DatasetSelectAddEditMode from 'app/_components/Post/fieldTypes/DatasetSelect/DatasetSelectAddEditMode';
import DateFieldAddEditMode from 'app/_components/Post/fieldTypes/DateField/DateFieldAddEditMode';
import type { FieldProps } from 'app/_components/Post/fieldTypes/FieldProps';
import { type ByFieldType, FieldType } from 'app/_components/Post/fieldTypes/FieldType';
import { InputFormFieldAddEditMode } from 'app/_components/Post/fieldTypes/InputFormField/InputFormFieldAddEditMode';
import MentionAddEditMode from 'app/_components/Post/fieldTypes/Mention/MentionAddEditMode';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { meansSame } from 'app/_helpers/unsavedWork/mergeEdits';
import { Translate } from 'app/_translate';
import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import { styled } from 'lib/styling';
import { type ComponentType, useState } from 'react';
import { useEditedProfile } from '../../ProfileContext/EditedProfile';
import { useProfileContext } from '../../ProfileContext/ProfileContext';
import { enteredIn, keyOf } from '../../ProfileContext/profileFields';
import {
  ProfileDropdownEditMode,
  ProfileFileAttachmentsEditMode,
  ProfileTextAreaAddEditMode,
} from './profileEditors';

/** By field type; null for types that members can't edit on a profile. */
const fieldTypeMap: ByFieldType<ComponentType<FieldProps> | null> = {
  [FieldType.input]: InputFormFieldAddEditMode,
  [FieldType.inputLong]: null,
  [FieldType.inputDouble]: null,
  [FieldType.textarea]: ProfileTextAreaAddEditMode,
  [FieldType.dropdown]: ProfileDropdownEditMode,
  [FieldType.eventDatetime]: null,
  [FieldType.date]: DateFieldAddEditMode,
  [FieldType.viewerInput]: null,
  [FieldType.label]: null,
  [FieldType.mention]: MentionAddEditMode,
  [FieldType.contact]: null,
  [FieldType.altPostId]: null,
  [FieldType.atoms]: ProfileFileAttachmentsEditMode,
  [FieldType.files]: null,
  [FieldType.images]: ProfileFileAttachmentsEditMode,
  [FieldType.videoPrivate]: null,
  [FieldType.prerequisites]: null,
  [FieldType.checkbox]: CheckboxAddEditMode,
  [FieldType.datasetSelect]: DatasetSelectAddEditMode,
  [FieldType.metadata]: null,
};

/** These are changed in the account tab. */
const excludeFormNames = ['email', 'external_user'];

/** What a browser calls these fields. */
const autoCompleteTokens: Record<string, string> = {
  company: 'organization',
  job_title: 'organization-title',
  mobile_number: 'mobile tel',
  office_number: 'work tel',
  phone: 'tel',
};

/**
 * Changes whenever a field gets a value that its editor hasn't reported, such as a colleague's. The
 * editors only start with their value.
 */
function useEditorKey(value: unknown) {
  const [known, setKnown] = useState({ value, key: 0 });
  if (!meansSame(value, known.value)) setKnown({ value, key: known.key + 1 });
  const onReport = (reported: unknown) => setKnown(({ key }) => ({ value: reported, key }));
  return [known.key, onReport] as const;
}

/** The editor of one profile field. No field is required or validated on a profile. */
export function CustomFieldUserProfileInput({
  field,
  index,
}: {
  field: FormField;
  /** The field's place in the form. */
  index: number;
}) {
  const { name, type, label, options, values } = field;
  const { fields, edit } = useEditedProfile();
  const { isOwnProfile } = useProfileContext();
  const filled = fields.customFormFields[keyOf(field)];
  const [editorKey, onReport] = useEditorKey(enteredIn(filled));
  if (excludeFormNames.includes(name)) return null;

  const Editor = fieldTypeMap[type];
  const onChange: FieldProps['onChange'] = (value, picks) => {
    const entered = { field, index, value: picks ? null : value, picks };
    onReport(enteredIn(entered));
    edit(({ customFormFields }) => ({
      customFormFields: { ...customFormFields, [keyOf(field)]: entered },
    }));
  };
  return (
    <ShowHideWrapper id={`profile-field-${name}-edit`} variant="inner">
      <FailureBoundary>
        <Field>
          {Editor ? (
            <Editor
              key={editorKey}
              padded
              {...{ name, label, options, values, onChange }}
              savedValue={filled?.value}
              autoComplete={isOwnProfile ? autoCompleteTokens[name] : undefined}
              picks={filled?.picks}
            />
          ) : (
            <Translate id="profile_field_undefined" />
          )}
        </Field>
      </FailureBoundary>
    </ShowHideWrapper>
  );
}

/** Collapses with the margin of those editors that bring their own. */
const Field = styled.div`
  margin-bottom: 0.5rem;
`;
