/*
 * Resolves a link from a framed page, checks where it leads, and hands it to the outside browser
 * with its query rebuilt.
 */
import { isOwnServer } from 'app/_helpers/auth/isOwnServer';
import { getSessionKey, getSharedKey } from 'app/_helpers/auth/utils';
import { leadsToSignOut } from 'app/_helpers/inAppPath';
import { encodeQuery, isWebUrl } from 'app/_helpers/pluginLinkUtils';
import { openExternalLink } from 'app/native/openExternalLink';
import { parseUrl } from 'lib/url';
import type { QFrameHandler } from './QFrameAction';

/** Opens an http(s) URL outside the app. Only the organisation's servers get the session keys. */
export const handleBridgewayInAppBrowserOpen: QFrameHandler = ({ e }) => {
  const { href, addAuthParams } = e.data;
  // A relative href is resolved against the app's URL, not the frame's. Anything but a non-empty
  // string gives undefined and ends at the check below.
  const url = typeof href === 'string' && href ? parseUrl(href, window.location.href) : undefined;
  if (!isWebUrl(url) || leadsToSignOut(url.href)) return;

  const query = new URLSearchParams(url.search);
  if (addAuthParams && isOwnServer(url.href)) {
    // `set` replaces a parameter of the same name that the link already had, so each key occurs
    // once.
    query.set('shared_key', getSharedKey() || '');
    query.set('session_key', getSessionKey() || '');
  }
  query.sort();
  openExternalLink(`${url.origin}${url.pathname}?${encodeQuery(query)}`);
};
