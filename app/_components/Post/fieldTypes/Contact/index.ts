export { ContactViewMode } from './ContactViewMode';
