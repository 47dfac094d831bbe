/*
 * Reads and edits data sets, whose rows live in a store of their own and point back by
 * `dataSetId`. Operations on a set find it through `dataSetOf`, which throws for an unknown id
 * before anything changes, and rows are added and removed by the form functions.
 */
import { addRow, removeRow } from '../forms/dataSetRows';
import { found, nameOf } from '../guards';
import type { Store } from '../store';
import type { Resolvers } from './types';

const dataSetOf = ({ dataSets }: Store, id: number) => found(dataSets.get(id), 'Data set');

export const dataSets: Resolvers = {
  Query: {
    getDataSet: (_, { dataSetId }, { store }) => dataSetOf(store, dataSetId),
    getDataSetData: (_, { dataSetDataId }, { store }) =>
      found(store.dataSetRows.get(dataSetDataId), 'Entry'),
  },

  Mutation: {
    createDataSet: (_, { name }, { store }) =>
      store.dataSets.add({ name: nameOf(name, 'data set'), description: '' }),

    updateDataSet: (_, { input }, { store }) => {
      const dataSet = dataSetOf(store, input.dataSetId);
      // A missing name falls back to the current one, so both go through the same check.
      dataSet.name = nameOf(input.name ?? dataSet.name, 'data set');
      // Null or a missing value keeps the description, while an empty string clears it.
      dataSet.description = input.description ?? dataSet.description;
      return dataSet;
    },

    addDataSetValue: (_, { input }, { store }) => {
      const { value, name, options } = input;
      addRow(store, dataSetOf(store, input.dataSetId), { value, name, options });
      return true;
    },

    removeDataSetValue: (_, { input }, { store }) => {
      removeRow(store, dataSetOf(store, input.dataSetId), input.value);
      return true;
    },
  },

  DataSet: {
    totalDataCount: ({ id }, _, { store }) =>
      store.dataSetRows.filter(({ dataSetId }) => dataSetId === id).length,
  },
};
