export { MINI_APP_ACCOUNT_FIELDS } from './miniAppAccountFields';
export { MINI_APP_FIELDS } from './miniAppFields';
