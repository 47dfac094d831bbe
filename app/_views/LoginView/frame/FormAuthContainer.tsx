import { ToastVariant } from 'app/_components/ToastNotifications/ToastBox';
import { useTranslate } from 'app/_translate';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import type { LoginResult } from '../hooks/useLogin';
import { useLoginContext } from '../LoginContext';
import { FormContainer } from './FormContainer';
import { useEnterApp } from './useEnterApp';
import { useLongToast } from './useLongToast';
import { useWaitForProvider } from './useWaitForProvider';

const DEFAULT_ROUTE = '/';

interface FormAuthContainerProps {
  /** The result of the last sign-in request. */
  loginResponse?: LoginResult;
  error?: Error;
  children: ReactNode;
}

/** Wraps a form that can start a session: waits for the result, then redirects into the app. */
export function FormAuthContainer({ loginResponse, error, children }: FormAuthContainerProps) {
  const { savedRedirect, wait, setWait } = useLoginContext();
  const enterApp = useEnterApp();
  const timeoutMessage = useTranslate({ id: 'authentication_failed' });
  const showToast = useLongToast();

  const follow = useEffectEvent((redirect?: string) =>
    enterApp(redirect === DEFAULT_ROUTE ? savedRedirect : redirect || DEFAULT_ROUTE),
  );
  useEffect(() => {
    if (loginResponse?.success) follow(loginResponse.redirect);
  }, [loginResponse]);

  useEffect(() => {
    if (wait && error) setWait(false);
  }, [wait, error, setWait]);

  useWaitForProvider(wait, {
    onSession: () => enterApp(savedRedirect),
    onReturn: () => setWait(false),
    onTimeout() {
      setWait(false);
      showToast(timeoutMessage, ToastVariant.error);
    },
  });

  return <FormContainer wait={wait}>{children}</FormContainer>;
}
