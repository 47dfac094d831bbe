export { CONFIG } from 'lib/config';
