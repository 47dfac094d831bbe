import { getCookie, ORIGINAL_KEYS } from 'app/_helpers/auth/utils';

/** Whether an administrator is acting as another member, i.e. an original session is stored. */
export const useIsLoggedInAs = () => ORIGINAL_KEYS.every((key) => Boolean(getCookie(key)));
