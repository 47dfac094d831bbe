import { useOpenedFrame } from 'app/_helpers/openedFrames';
import { openSSOLink } from 'app/_helpers/pluginLinkUtils';
import { parseAddress } from 'lib/address';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { RedirectHome } from '../RedirectHome';
import { DELAYED_ROUTE_REDIRECT } from '../RouteLeavingGuard/delayedRedirect';
import type { LinkViewProps } from './MenuLinkOptions';
import { SPINNER_SIZE } from './spinnerSize';
import { NO_ACCESS } from './useOpenOutside';

const FRAME_NAME = 'brivell-link-frame';
const CLOSING = 'widePluginViewClosing';

/** Shows the link's page in a frame that fills the main area, and tells the page before it goes. */
export function WideLink({ options, address }: LinkViewProps) {
  const { title, isSSOLink, submitType } = options;
  const frame = useRef<HTMLIFrameElement>(null);
  /** The address whose page is in the frame; empty while it is on its way. */
  const [shown, setShown] = useState('');
  const [isRefused, setRefused] = useState(false);
  const page = isSSOLink ? shown : address;
  useOpenedFrame(frame, page);

  useEffect(() => {
    if (!isSSOLink) return;
    setShown('');
    const left = new AbortController();
    openSSOLink({ target: FRAME_NAME, src: address, submitType, signal: left.signal }).then(
      setShown,
      () => setRefused(!left.signal.aborted),
    );
    return () => left.abort();
  }, [isSSOLink, address, submitType]);

  const sayGoodbye = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source !== window || data !== DELAYED_ROUTE_REDIRECT) return;
    // A page listens long before its last picture is in; only an empty frame has nobody to tell.
    if (frame.current?.contentDocument?.URL === 'about:blank') return;
    frame.current?.contentWindow?.postMessage(CLOSING, parseAddress(page)?.origin ?? '/');
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => sayGoodbye(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  if (isRefused) return <RedirectHome message={NO_ACCESS} />;
  return (
    <>
      {/* A sign-on form fills the frame by itself. */}
      <Frame
        ref={frame}
        name={FRAME_NAME}
        title={title || address}
        src={isSSOLink ? undefined : address}
        onLoad={isSSOLink ? undefined : () => setShown(address)}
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
