import { isOwnServer } from 'app/_helpers/auth/isOwnServer';
import { useHistory } from 'app/_helpers/history';
import { leadsToSignOut } from 'app/_helpers/inAppPath';
import { parseUrl } from 'lib/url';
import { useEffect } from 'react';

/** Sends a signed-in member back to the plugin server that asked, if it is a trusted one. */
export default function PluginLoginRedirect() {
  const redirectUrl = new URLSearchParams(useHistory().location.search).get('redirect_url');
  useEffect(() => {
    const url = redirectUrl && parseUrl(redirectUrl, window.location.href)?.href;
    // Replace the entry, or Back would redirect again.
    if (url && isOwnServer(url) && !leadsToSignOut(url)) window.location.replace(url);
  }, [redirectUrl]);
  return null;
}
