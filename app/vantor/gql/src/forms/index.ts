export { GET_FORM } from './query/getForm';
