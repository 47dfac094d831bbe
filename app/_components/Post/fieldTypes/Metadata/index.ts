export { Metadata } from './Metadata';
