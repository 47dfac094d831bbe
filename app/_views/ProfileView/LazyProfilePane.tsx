import { lazy } from 'app/_helpers/lazy';
import { Translate } from 'app/_translate';
import { Spinner } from 'lib/components/Spinner';
import { type ComponentProps, Suspense } from 'react';

const ProfilePane = lazy(() => import('./ProfilePane'));

/** For the details panes of other screens, which rarely show a profile. */
export const LazyProfilePane = (props: ComponentProps<typeof ProfilePane>) => (
  <Suspense fallback={<Spinner isRelative size={40} text={<Translate id="profile_loading" />} />}>
    <ProfilePane {...props} />
  </Suspense>
);
