import type { ManagedPlugin, MenuLinkPlugin } from 'app/vantor/hooks/plugins/query/useAllPlugins';
import { MenuLinkPluginCard } from './MenuLinkPluginCard';
import { RedesignPluginCard } from './RedesignPluginCard';
import { withSearchPlugin } from './withSearchPlugin';

export const MenuLinkPlugins = withSearchPlugin<MenuLinkPlugin>(MenuLinkPluginCard);
export const RedesignPlugins = withSearchPlugin<ManagedPlugin>(RedesignPluginCard);
