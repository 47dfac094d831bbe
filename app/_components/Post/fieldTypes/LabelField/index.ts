export { LabelField } from './LabelField';
