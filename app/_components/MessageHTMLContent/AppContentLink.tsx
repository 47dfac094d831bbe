import { ContentLink } from 'lib/storedHTML/ContentLink';
import { ParsedContentContext } from 'lib/storedHTML/ParsedContentContext';
import { useContentBindings } from './useContentBindings';

/** A path of the app as the chip that it would be in stored HTML. */
export default function AppContentLink({ path }: { path: string }) {
  // A path resolves against the page's host, which may differ from the configured domain.
  const bindings = { ...useContentBindings(), appDomainName: window.location.host };
  return (
    <ParsedContentContext value={bindings}>
      <ContentLink url={path} text="" isNamed />
    </ParsedContentContext>
  );
}
