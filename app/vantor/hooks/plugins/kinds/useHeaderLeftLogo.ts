import { PluginType } from '../query/PluginType';
import { usePlugins } from '../query/usePlugins';

interface HeaderLeftLogoOptions {
  /** Address of a logo of the administrator's choice. */
  logoSrc: string;
  displayOnMobile: boolean;
}

/** The plugins that put a logo at the left of the header; the first one counts. */
export function useHeaderLeftLogo() {
  const { loading, data, isPluginActive } = usePlugins<HeaderLeftLogoOptions>({
    type: PluginType.HeaderLeftLogo,
  });
  return { isHeaderLeftLogoActive: isPluginActive, loading, data };
}
