/*
 * Picks the settings editor that belongs to a field's type and shows it in a titled box. The type
 * is looked up in a map whose components share the same props, so the box need not know which
 * editor it holds. Each editor gets the field's id, its options and its values, and writes changes
 * back itself through the form's hooks; nothing is returned to this component. A type mapped to
 * null gets no box at all.
 */
import { Container } from 'app/_components/FormElements/Container';
import { type ByFieldType, FieldType } from 'app/_components/Post/fieldTypes/FieldType';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { T7 } from 'lib/styling';
import type { ComponentType } from 'react';
import type { EditedField } from '../FormBuilderContext/editedForm';
import { DataSetOptionsSettings } from './formFieldOptionsSettings/DataSetOptionsSettings';
import { DropdownOptionsSettings } from './formFieldOptionsSettings/DropdownOptionsSettings';
import { InputOptionsSettings } from './formFieldOptionsSettings/InputOptionsSettings';
import { MentionOptionsSettings } from './formFieldOptionsSettings/MentionOptionsSettings';
import { OptionFlag } from './formFieldOptionsSettings/OptionCheckbox';
import type { OptionsEditorProps } from './formFieldOptionsSettings/OptionsEditorProps';
import { VideoOptionsSettings } from './formFieldOptionsSettings/VideoOptionsSettings';

/**
 * A single flag, which OptionFlag handles from the field's id, its options and the name of the
 * option.
 */
const DateOptionsSettings = ({ fieldId, options }: OptionsEditorProps) => (
  <OptionFlag
    fieldId={fieldId}
    options={options}
    name="preventPastDateSelect"
    labelId="prevent_past_date_select"
  />
);

/**
 * Read-only: prints the stored options as JSON so that they can at least be seen. An empty object
 * prints no braces after the phrase, and long JSON may break anywhere instead of widening the
 * card.
 */
const DefaultOption = ({ options }: OptionsEditorProps) => (
  <T7 as="p" style={{ margin: 0, overflowWrap: 'anywhere' }}>
    <Translate id="no_editable_version" />{' '}
    {Object.keys(options).length > 0 && JSON.stringify(options)}
  </T7>
);

/** By field type; null for types without settings. Any other type shows its settings as text. */
const formFieldOptionSettingsMap: ByFieldType<ComponentType<OptionsEditorProps> | null> = {
  [FieldType.title]: null,
  [FieldType.input]: InputOptionsSettings,
  [FieldType.inputLong]: InputOptionsSettings,
  [FieldType.inputDouble]: InputOptionsSettings,
  [FieldType.textarea]: null,
  [FieldType.dropdown]: DropdownOptionsSettings,
  [FieldType.eventDatetime]: DefaultOption,
  [FieldType.date]: DateOptionsSettings,
  [FieldType.viewerInput]: DefaultOption,
  [FieldType.label]: DefaultOption,
  [FieldType.mention]: MentionOptionsSettings,
  [FieldType.contact]: DefaultOption,
  [FieldType.altPostId]: DefaultOption,
  [FieldType.atoms]: DefaultOption,
  [FieldType.files]: DefaultOption,
  [FieldType.images]: DefaultOption,
  [FieldType.videoPrivate]: VideoOptionsSettings,
  video_public: VideoOptionsSettings,
  [FieldType.prerequisites]: DefaultOption,
  [FieldType.checkbox]: DefaultOption,
  [FieldType.datasetSelect]: DataSetOptionsSettings,
  [FieldType.metadata]: DefaultOption,
};

/**
 * One shared object, so a field without options passes the same reference on each render and memos
 * that depend on options don't rerun.
 */
const none = {};

/** The settings that only this type of field has. */
export function FormFieldCardOptions({ field }: { field: EditedField }) {
  const { translate } = useTranslation();
  const { id, type, options, values } = field;
  const Editor = formFieldOptionSettingsMap[type];
  // Null and undefined differ here: null means there is nothing to set, while a type absent from
  // the map gives undefined and falls through to DefaultOption.
  if (Editor === null) return null;
  const Settings = Editor ?? DefaultOption;
  return (
    <Container label={translate('custom_settings')}>
      <Settings fieldId={id} options={options ?? none} values={values} />
    </Container>
  );
}
