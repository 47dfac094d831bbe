import { history } from 'app/_helpers/history';
import { getPluginUrl } from 'app/_helpers/pluginLinkUtils';
import type { MenuLinkOptions } from 'app/vantor/hooks/plugins/query/MenuLinkOptions';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { isNative } from 'lib/bridge';
import { useMemo } from 'react';

/** The link's URL for this member. Memoised, so that a hash change doesn't reload the iframe. */
export function useLinkUrl(options: Partial<MenuLinkOptions>) {
  const { data: user } = useUser();
  return useMemo(() => {
    const { url = '', hasCustomMobileUrl, mobileUrl } = options;
    const baseUrl = (isNative() && hasCustomMobileUrl && mobileUrl) || url;
    return getPluginUrl({ ...options, baseUrl, user, history });
  }, [options, user]);
}
