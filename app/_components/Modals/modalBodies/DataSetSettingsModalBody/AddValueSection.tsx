import { faDatabase, faFileCsv } from '@fortawesome/free-solid-svg-icons';
import { Action, Actions } from 'app/_components/Modals/modalBodies/actions';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useUniversalDropzone } from 'app/native/useUniversalDropzone';
import { useUploadDataSetCSV } from 'app/vantor/hooks/forms/mutations/useUploadDataSetCSV';
import { useState } from 'react';
import { DataSetDataRowAddEditMode } from './DataSetDataRowAddEditMode';

/** Adds entries to a data set: one by one, or from a CSV file. */
export function AddValueSection({ dataSetId }: { dataSetId: number }) {
  const { translate } = useTranslation();
  const [addMode, setAddMode] = useState(false);
  const { uploadDatSetCSV, loading } = useUploadDataSetCSV({ dataSetId });
  const { enqueueError } = useErrorSnackbar();

  const upload = async ([file, ...others]: File[]) => {
    if (!file || others.length) return;
    const failure = await uploadDatSetCSV(file);
    if (failure) enqueueError(failure);
  };
  const { getRootProps, getInputProps, isDragActive } = useUniversalDropzone({
    // Some systems report CSV files under another media type.
    accept: 'text/csv,.csv',
    noKeyboard: true,
    callback: upload,
  });

  if (addMode) {
    return <DataSetDataRowAddEditMode dataSetId={dataSetId} onClose={() => setAddMode(false)} />;
  }
  return (
    <Actions>
      {loading && <SavingToast message={translate('data_set_uploading')} />}
      <Action
        rightIcon={faDatabase}
        text={translate('data_set_add')}
        onClick={() => setAddMode(true)}
      />
      <div {...getRootProps()}>
        <input {...getInputProps()} />
        <Action
          secondary
          type="button"
          active={isDragActive}
          rightIcon={faFileCsv}
          text={translate('data_set_upload')}
        />
      </div>
    </Actions>
  );
}
