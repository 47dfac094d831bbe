import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { isOwnServer } from 'app/_helpers/auth/isOwnServer';
import { Translate } from 'app/_translate';
import { parseUrl } from 'lib/url';
import { useEffect, useEffectEvent, useState } from 'react';
import { takePendingRedirect } from './pendingRedirect';

/**
 * Follows a redirect left by a server-rendered page, and returns whether the client is leaving. Any
 * site below the same domain can leave one too, so the member decides about other servers.
 */
export function usePendingRedirect() {
  const [isLeaving, setLeaving] = useState(false);
  const { openModal } = useModal();

  const start = useEffectEvent(() => {
    const url = takePendingRedirect();
    const page = parseUrl(url, window.location.href);
    if (!url || !page) return;
    const follow = () => {
      setLeaving(true);
      window.location.assign(url);
    };
    if (isOwnServer(page.href)) return follow();
    openModal(
      ModalType.confirmAction,
      { title: <Translate id="redirect_elsewhere_title" />, permanent: true },
      {
        message: <Translate id="redirect_elsewhere_message" extraProps={{ server: page.host }} />,
        confirmButtonText: <Translate id="continue_normal" />,
        confirmAction: follow,
      },
    );
  });
  useEffect(() => start(), []);
  return isLeaving;
}
