export { usePostListRefetchContext } from './PostListRefetchContext';
export { PostListRefetchContextProvider } from './PostListRefetchContextProvider';
