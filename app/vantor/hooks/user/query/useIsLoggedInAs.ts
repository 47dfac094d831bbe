import { getCookie } from 'app/_helpers/auth/utils';

const ORIGINAL_SESSION = ['original_user_id', 'original_shared_key', 'original_session_key'];

/** Whether an administrator is acting as another member, with the own session kept aside. */
export const useIsLoggedInAs = () => ORIGINAL_SESSION.every((key) => Boolean(getCookie(key)));
