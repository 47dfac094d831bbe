import { matchPath } from 'react-router-dom';

export const loginRoutes = {
  login: '/login',
  sendResetPasswordRequest: '/send_reset_password_request',
  newPassword: '/new_password',
  main: '/main',
  about: '/about',
  join: '/join',
  access: '/access',
  find: '/find',
  claim: '/claim',
} as const;

/** A mailed password link, before or after its redirect to the form. */
export const isPasswordLink = ({ pathname, search }: Pick<Location, 'pathname' | 'search'>) =>
  Boolean(
    new URLSearchParams(search).get(pathname === loginRoutes.newPassword ? 'token' : 'pw_token'),
  );

export const isLoginPath = (pathname: string) =>
  Object.values(loginRoutes).some((path) => matchPath(path, pathname));
