import { FailureBoundary } from 'app/_components/FailureBoundary';
import CheckboxAddEditMode from 'app/_components/Post/fieldTypes/Checkbox/CheckboxAddEditMode';
import DatasetSelectAddEditMode from 'app/_components/Post/fieldTypes/DatasetSelect/DatasetSelectAddEditMode';
import DateFieldAddEditMode from 'app/_components/Post/fieldTypes/DateField/DateFieldAddEditMode';
import type { FieldProps } from 'app/_components/Post/fieldTypes/FieldProps';
import { type ByFieldType, FieldType } from 'app/_components/Post/fieldTypes/FieldType';
import { InputFormFieldAddEditMode } from 'app/_components/Post/fieldTypes/InputFormField/InputFormFieldAddEditMode';
import MentionAddEditMode from 'app/_components/Post/fieldTypes/Mention/MentionAddEditMode';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { Translate } from 'app/_translate';
import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { styled } from 'lib/styling';
import type { ComponentType } from 'react';
import { useProfileContext } from '../../ProfileContext/ProfileContext';
import { keyOf } from '../../ProfileContext/profileReducer';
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

/** The editor of one profile field. No field is required or validated on a profile. */
export function CustomFieldUserProfileInput({
  field,
  index,
  user,
}: {
  field: FormField;
  /** The field's place in the form. */
  index: number;
  user: Profile;
}) {
  const { name, type, label, options, values } = field;
  const { state, dispatch } = useProfileContext();
  if (excludeFormNames.includes(name)) return null;

  const Editor = fieldTypeMap[type];
  // Edits come first, since the editors remount after a visit to another tab.
  const edited = state.fields?.[keyOf(field)];
  const onChange: FieldProps['onChange'] = (value, picks) =>
    dispatch({ type: 'setField', filled: { field, index, ...edited, value, picks } });
  return (
    <ShowHideWrapper id={`profile-field-${name}-edit`} variant="inner">
      <FailureBoundary>
        <Field>
          {Editor ? (
            <Editor
              padded
              {...{ name, label, options, values, onChange }}
              savedValue={edited ? edited.value : user.customFormFields?.[name]?.value}
              picks={edited?.picks}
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
