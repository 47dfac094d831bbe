import { faFloppyDisk, faPlus, faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { Container } from 'app/_components/FormElements/Container';
import { Input } from 'app/_components/FormElements/Input';
import { Action, Actions } from 'app/_components/Modals/modalBodies/actions';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { STAYS_USABLE } from 'app/_helpers/unsavedWork/places';
import { useTranslation } from 'app/_translate/TranslationContext';
import {
  type NewDataSetEntry,
  useAddDataSetValue,
} from 'app/vantor/hooks/forms/mutations/useAddDataSetValue';
import { useFetchDataSet } from 'app/vantor/hooks/forms/query/useDataSet';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { styled } from 'lib/styling';

interface NewEntryProps {
  dataSetId: number;
  onClose: () => void;
}

const blank: NewDataSetEntry = { options: [] };

/** The form for a new entry. It stays open, with its texts, until the server has taken them. */
export function DataSetDataRowAddEditMode({ dataSetId, onClose }: NewEntryProps) {
  const errorText = useErrorText();
  const { translate } = useTranslation();
  const { addDataSetValue } = useAddDataSetValue({ dataSetId });
  const fetchDataSet = useFetchDataSet();
  const { enqueueError } = useErrorSnackbar();
  const { fields, edit, save, isSaving } = useEditedRecord(blank, {
    name: `data set ${dataSetId} new entry`,
  });
  const { value = '', name = '', options } = fields;

  const changeOption = (changed: number, change: Partial<(typeof options)[number]>) =>
    edit({
      options: options.map((pair, index) => (index === changed ? { ...pair, ...change } : pair)),
    });
  const add = async () => {
    try {
      const isAdded = await save(
        async (_changes, entry) => (await addDataSetValue(entry)).data?.addDataSetValue === true,
      );
      if (isAdded) onClose();
    } catch (error) {
      markHandled(error);
      enqueueError(errorText(error));
      // Without an answer, the entry may count all the same.
      fetchDataSet(dataSetId).catch(() => {});
    }
  };
  return (
    <Container>
      <Input
        padded
        autoFocus
        label={translate('data_set_value')}
        value={value}
        onChange={({ target }) => edit({ value: target.value })}
      />
      <Input
        padded
        label={translate('record_name')}
        value={name}
        onChange={({ target }) => edit({ name: target.value })}
      />
      <Container label={translate('data_set_options')}>
        {options.map((pair, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: pairs are only ever appended
          <Pair key={index}>
            <Input
              label={translate('phrase_key')}
              value={pair.key}
              onChange={({ target }) => changeOption(index, { key: target.value })}
            />
            <Input
              label={translate('data_set_value')}
              value={pair.value}
              onChange={({ target }) => changeOption(index, { value: target.value })}
            />
          </Pair>
        ))}
        <Action
          tertiary
          rightIcon={faPlus}
          text={translate('add_optional_key_value_pair')}
          onClick={() => edit({ options: [...options, { value: '', key: '' }] })}
        />
      </Container>
      <Actions>
        <Action
          tertiary
          rightIcon={faTrashCan}
          text={translate('cancel')}
          onClick={onClose}
          {...STAYS_USABLE}
        />
        <Action
          loading={isSaving}
          rightIcon={faFloppyDisk}
          text={translate('add_new_data')}
          onClick={add}
        />
      </Actions>
    </Container>
  );
}

const Pair = styled.div`
  display: grid;
  grid-template-columns: repeat(2, minmax(0, 1fr));
  gap: 0.5rem;
  margin-bottom: 0.5rem;
`;
