/** A list of rows that `dataset_select` fields offer. */
export interface DataSet {
  id: number;
  name: string;
  description: string;
}

export interface DataSetRow {
  id: number;
  dataSetId: number;
  /** What members see. */
  name: string;
  /** What posts store, joined by commas; unique within the data set. */
  value: string;
  /** Further attributes, as a client or a CSV file gave them. */
  options?: unknown;
}
