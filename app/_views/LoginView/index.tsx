import { useHistory } from 'app/_helpers/history';
import { styled } from 'lib/styling';
import { type ComponentType, useEffect } from 'react';
import { LoginAbout } from './forms/LoginAbout';
import { LoginForm } from './forms/LoginForm';
import { MainForm } from './forms/MainForm';
import { NotAvailableYet } from './forms/NotAvailableYet';
import { LoginContextProvider } from './LoginContext';
import { LoginRedirect } from './LoginRedirect';
import { loginRoutes } from './loginRoutes';

const screens: Record<string, ComponentType> = {
  [loginRoutes.newPassword]: NotAvailableYet,
  [loginRoutes.sendResetPasswordRequest]: NotAvailableYet,
  [loginRoutes.main]: MainForm,
  [loginRoutes.about]: LoginAbout,
  [loginRoutes.join]: NotAvailableYet,
  [loginRoutes.claim]: NotAvailableYet,
  [loginRoutes.access]: NotAvailableYet,
  [loginRoutes.login]: LoginForm,
  [loginRoutes.find]: NotAvailableYet,
};

/** Everything that a visitor without a session sees. */
export default function LoginView() {
  const { location } = useHistory();
  const Screen = screens[location.pathname] ?? LoginRedirect;

  useEffect(() => {
    // The phone shell hides its splash screen on this event.
    document.dispatchEvent(new Event('finishedMainAppInit'));
  }, []);

  return (
    <Area>
      <LoginContextProvider>
        <Screen />
      </LoginContextProvider>
    </Area>
  );
}

const Area = styled.main`
  width: 100%;
  height: 100%;
  max-height: 100vh;
  overflow-y: auto;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
