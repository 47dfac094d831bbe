import { useWordedOptions } from 'app/_translate/useValueText';
import { usePublishPostFormField } from 'app/vantor/hooks/posts/mutations/usePublishPostFormField';
import { usePostContextState } from '../../PostContext/PostContext';
import { ViewLabel } from '../../PostFormFields/ViewLabel';
import type { FieldProps } from '../FieldProps';
import { ValueLine } from '../ValueLine';
import { RadioInput } from '../ViewerInput/inputs/RadioInput';
import type { DropdownOption } from './getDropdownOptions';

export interface DropdownViewModeProps extends Pick<FieldProps, 'name' | 'label' | 'security'> {
  fieldOptions: FieldProps['options'];
  /** The current choice. */
  defaultValue: string;
  dropdownOptions: DropdownOption[];
}

/** Shows the selected option. Readers can change it if the form allows inline editing. */
export function DropdownViewMode({
  name,
  label,
  security,
  fieldOptions,
  defaultValue,
  dropdownOptions,
}: DropdownViewModeProps) {
  const { saved, isAdmin } = usePostContextState();
  const options = useWordedOptions(dropdownOptions);
  const { publishPostFormField } = usePublishPostFormField({ postId: saved?.id ?? 0 });
  const isEditable =
    Boolean(fieldOptions?.allowInlineEditingBlocks) && (isAdmin || security === 'all');
  if (!isEditable && !defaultValue) return null;

  // The form builder's preview has no post.
  const choose = (formFieldValue: unknown) =>
    // Without its folder: a colleague may be moving the post.
    saved && publishPostFormField({ formFieldName: name, formFieldValue });
  return (
    <>
      <ViewLabel>{label.post}</ViewLabel>
      {isEditable ? (
        <RadioInput options={options} selectedValue={defaultValue} onClick={choose} />
      ) : (
        <ValueLine>{options.find(({ value }) => value === defaultValue)?.label}</ValueLine>
      )}
    </>
  );
}
