export { ImagePreloader } from './ImagePreloader';
