import { DefaultFieldTypePlaceholder } from 'app/_components/Post/fieldTypes/DefaultFieldTypePlaceholder';
import { postPreviewFieldTypeMap } from 'app/_components/Post/fieldTypes/postPreviewFieldTypeMap';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { FieldComponent } from 'app/_components/Post/PostFormFields/FieldComponent';
import { searchFormTypeMap } from 'app/_views/SearchView/searchFields/searchFormTypeMap';
import type { EditedField } from '../FormBuilderContext/editedForm';

export interface PreviewFieldProps {
  field: EditedField;
  mode: PostMode;
}

const noFilters = new Map();
const noPicks = {};
const ignore = () => {};

/** One field of the preview. */
export function PreviewFieldComponent({ field: { id, ...field }, mode }: PreviewFieldProps) {
  if (mode === PostMode.edit) return <FieldComponent field={field} showReminders={false} />;

  if (mode === PostMode.search) {
    // The server derives the search type when the form is saved.
    const Widget = searchFormTypeMap[field.searchType ?? ''];
    if (!Widget) return null;
    return (
      <Widget {...field} activeFields={noFilters} extraFieldProps={noPicks} onChange={ignore} />
    );
  }
  const Sample = postPreviewFieldTypeMap[field.type];
  if (!Sample) return <DefaultFieldTypePlaceholder type={field.type} />;
  return <Sample padded {...field} savedValue={null} onChange={ignore} showReminders={false} />;
}
