import { useHistory } from 'app/_helpers/history';
import { lazyEntry } from 'app/_helpers/lazy';
import { type PhraseId, useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { type ComponentType, Suspense, useEffect } from 'react';
import { LoginAbout } from './forms/LoginAbout';
import { LoginForm } from './forms/LoginForm';
import { MainForm } from './forms/MainForm';
import { LoginContextProvider } from './LoginContext';
import { LoginRedirect } from './LoginRedirect';
import { loginRoutes } from './loginRoutes';

/** The names of the forms, as browser tabs and screen readers give them. */
const titles: Record<string, PhraseId> = {
  [loginRoutes.newPassword]: 'password_reset_header',
  [loginRoutes.sendResetPasswordRequest]: 'login_send_pw_reset',
  [loginRoutes.about]: 'about_us',
  [loginRoutes.join]: 'join_now',
  [loginRoutes.claim]: 'join_now',
  [loginRoutes.access]: 'get_access',
  [loginRoutes.find]: 'find_my_app',
};

const screens: Record<string, ComponentType> = {
  [loginRoutes.newPassword]: lazyEntry(() => import('./forms/NewPasswordForm')),
  [loginRoutes.sendResetPasswordRequest]: lazyEntry(
    () => import('./forms/SendResetPasswordRequestForm'),
  ),
  [loginRoutes.main]: MainForm,
  [loginRoutes.about]: LoginAbout,
  [loginRoutes.join]: lazyEntry(() => import('./forms/JoinForm')),
  [loginRoutes.claim]: lazyEntry(() => import('./forms/ClaimAccountForm')),
  [loginRoutes.access]: lazyEntry(() => import('./forms/AccessForm')),
  [loginRoutes.login]: LoginForm,
  [loginRoutes.find]: lazyEntry(() => import('./forms/FindAppForm/FindAppForm')),
};

/** Everything that a visitor without a session sees. */
export default function LoginView() {
  const { location } = useHistory();
  const Screen = screens[location.pathname] ?? LoginRedirect;
  const title = useTranslate({ id: titles[location.pathname] ?? 'log_in' });

  useEffect(() => {
    // The phone shell hides its splash screen on this event.
    document.dispatchEvent(new Event('finishedMainAppInit'));
  }, []);

  return (
    <Area>
      <title>{title}</title>
      <LoginContextProvider>
        <Suspense>
          <Screen />
        </Suspense>
      </LoginContextProvider>
    </Area>
  );
}

const Area = styled.main`
  width: 100%;
  height: 100%;
  max-height: 100dvh;
  overflow-y: auto;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
