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
  /** What posts store. */
  value: string;
}
