export { AsyncSearchAutoComplete } from './AsyncSearchAutoComplete';
export { AutoComplete } from './AutoComplete';
