import { getWirecall } from 'app/_helpers/wirecall';

/** Whether the server accepts a user name as an email address. Undefined if the request fails. */
export const isValidEmailUsername = (username: string) =>
  getWirecall()
    .get<{ email?: { valid?: unknown }[] }>('/validate/0/login.json', { params: { username } })
    .then(({ email }) => email?.[0]?.valid === true)
    .catch(() => undefined);
