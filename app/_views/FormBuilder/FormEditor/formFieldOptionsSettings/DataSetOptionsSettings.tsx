/*
 * Edits which data set a field draws on, along with its order and limit. The picker stores the
 * data set's id in the field's options; order and limit appear once an id is there. Typing an
 * unknown name leads through a confirmation to a new data set, whose id is then stored and whose
 * settings open. All parts read from the same options and write single settings through
 * useSetting, so the form's state stays the only lasting record.
 */
import { faPencil } from '@fortawesome/free-solid-svg-icons';
import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Container } from 'app/_components/FormElements/Container';
import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { LoadFailure } from 'app/_components/LoadFailure';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Action } from 'app/_components/Modals/modalBodies/actions';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { SearchEntityType } from 'app/types';
import { useCreateDataSet } from 'app/vantor/hooks/forms/mutations/useCreateDataSet';
import { useDataSet } from 'app/vantor/hooks/forms/query/useDataSet';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { getSearchDataSetNameEntity } from 'app/vantor/hooks/search/searchEntities';
import { isRecordRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { styled } from 'lib/styling';
import { useMemo, useRef } from 'react';
import { useFormFieldSettingsState } from '../../FormBuilderContext/formHooks';
import { OptionCheckbox } from './OptionCheckbox';
import type { OptionsEditorProps } from './OptionsEditorProps';

type EditorProps = Pick<OptionsEditorProps, 'fieldId' | 'options'>;

/**
 * Binds the setter to one field, so that callers pass just a setting's name and value.
 */
function useSetting(fieldId: EditorProps['fieldId']) {
  const { setFormFieldSetting } = useFormFieldSettingsState();
  return (settingName: string, settingValue: unknown) =>
    setFormFieldSetting({ fieldId, settingName, settingValue });
}

/** Which data set a field offers, and how. */
export function DataSetOptionsSettings(props: EditorProps) {
  // Clearing the data set hides the order and limit editors but doesn't erase what they stored.
  return (
    <>
      <DataSetDropdownSetting {...props} />
      {Boolean(props.options.data_set_id) && (
        <>
          <DataSetOrderSettings {...props} />
          <DataSetLimitSetting {...props} />
        </>
      )}
    </>
  );
}

/**
 * Shows the chosen data set in a search picker, with an edit button once its record has loaded.
 */
function DataSetDropdownSetting({ fieldId, options }: EditorProps) {
  const { translate } = useTranslation();
  const { openModal } = useModal();
  const { createDataSet } = useCreateDataSet();
  const set = useSetting(fieldId);
  /** Made room for the name of a new data set, and returns until that exists. */
  const removedId = useRef<unknown>(null);
  // An unset id becomes NaN and null becomes 0, so whether something is chosen is tested on the
  // raw option instead.
  const dataSetId = Number(options.data_set_id);
  const { data: dataSet, error, refetch } = useDataSet({ dataSetId });
  // A new array whenever the options are written, which also takes a typed name out of the picker.
  const value = useMemo(() => {
    // An empty array means that nothing is chosen, while undefined means that a chosen data set
    // has no record to show yet.
    if (!options.data_set_id) return [];
    return dataSet && [getSearchDataSetNameEntity(dataSet)];
  }, [dataSet, options]);

  const openSettings = (dataSetId: number) =>
    openModal(ModalType.dataSetSettings, { noPadding: true }, { dataSetId });

  const createAfterConfirmation = (name: string) => {
    // Shared by the two callbacks below: confirmAction fills it in and onConfirmed reads it, so it
    // must live outside both.
    let createdId: number | undefined;
    openModal(
      ModalType.confirmAction,
      { title: translate('data_set_create') },
      {
        message: translate('data_set_create_question'),
        // Awaits the creation, then stores the id. If the result carries no id, the field keeps
        // its current data set.
        confirmAction: async () => {
          createdId = (await createDataSet({ name })).data?.createDataSet?.id;
          if (createdId) set('data_set_id', createdId);
        },
        // Opens the settings of the new data set only if one was created.
        onConfirmed: () => createdId && openSettings(createdId),
      },
    );
  };

  // Takes the first entry of the selection; an empty selection leaves entry undefined, which means
  // that the choice was removed.
  const handleOnSelect = ([entry]: SearchEntity[]) => {
    // The entry is a typed name, not an existing data set. With data set 7 just removed to make
    // room, this writes 7 back while the question is open, so declining keeps it. The write also
    // clears the typed name from the picker.
    if (entry?.type === SearchEntityType.unknown) {
      createAfterConfirmation(entry.label);
      return set('data_set_id', removedId.current);
    }
    // Has to run before set, while the options still hold the old id. Picking an existing data set
    // forgets the removed one, so a later typed name can't bring it back.
    removedId.current = entry ? null : options.data_set_id;
    set('data_set_id', entry ? Number(entry.typeSpecificProps?.id) : null);
  };

  // An empty picker would say that no data set is chosen. One that is gone can be replaced.
  if (error && !dataSet && !isRecordRefused(error)) {
    return <LoadFailure labelId="choice_not_loaded" error={error} onRetry={refetch} />;
  }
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
        <Action
          text={<Translate id="edit" />}
          rightIcon={faPencil}
          onClick={() => openSettings(dataSet.id)}
        />
      )}
    </Row>
  );
}

const orderOptions = [
  { label: <Translate id="ascending" />, value: 'asc' },
  { label: <Translate id="descending" />, value: 'desc' },
];

/**
 * The numeric option is offered only while ordering by value is on; switching that off leaves the
 * stored orderAsNumber alone. An unset direction shows as 'asc' without being stored.
 */
function DataSetOrderSettings({ fieldId, options }: EditorProps) {
  const set = useSetting(fieldId);
  return (
    <Container
      padded
      label={<Translate id="order_settings" />}
      tooltipInfo={<Translate id="order_settings_tooltip" />}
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
        label={<Translate id="order_direction" />}
        options={orderOptions}
        value={options.order ?? 'asc'}
        onChange={({ target }) => set('order', target.value)}
      />
    </Container>
  );
}

/**
 * Ticking the box starts the limit at 1, and unticking stores null. The input passes on its text
 * as typed, not converted to a number.
 */
function DataSetLimitSetting({ fieldId, options: { limit } }: EditorProps) {
  const set = useSetting(fieldId);
  // Tests for null and undefined, not for truthiness, so the input doesn't vanish when its text is
  // deleted to type another number.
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

/**
 * The picker takes the free width, and min-width 0 lets it shrink below its content so that a long
 * name doesn't push the edit button out.
 */
const Row = styled.div`
  display: flex;
  align-items: flex-end;
  gap: 0.5rem;
  margin-bottom: 0.5rem;

  > :first-child {
    flex: 1;
    min-width: 0;
  }
`;
