import { history } from 'app/_helpers/history';
import { getPluginUrl } from 'app/_helpers/pluginLinkUtils';
import { useUser } from 'app/vantor/hooks/user';
import { isNative } from 'lib/bridge';
import { useMemo } from 'react';
import type { MenuLinkOptions } from './MenuLinkOptions';

/** What a link opens for the signed-in member. A page that changes the client's fragment is not loaded again. */
export function useLinkAddress(options: Partial<MenuLinkOptions>) {
  const { data: user } = useUser();
  return useMemo(() => {
    const { url = '', hasCustomMobileUrl, mobileUrl } = options;
    const baseUrl = (isNative() && hasCustomMobileUrl && mobileUrl) || url;
    return getPluginUrl({ ...options, baseUrl, user, history });
  }, [options, user]);
}
