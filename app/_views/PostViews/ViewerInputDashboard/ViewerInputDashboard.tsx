import { FailureBoundary } from 'app/_components/FailureBoundary';
import type { DashboardProps } from 'app/_components/Post/fieldTypes/ViewerInput/DashboardSlot';
import { lazy } from 'app/_helpers/lazy';
import { Suspense } from 'react';
import { useIsAllowedToEdit } from '../useIsAllowedToEdit';

const ViewerInputDefaultDashboard = lazy(() => import('./ViewerInputDefaultDashboard'));

/** The results of a post's question. Only its editors see them and load their code. */
export function ViewerInputDashboard(props: DashboardProps) {
  if (!useIsAllowedToEdit()) return null;
  return (
    <FailureBoundary>
      <Suspense>
        <ViewerInputDefaultDashboard {...props} />
      </Suspense>
    </FailureBoundary>
  );
}
