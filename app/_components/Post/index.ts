export { PostMode, PostStateAction, usePostContextState } from './PostContext';
export { PostFormFields, TitleInput } from './PostFormFields';
