/*
 * Lets administrators fill an existing data set from an uploaded CSV file, handing the parsing and
 * its rules to importRows.
 */
import { GraphQLError } from 'graphql';
import { importRows } from '../forms/dataSetRows';
import { isAdministrator } from '../store/members';
import { route, signedIn } from './route';
import { Reply } from './send';
import { nothingSent } from './uploads';

export const dataSetRoutes = [
  route(
    'POST /datasets/:id',
    signedIn(({ store, params, uploads }, { member }) => {
      // The role is checked before the lookup, so other members can't learn which ids exist.
      if (!isAdministrator(member)) return new Reply(403, { error: 'Administrators only' });
      const dataSet = store.dataSets.get(Number(params.id));
      if (!dataSet) return new Reply(404, { error: 'Data set not found' });
      const file = uploads.find(({ field }) => field === 'dataset_csv_file');
      if (!file) return nothingSent;
      try {
        importRows(store, dataSet, file.bytes);
        return {};
      } catch (error) {
        // A refusal by importRows becomes a 422 with its message; other errors go on to the
        // caller.
        if (error instanceof GraphQLError) return new Reply(422, { error: error.message });
        throw error;
      }
    }),
  ),
];
