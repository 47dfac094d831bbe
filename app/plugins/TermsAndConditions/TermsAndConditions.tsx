import { lazy } from 'app/_helpers/lazy';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { useUserClientSettings } from 'app/vantor/hooks/user/query/useUserClientSettings';
import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { Spinner } from 'lib/components/Spinner';
import { Suspense } from 'react';

const TermsAndConditionsContent = lazy(() => import('./TermsAndConditionsContent'));

/** Covers the app with the organisation's terms until the member has accepted them. */
export function TermsAndConditions() {
  const [plugin] = usePlugins({ type: PluginType.TermsAndConditions }).data;
  const text = plugin?.typeSpecificProps?.html;
  // Who accepts terms without a text would never see the real ones.
  return text?.trim() && <UnlessAccepted htmlString={text} />;
}

function UnlessAccepted({ htmlString }: { htmlString: string }) {
  const { loading, data } = useUserClientSettings();
  const isUnknown = loading && data.id === undefined;
  if (isUnknown || data.termsAndConditionsAccepted) return null;
  return (
    <ErrorBoundary>
      <Suspense fallback={<Spinner size={60} />}>
        <TermsAndConditionsContent htmlString={htmlString} />
      </Suspense>
    </ErrorBoundary>
  );
}
