import { PluginType } from '../query/PluginType';
import { usePlugins } from '../query/usePlugins';

interface HeaderLeftLogoOptions {
  /** URL of the logo chosen by an administrator. */
  logoSrc: string;
  displayOnMobile: boolean;
}

/** The plugins that put a logo at the left of the header; only the first is used. */
export function useHeaderLeftLogo() {
  const { loading, data, isPluginActive } = usePlugins<HeaderLeftLogoOptions>({
    type: PluginType.HeaderLeftLogo,
  });
  return { isHeaderLeftLogoActive: isPluginActive, loading, data };
}
