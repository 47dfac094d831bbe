export { DatasetSelect } from './DatasetSelect';
