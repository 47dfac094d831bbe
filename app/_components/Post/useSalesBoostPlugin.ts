import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { usePostContextState } from './PostContext/PostContext';

export const SALES_FORM_TYPE = 'property_sales';

/** Whether the plugin is active and the post in context is made with a sales form. */
export function useSalesBoostPlugin() {
  const { saved } = usePostContextState();
  const { isPluginActive } = usePlugins({ type: PluginType.SalesBoost });
  return { isSalesBoostPluginActive: isPluginActive && saved?.form?.type === SALES_FORM_TYPE };
}
