import { PluginType } from './PluginType';
import { usePlugins } from './usePlugins';

export function usePluginOptions() {
  const logo = usePlugins({ type: PluginType.HeaderLeftLogo }).data[0]?.typeSpecificProps;
  logo?.logoSrc satisfies string | undefined;
  // @ts-expect-error: an option of another plugin type
  logo?.routeAlias;
  // @ts-expect-error: the server may leave out any option
  logo && (logo.logoSrc satisfies string);
}
