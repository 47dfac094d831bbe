/*
 * Renders the service components, as a separately loaded chunk, while a plugin of this type is
 * active.
 */
import { lazyOptional } from 'app/_helpers/lazy';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { Suspense } from 'react';
import { installQueues } from './queues';

const InjectableScriptContent = lazyOptional(() => import('./InjectableScriptContent'));

// Runs on import, before a service component can mount, so that calls from effects find their
// queues.
installQueues();

/** Injects the outside scripts that administrators have added for this member. */
export function InjectableScript() {
  const { data, isPluginActive } = usePlugins({ type: PluginType.InjectableScript });
  if (!isPluginActive) return null;
  return (
    <Suspense>
      <InjectableScriptContent plugins={data} />
    </Suspense>
  );
}
