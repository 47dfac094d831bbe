export { ViewerInput } from './ViewerInput';
