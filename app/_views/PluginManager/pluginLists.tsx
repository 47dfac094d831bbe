import { FailureBoundary } from 'app/_components/FailureBoundary';
import type { ManagedPlugin, MenuLinkPlugin } from 'app/vantor/hooks/plugins/query/useAllPlugins';
import { MenuLinkPluginCard } from './MenuLinkPluginCard';
import { RedesignPluginCard } from './RedesignPluginCard';
import { withSearchPlugin } from './withSearchPlugin';

export const MenuLinkPlugins = withSearchPlugin<MenuLinkPlugin>(({ plugins }) =>
  plugins.map((plugin) => (
    <FailureBoundary key={plugin.id}>
      <MenuLinkPluginCard plugin={plugin} />
    </FailureBoundary>
  )),
);

export const RedesignPlugins = withSearchPlugin<ManagedPlugin>(({ plugins }) =>
  plugins.map((plugin) => <RedesignPluginCard key={plugin.id} plugin={plugin} />),
);
