export { GlobalAdminButtons } from './GlobalAdminButtons';
