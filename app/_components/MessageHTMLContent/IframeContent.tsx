import { isLoggedIn } from 'app/_helpers/auth/utils';
import { useDebouncedWidth } from 'app/_helpers/hooks/useDebouncedWidth';
import { useOpenedFrame } from 'app/_helpers/openedFrames';
import { uuid } from 'app/_helpers/uuid';
import { useTranslate } from 'app/_translate';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { parseUrl } from 'lib/url';
import { type RefObject, useEffect, useMemo, useRef, useState } from 'react';

interface FrameMessage {
  id?: string;
  action?: string;
  width: number;
  height: number;
}

/**
 * Talks to the platform's iframe page, which renders content in a separate document. The page posts
 * "ready" to request the content, then reports its rendered size.
 */
function useFramePage(frame: RefObject<HTMLIFrameElement | null>, content: string) {
  const { domain_name, quibp_id } = useAppSettings();
  // The sign-in screens show content, too.
  const { data: user } = useUser({ skip: !isLoggedIn() });
  const [id] = useState(uuid);
  const [size, setSize] = useState<{ width: number; height: number }>();
  const name = user?.displayName;

  const url = useMemo(() => {
    const { protocol } = window.location;
    const scheme = /^https?:$/.test(protocol) ? protocol : 'https:';
    return `${scheme}//${domain_name}/${quibp_id}/views/iframe/${id}`;
  }, [domain_name, quibp_id, id]);

  useEffect(() => {
    const origin = parseUrl(url)?.origin;
    const page = () => frame.current?.contentWindow;
    const listen = (event: MessageEvent<FrameMessage | null>) => {
      const { source, data } = event;
      if (!source || source !== page() || event.origin !== origin || data?.id !== id) return;
      if (data.action === 'ready') page()?.postMessage({ content, name, id }, origin);
      if (data.action === 'size') setSize({ width: data.width, height: data.height });
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [frame, url, content, name, id]);

  return { url, size };
}

const FULL_SIZE = { width: '100%', height: '100%' };

/** Shows content that must be isolated from the app in an iframe, scaled to the available width. */
export default function IframeContent({ textContent }: { textContent: string }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const { url, size } = useFramePage(frame, textContent);
  useOpenedFrame(frame, url);
  const { ref, width } = useDebouncedWidth<HTMLDivElement>();
  const title = useTranslate({ id: 'framed_content' });
  const scale = size ? width / size.width : 1;
  return (
    <div ref={ref} style={{ width: '100%', height: size ? size.height * scale : '100%' }}>
      <Scaled
        style={{
          ...(size && scale !== 1 ? size : FULL_SIZE),
          transform: `scale(${scale})`,
          opacity: size ? 1 : 0,
        }}
      >
        <Frame ref={frame} src={url} title={title} scrolling="no" />
      </Scaled>
    </div>
  );
}

const Scaled = styled.div`
  overflow: hidden;
  transform-origin: top left;
  transition: opacity 0.3s ease;
`;

const Frame = styled.iframe`
  display: block;
  width: 100%;
  height: 100%;
  margin: 0;
  border: 0;
`;
