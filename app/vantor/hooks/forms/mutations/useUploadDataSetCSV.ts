import { useApolloClient } from '@apollo/client/react';
import { type Upload, uploadFile } from 'app/_helpers/uploadFile';
import { useTranslation } from 'app/_translate/TranslationContext';
import { GET_DATA_SET } from 'app/vantor/gql/src/forms/query/getDataSet';
import { refusalReason } from 'app/vantor/hooks/shared/isServerRejection';
import { refreshQuery } from 'app/vantor/hooks/shared/refreshQuery';
import { isUnanswered } from 'lib/http';
import { useCallback, useState } from 'react';

/**
 * Uploads a CSV file of entries to a data set. `uploadDatSetCSV` never rejects: after a failure it
 * resolves to the reason. `error` stays true after any failure.
 */
export function useUploadDataSetCSV({ dataSetId }: { dataSetId: number }) {
  const client = useApolloClient();
  const { translate } = useTranslation();
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(false);
  const uploadDatSetCSV = useCallback(
    async (file: Upload['file']) => {
      setLoading(true);
      let reason: string | undefined;
      try {
        const response = await uploadFile({
          file,
          fileKey: 'dataset_csv_file',
          uploadRelativePath: `/datasets/${dataSetId}`,
        });
        if (response?.error) throw new Error(response.error);
      } catch (failure) {
        setError(true);
        const usual = isUnanswered(failure) ? 'answer_lost' : 'action_failed';
        reason = refusalReason(failure) ?? translate(usual);
      } finally {
        setLoading(false);
      }
      // The file may have replaced entries that are on screen, also if only the answer was lost.
      client.cache.evict({ id: 'ROOT_QUERY', fieldName: 'getDataSetData' });
      // If this fails, the next fetch corrects the count.
      void refreshQuery(client, GET_DATA_SET, { dataSetId });
      return reason;
    },
    [client, dataSetId, translate],
  );
  return { uploadDatSetCSV, error, loading };
}
