export { ImageCropSelector } from './ImageCropSelector';
export { ImageCropSelectorWithPreview } from './ImageCropSelectorWithPreview';
