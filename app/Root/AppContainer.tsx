import { keyframes } from '@emotion/react';
import { ModalType, useModal } from 'app/_components/Modals';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { throttle } from 'app/_helpers/hooks/rateLimit';
import { useIdle } from 'app/_helpers/hooks/useIdle';
import { useNotifyUserIsOnline } from 'app/vantor/hooks/user';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { type ReactNode, useEffect } from 'react';

const THROTTLE_TIMEOUT = 60_000;
const NOTIFY_USER_AT_TIMEOUT = 29 * 60_000;

/** Only the time without activity makes a member idle, and any activity ends it. */
const options = {
  timeToIdle: NOTIFY_USER_AT_TIMEOUT,
  inactivityEvents: [],
  ignoredEventsWhenIdle: [],
};

/** One throttle for the page, however often the shell comes and goes; it ends with the session. */
const signalOnline = throttle((notify: () => void) => notify(), THROTTLE_TIMEOUT, {
  trailing: true,
});
onSessionChange(signalOnline.cancel);

/** The page of a signed-in member: it tells that they are there, and signs them out when they are not. */
export function AppContainer({ children }: { children: ReactNode }) {
  const { auto_logout } = useAppSettings();
  const { notifyUserIsOnline } = useNotifyUserIsOnline();
  const { openModal } = useModal();
  const { isIdle } = useIdle(options, Boolean(auto_logout));
  useEffect(() => {
    if (isIdle) openModal(ModalType.autoLogout);
  }, [isIdle, openModal]);

  return (
    <Frame className="app-global-styles" onMouseMove={() => signalOnline(notifyUserIsOnline)}>
      {children}
    </Frame>
  );
}

const appear = keyframes`from { opacity: 0; }`;

/** Without a background of its own: while it appears, its skeleton shows through. */
const Frame = styled.div`
  position: relative;
  width: 100%;
  height: 100%;
  overflow: hidden;
  user-select: none;
  animation: ${appear} 500ms;
  @media (prefers-reduced-motion: reduce) {
    animation: none;
  }
`;
