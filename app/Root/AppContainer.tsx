import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { throttle } from 'app/_helpers/hooks/rateLimit';
import { useActivityAcrossTabs } from 'app/_helpers/hooks/useActivityAcrossTabs';
import { useIdle } from 'app/_helpers/hooks/useIdle';
import { frameFadeIn } from 'app/navigation/frameFadeIn';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { type ReactNode, useEffect } from 'react';
import { useModal } from '../_components/Modals/ModalContext';
import { ModalType } from '../_components/Modals/ModalType';
import { useNotifyUserIsOnline } from '../vantor/hooks/user/mutations/useNotifyUserIsOnline';

const THROTTLE_TIMEOUT = 60_000;
const NOTIFY_USER_AT_TIMEOUT = 29 * 60_000;

/** Only the time without activity makes a member idle, and any activity ends it. */
const options = {
  timeToIdle: NOTIFY_USER_AT_TIMEOUT,
  inactivityEvents: [],
  ignoredEventsWhenIdle: [],
};

/** What a member does in the page; unlike focus or scroll events, the page can't cause these. */
const ACTIVITY = ['mousemove', 'keydown', 'pointerdown', 'touchmove', 'wheel'];

/** Module-level, so that the throttle survives remounts. Cancelled when the session changes. */
const signalOnline = throttle((notify: () => void) => notify(), THROTTLE_TIMEOUT, {
  trailing: true,
});
onSessionChange(signalOnline.cancel);

/** Wraps the signed-in app: reports the member as online, and starts auto-logout when idle. */
export function AppContainer({ children }: { children: ReactNode }) {
  const { auto_logout } = useAppSettings();
  const { notifyUserIsOnline } = useNotifyUserIsOnline();
  const { openModal } = useModal();
  const { isIdle, activityDetector } = useIdle(options, Boolean(auto_logout));
  useActivityAcrossTabs(auto_logout ? activityDetector : null);
  useEffect(() => {
    if (isIdle) openModal(ModalType.autoLogout, undefined, { openedAt: Date.now() });
  }, [isIdle, openModal]);

  useEffect(() => {
    const listening = new AbortController();
    const onActivity = () => signalOnline(notifyUserIsOnline);
    // Capture phase, so that `stopPropagation` in a control can't hide the activity.
    const seen = { capture: true, passive: true, signal: listening.signal };
    for (const type of ACTIVITY) window.addEventListener(type, onActivity, seen);
    return () => listening.abort();
  }, [notifyUserIsOnline]);

  return <Frame className="app-global-styles">{children}</Frame>;
}

/** No background, so that the skeleton shows through during the fade-in. */
const Frame = styled.div`
  position: relative;
  width: 100%;
  height: 100%;
  overflow: hidden;
  user-select: none;
  ${frameFadeIn(500)}
`;
