/*
 * Shows a plugin link in an iframe. An ordinary link loads through the iframe's src and counts as
 * shown on its load event. A single sign-on link gets no src: openSSOLink addresses the iframe by
 * name and resolves with the shown URL. A spinner appears meanwhile, a rejected sign-on redirects
 * home, and a window message about a delayed redirect reaches the page as a closing notice.
 */
import { HiddenHeading } from 'app/_components/HiddenHeading';
import { useOpenedFrame } from 'app/_helpers/openedFrames';
import { openSSOLink } from 'app/_helpers/pluginLinkUtils';
import { useTranslate } from 'app/_translate';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { parseUrl } from 'lib/url';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { RedirectHome } from '../RedirectHome';
import { DELAYED_ROUTE_REDIRECT } from '../RouteLeavingGuard/delayedRedirect';
import type { LinkViewProps } from './LinkViewProps';
import { SPINNER_SIZE } from './spinnerSize';

const FRAME_NAME = 'brivell-link-frame';
const CLOSING = 'widePluginViewClosing';

/** Shows the link in an iframe that fills the main area, and notifies it before leaving. */
export function WideLink({ options, url }: LinkViewProps) {
  const { title, isSSOLink, submitType } = options;
  const { app_name } = useAppSettings();
  const frame = useRef<HTMLIFrameElement>(null);
  /** The URL loaded in the iframe; empty while loading. */
  const [shown, setShown] = useState('');
  const [isRejected, setRejected] = useState(false);
  const noAccess = useTranslate({ id: 'link_no_access' });
  const page = isSSOLink ? shown : url;
  useOpenedFrame(frame, page);

  useEffect(() => {
    if (!isSSOLink) return;
    // A changed link starts over, so the spinner returns until the new sign-on resolves.
    setShown('');
    const controller = new AbortController();
    // A rejection after the cleanup's abort sets false, so replacing the link or leaving doesn't
    // redirect home with an error.
    openSSOLink({ target: FRAME_NAME, src: url, submitType, signal: controller.signal }).then(
      setShown,
      () => setRejected(!controller.signal.aborted),
    );
    return () => controller.abort();
  }, [isSSOLink, url, submitType]);

  const notifyClosing = useEffectEvent(({ source, data }: MessageEvent) => {
    // Accepts only what this window posted to itself; messages from the link's page have another
    // source.
    if (source !== window || data !== DELAYED_ROUTE_REDIRECT) return;
    // A page can be listening before its load event, so only skip a blank iframe.
    if (frame.current?.contentDocument?.URL === 'about:blank') return;
    // Naming the origin withholds the notice if the iframe has meanwhile moved to another site;
    // '/' limits it to the client's own origin.
    frame.current?.contentWindow?.postMessage(CLOSING, parseUrl(page)?.origin ?? '/');
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => notifyClosing(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  if (isRejected) return <RedirectHome message={noAccess} />;
  return (
    <>
      <HiddenHeading>{title || app_name}</HiddenHeading>
      {/* No src for SSO: the sign-on form targets this iframe. */}
      <Frame
        ref={frame}
        name={FRAME_NAME}
        title={title || url.split('?')[0]}
        src={isSSOLink ? undefined : url}
        onLoad={isSSOLink ? undefined : () => setShown(url)}
      />
      {!shown && <Spinner size={SPINNER_SIZE} />}
    </>
  );
}

const Frame = styled.iframe`
  position: absolute;
  inset: 0;
  width: 100%;
  height: 100%;
  border: 0;
`;
