export { FooterSection } from './FooterSection';
export { PostItemStatus } from './PostItemStatus';
