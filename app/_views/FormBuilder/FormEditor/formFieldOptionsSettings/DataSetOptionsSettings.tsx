import { faInfoCircle, faPencil } from '@fortawesome/free-solid-svg-icons';
import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Container } from 'app/_components/FormElements/Container';
import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Tooltip } from 'app/_components/Tooltip/TooltipIndex';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { SearchEntityType } from 'app/types';
import { useCreateDataSet } from 'app/vantor/hooks/forms/mutations/useCreateDataSet';
import { useDataSet } from 'app/vantor/hooks/forms/query/useDataSet';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { getSearchDataSetNameEntity } from 'app/vantor/hooks/search/searchEntities';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useMemo } from 'react';
import { useFormFieldSettingsState } from '../../FormBuilderContext/formHooks';
import { OptionCheckbox } from './OptionCheckbox';
import type { OptionsEditorProps } from './OptionsEditorProps';

type EditorProps = Pick<OptionsEditorProps, 'fieldId' | 'options'>;

function useSetting(fieldId: EditorProps['fieldId']) {
  const { setFormFieldSetting } = useFormFieldSettingsState();
  return (settingName: string, settingValue: unknown) =>
    setFormFieldSetting({ fieldId, settingName, settingValue });
}

/** Which data set a field offers, and how. */
export function DataSetOptionsSettings({ fieldId, options }: EditorProps) {
  const dataSetId = Number(options.data_set_id);
  if (!dataSetId) return <DataSetDropdownSetting fieldId={fieldId} />;
  return <DataSetOptionsSettingsContent fieldId={fieldId} options={options} id={dataSetId} />;
}

function DataSetOptionsSettingsContent({ fieldId, options, id }: EditorProps & { id: number }) {
  const { data } = useDataSet({ dataSetId: id });
  if (!data) return null;
  return (
    <>
      <DataSetDropdownSetting fieldId={fieldId} dataSet={data} />
      <DataSetOrderSettings fieldId={fieldId} options={options} />
      <DataSetLimitSetting fieldId={fieldId} options={options} />
    </>
  );
}

interface DropdownSettingProps extends Pick<EditorProps, 'fieldId'> {
  dataSet?: { id: number; name: string };
}

/** The dialog for the new set may only open once the confirmation has closed itself. */
const CLOSING_MS = 100;

const none: SearchEntity[] = [];

function DataSetDropdownSetting({ fieldId, dataSet }: DropdownSettingProps) {
  const { openModal } = useModal();
  const { createDataSet } = useCreateDataSet();
  const set = useSetting(fieldId);
  const value = useMemo(() => (dataSet ? [getSearchDataSetNameEntity(dataSet)] : none), [dataSet]);

  const openSettings = (dataSetId: number) =>
    openModal(ModalType.dataSetSettings, { noPadding: true }, { dataSetId });

  const createAfterConfirmation = (name: string) =>
    openModal(
      ModalType.confirmAction,
      { title: 'Create new data set ?' },
      {
        message: 'You are about to crate new data set. Please confirm',
        confirmAction: async () => {
          const { data } = await createDataSet({ name });
          const created = data?.createDataSet;
          if (created) setTimeout(openSettings, CLOSING_MS, created.id);
        },
      },
    );

  const handleOnSelect = ([entry]: SearchEntity[]) => {
    const isNew = entry?.type === SearchEntityType.unknown;
    if (isNew) createAfterConfirmation(entry.label);
    set('data_set_id', entry && !isNew ? Number(entry.typeSpecificProps?.id) : null);
  };

  return (
    <Row>
      <AsyncSearchAutoComplete
        type="dataSetName"
        allowCreateOption
        label={<Translate id="select_data_set" />}
        value={value}
        onStateChange={handleOnSelect}
      />
      {dataSet && (
        <Button
          width="auto"
          text={<Translate id="edit" />}
          rightIcon={faPencil}
          onClick={() => openSettings(dataSet.id)}
        />
      )}
    </Row>
  );
}

const orderOptions = [
  { label: 'Ascending', value: 'asc' },
  { label: 'Descending', value: 'desc' },
];

function DataSetOrderSettings({ fieldId, options }: EditorProps) {
  const { translate } = useTranslation();
  const set = useSetting(fieldId);
  return (
    <Container
      padded
      label={
        <>
          {translate('order_settings')}{' '}
          <Tooltip title={translate('order_settings_tooltip')}>
            <span>
              <Glyph icon={faInfoCircle} />
            </span>
          </Tooltip>
        </>
      }
    >
      <OptionCheckbox
        labelId="order_value"
        checked={options.orderByValue === true}
        onChange={(isChecked) => set('orderByValue', isChecked)}
      />
      {options.orderByValue === true && (
        <OptionCheckbox
          labelId="order_number"
          checked={options.orderAsNumber === true}
          onChange={(isChecked) => set('orderAsNumber', isChecked)}
        />
      )}
      <Select
        label={translate('order_direction')}
        options={orderOptions}
        value={options.order ?? 'asc'}
        onChange={({ target }) => set('order', target.value)}
      />
    </Container>
  );
}

function DataSetLimitSetting({ fieldId, options: { limit } }: EditorProps) {
  const set = useSetting(fieldId);
  const isLimited = limit !== null && limit !== undefined;
  return (
    <>
      <OptionCheckbox
        labelId="limit_selection"
        checked={isLimited}
        onChange={(isChecked) => set('limit', isChecked ? 1 : null)}
      />
      {isLimited && (
        <Input
          label={<Translate id="limit_number_of_selections" />}
          value={String(limit)}
          onChange={({ target }) => set('limit', target.value)}
        />
      )}
    </>
  );
}

const Row = styled.div`
  display: flex;
  align-items: flex-end;
  gap: 0.5rem;
  margin-bottom: 0.5rem;
`;
