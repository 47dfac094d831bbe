export { MetadataViewMode } from './MetadataViewMode';
