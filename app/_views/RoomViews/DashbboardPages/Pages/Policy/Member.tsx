import { LoadFailure } from 'app/_components/LoadFailure';
import { Lessons } from 'app/_components/SharedDashboardComponents/Lessons';
import { Translate } from 'app/_translate';
import { UserProgressListItem } from 'app/_views/ListViews/ListItems/Training/UserProgressListItem';
import type { PolicyMember } from 'app/vantor/hooks/dashboards/query/usePolicyDashboard';
import { useUserPolicies } from 'app/vantor/hooks/dashboards/query/useUserPolicies';
import { Spinner } from 'lib/components/Spinner';
import { useCallback, useState } from 'react';
import { usePolicyDashboardContext } from './PolicyDashboardContext';

/** A member's progress. Their policies are loaded when the footer is first opened. */
export function Member({ user }: { user: PolicyMember }) {
  const { policyCount, accepted } = user.typeSpecificProps ?? {};
  const [wasOpened, setWasOpened] = useState(false);
  const Component = useCallback(
    () => wasOpened && <Policies userId={user.id} />,
    [wasOpened, user.id],
  );
  return (
    <UserProgressListItem
      user={user}
      progress={{ total: policyCount, completed: accepted, labelId: 'complete_total_policy_desc' }}
      showFooter
      footer={{
        showLabel: <Translate id="show_policies" />,
        hideLabel: <Translate id="hide_policies" />,
        onClick: () => setWasOpened(true),
        Component,
      }}
    />
  );
}

function Policies({ userId }: { userId: number }) {
  const { roomId } = usePolicyDashboardContext();
  const { loading, error, refetch, data } = useUserPolicies({ roomId, userId });
  if (loading) return <Spinner isRelative size={100} />;
  return error ? <LoadFailure error={error} onRetry={refetch} /> : <Lessons lessons={data} />;
}
