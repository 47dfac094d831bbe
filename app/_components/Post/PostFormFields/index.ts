export { PostFormFields } from './PostFormFields';
export { RequiredFieldsContextProvider, useRequiredFieldsContext } from './RequiredFieldsContext';
export { TitleInput } from './TitleInput';
export { ValidationWrapper } from './ValidationWrapper';
export { ViewLabel } from './ViewLabel';
