/*
 * Loads one mini app's full record when its panel opens, and shows it with its action buttons. The
 * account comes from the context and the mini app's id from the props. The buttons get both
 * refetch functions, one for this record and one for the list.
 */
import { HorizontalLine } from 'app/_components/FormElements/HorizontalLine';
import { LoadFailure } from 'app/_components/LoadFailure';
import { Translate } from 'app/_translate';
import { useMiniAppById } from 'app/vantor/hooks/miniApps/query/useMiniAppById';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { useEffect } from 'react';
import { ActionButtons } from './ActionButtons';
import { Details } from './Details';
import { useMiniAppContext } from './MiniAppContext';

interface FooterActionsProps {
  /** Requests the record each time this turns true. */
  opened: boolean;
  miniAppId: number;
  refetchList: () => Promise<unknown>;
}

/** A mini app's facts, and the buttons that change it. */
export function FooterActions({ opened, miniAppId, refetchList }: FooterActionsProps) {
  const { selectedAccount: accountId } = useMiniAppContext();
  const { data, loading, error, getMiniAppDetails, refetch } = useMiniAppById({
    accountId,
    miniAppId,
  });
  // getMiniAppDetails is a dependency, so it must keep its identity between renders; otherwise an
  // open panel would request again after each one.
  useEffect(() => {
    if (opened) void getMiniAppDetails();
  }, [opened, getMiniAppDetails]);

  // The spinner is for the first load only. During a later request the old record stays on screen
  // and ActionButtons stays mounted. An error can likewise appear above a record that was loaded
  // earlier.
  if (loading && !data) {
    return <Spinner isRelative size={40} text={<Translate id="loading_details" />} />;
  }
  return (
    <>
      {error && <LoadFailure labelId="miniapp_not_loaded" error={error} onRetry={refetch} />}
      {data && (
        <Panel>
          <Details app={data} />
          <HorizontalLine />
          <ActionButtons {...{ accountId, refetch, refetchList }} app={data} />
        </Panel>
      )}
    </>
  );
}

const Panel = styled.div`
  padding: 0.75rem;
`;
