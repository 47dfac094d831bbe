import { faFloppyDisk } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { Action } from 'app/_components/Modals/modalBodies/actions';
import { SpreadRow } from 'app/_components/SpreadRow';
import { useUpdateDataSet } from 'app/vantor/hooks/forms/mutations/useUpdateDataSet';
import type { useDataSet } from 'app/vantor/hooks/forms/query/useDataSet';
import { styled, T6 } from 'lib/styling';
import { useState } from 'react';

type DataSet = NonNullable<ReturnType<typeof useDataSet>['data']>;
type Edits = Partial<Pick<DataSet, 'name' | 'description'>>;

/** The name and description. Only what was typed is kept, so a refetch doesn't overwrite it. */
export function DataSetInfo({ dataSet }: { dataSet: DataSet }) {
  const { updateDataSet, loading } = useUpdateDataSet({ dataSetId: dataSet.id });
  const [edits, setEdits] = useState<Edits>({});
  const { name, description } = { ...dataSet, ...edits };
  const isEdited = name !== dataSet.name || description !== dataSet.description;

  const save = async () => {
    if (loading) return;
    await updateDataSet({ name, description });
    setEdits((latest) => (latest === edits ? {} : latest));
  };
  return (
    <div>
      <Input
        padded
        label="Name"
        value={name}
        onChange={({ target }) => setEdits({ ...edits, name: target.value })}
      />
      <Input
        padded
        label="Description"
        value={description}
        onChange={({ target }) => setEdits({ ...edits, description: target.value })}
      />
      <Footer>
        <T6>Total data count: {dataSet.totalDataCount}</T6>
        {isEdited && (
          <Action
            loading={loading}
            rightIcon={faFloppyDisk}
            text="Save data set info"
            onClick={save}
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
