import { faFloppyDisk } from '@fortawesome/free-solid-svg-icons';
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { Input } from 'app/_components/FormElements/Input';
import { Action } from 'app/_components/Modals/modalBodies/actions';
import { SpreadRow } from 'app/_components/SpreadRow';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useUpdateDataSet } from 'app/vantor/hooks/forms/mutations/useUpdateDataSet';
import { type useDataSet, useFetchDataSet } from 'app/vantor/hooks/forms/query/useDataSet';
import { styled, T6 } from 'lib/styling';

type DataSet = NonNullable<ReturnType<typeof useDataSet>['data']>;

const infoOf = ({ name, description }: DataSet) => ({ name, description });

/** The name and description of a data set. */
export function DataSetInfo({ dataSet }: { dataSet: DataSet }) {
  const { translate } = useTranslation();
  const { updateDataSet } = useUpdateDataSet({ dataSetId: dataSet.id });
  const fetchDataSet = useFetchDataSet();
  const { fields, edit, save, isEdited, isSaving } = useEditedRecord(infoOf(dataSet), {
    name: `data set ${dataSet.id}`,
    refresh: async () => {
      const latest = await fetchDataSet(dataSet.id);
      return latest && infoOf(latest);
    },
  });
  return (
    <div>
      <Input
        padded
        label={translate('record_name')}
        value={fields.name}
        onChange={({ target }) => edit({ name: target.value })}
      />
      <Input
        padded
        label={translate('data_set_description')}
        value={fields.description}
        onChange={({ target }) => edit({ description: target.value })}
      />
      <Footer>
        <T6>
          {translate('data_set_count')} {dataSet.totalDataCount}
        </T6>
        {isEdited && (
          <Action
            loading={isSaving}
            rightIcon={faFloppyDisk}
            text={translate('data_set_save')}
            onClick={() => save((_changes, latest) => updateDataSet(latest))}
          />
        )}
      </Footer>
    </div>
  );
}

/** As tall as its button, so that nothing jumps when that appears. */
const Footer = styled(SpreadRow)`
  min-height: 2.5rem;
  margin-bottom: 0;
`;
