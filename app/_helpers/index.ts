export { downloadFile } from './downloadFile';
export { getPreviewUrl } from './getPreviewUrl';
export { uploadFile } from './uploadFile';
