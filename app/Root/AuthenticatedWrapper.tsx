import { useDelayedUnmount } from 'app/_components/Modals/useDelayedUnmount';
import { resumeInterruptedPath } from 'app/_helpers/auth/interruptedPath';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useBiometricsAuth } from 'app/native/biometrics/useBiometricsAuth';
import { FrameSkeleton } from 'app/navigation/FrameSkeleton';
import { BackEndRescue } from 'app/navigation/GlobalAdminButtons/GlobalAdminButtons';
import { useFrameQueries } from 'app/vantor/hooks/session/useFrameQueries';
import { Spinner } from 'lib/components/Spinner';
import { CONFIG } from 'lib/config';
import { setTabMember } from 'lib/session/signOutAcrossTabs';
import { ErrorPage } from 'lib/ui';
import { type ReactNode, useEffect, useState } from 'react';
import { useUser } from '../vantor/hooks/user/query/useUser';
import { StyledBlurOverlay } from './StyledBlurOverlay';
import { useHomeFeedPreload } from './useHomeFeedPreload';
import { usePendingRedirect } from './usePendingRedirect';

/** How long the frame takes to fade in over its skeleton. */
const FADE = 2000;

/** Renders the signed-in screens once the member has loaded, and prefetches their data. */
export function AuthenticatedWrapper({ children }: { children: ReactNode }) {
  const { data: user, loading, error } = useUser();
  const { translate } = useTranslation();
  const isLeaving = usePendingRedirect();
  useHomeFeedPreload();
  useFrameQueries();
  const { authorized, retry } = useBiometricsAuth({ user });
  const hasSkeleton = useDelayedUnmount(loading, FADE);
  // Before the screens render, since they look for what this member left unsaved.
  const [tabMember, setMember] = useState<number>();
  if (user && user.id !== tabMember) {
    setTabMember(user.id);
    setMember(user.id);
  }
  useEffect(() => {
    if (tabMember) resumeInterruptedPath(tabMember);
  }, [tabMember]);

  if (isLeaving) return <Spinner size={60} text={translate('redirecting')} />;
  if (error && !user) {
    const details = { reason: error.message, email: CONFIG.supportEmail };
    const message = translate('own_settings_failed', details);
    return (
      <>
        <ErrorPage showIcon showReloadButton stack={error.stack} message={message} />
        <BackEndRescue />
      </>
    );
  }
  return (
    <>
      {hasSkeleton && <FrameSkeleton isCovered={!loading} />}
      {user && children}
      {user && !authorized && <StyledBlurOverlay isBelowDialogs={retry} />}
    </>
  );
}
