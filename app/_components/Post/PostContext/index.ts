export { usePostContextState } from './PostContext';
export { PostContextProvider } from './PostContextProvider';
export { PostStateAction } from './reducer';
export { EventEditMode, PostMode } from './types';
