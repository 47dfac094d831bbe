import { isLoggedIn } from 'app/_helpers/auth/utils';
import { uuid } from 'app/_helpers/uuid';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useAppSettings } from 'lib/ui';
import { parseUrl } from 'lib/url';
import { type RefObject, useEffect, useMemo, useState } from 'react';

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
export function useFramePage(frame: RefObject<HTMLIFrameElement | null>, content: string) {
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
