/*
 * Covers the page with links to the app: a badge for the store and a box that opens the current
 * place in the installed app. The app settings supply the logo and the links, and a part without
 * its link is left out. The close button comes only after a delay, and using it stores the
 * dismissal before closing.
 */
import { css, keyframes } from '@emotion/react';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { Translate, useTranslate } from 'app/_translate';
import { APPLE_DOWNLOAD_IMG_SRC, GOOGLE_PLAY_STORE_IMG_SRC } from 'lib/config';
import { getMobileSystem } from 'lib/device';
import { styled, T4, T6 } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { parseUrl } from 'lib/url';
import { type MouseEvent, useEffect, useState } from 'react';
import { CloseButton } from '../CloseButton';
import { useDialogTitleId } from '../DialogTitleId';

/**
 * In milliseconds, counted from when the overlay is mounted.
 */
const SHOW_CLOSE_BUTTON_TIMEOUT = 5000;

interface DownloadOverlayProps {
  /** Where the installed app should open. */
  location: Pick<Location, 'pathname' | 'search' | 'hash'>;
  closeModal: () => void;
}

/** An app has a scheme of its own, so `isSafeUrl` would be too strict. */
const runsCode = (url: string) => /^(javascript|data):/.test(parseUrl(url)?.protocol ?? '');

/**
 * Props for an anchor. The href keeps it a real link, but the click is cancelled and the address
 * opened through window.open, so the page itself stays where it is.
 */
const linkTo = (url: string) => ({
  href: url,
  onClick(event: MouseEvent) {
    event.preventDefault();
    if (!runsCode(url)) window.open(url, '_system', 'noopener');
  },
});

/** Leads to the app's store page, or to the same place in the installed app. */
export default function DownloadOverlayModalBody({ location, closeModal }: DownloadOverlayProps) {
  const { app_logo, app_name, mobile_info: links } = useAppSettings();
  const [, setDismissed] = useLocalStorage(LocalStorageKey.downloadOverlayDismissed, 0);
  const badgeText = useTranslate({ id: 'download_from_store' });
  const titleId = useDialogTitleId();
  const [canClose, setCanClose] = useState(false);
  // Runs once. The cleanup stops the timer if the overlay goes away within the delay.
  useEffect(() => {
    const timer = setTimeout(() => setCanClose(true), SHOW_CLOSE_BUTTON_TIMEOUT);
    return () => clearTimeout(timer);
  }, []);

  // Whatever is not iOS gets the Android links and badge.
  const isIOS = getMobileSystem() === 'ios';
  const storeLink = isIOS ? links?.itunes_app_link : links?.android_app_link;
  const nativeLink = isIOS ? links?.apple_native_link : links?.android_native_link;
  const dismiss = () => {
    setDismissed(1);
    closeModal();
  };

  return (
    <Column>
      {app_logo && <Logo src={app_logo} alt={app_name} />}
      {storeLink && (
        <a {...linkTo(storeLink)}>
          <Badge src={isIOS ? APPLE_DOWNLOAD_IMG_SRC : GOOGLE_PLAY_STORE_IMG_SRC} alt={badgeText} />
        </a>
      )}
      {nativeLink && (
        <LaunchBox {...linkTo(nativeLink + location.pathname + location.search + location.hash)}>
          <Heading id={titleId}>
            <Translate id="launch_app" />
          </Heading>
          <T6>
            <Translate id="launch_subtitle" />
          </T6>
        </LaunchBox>
      )}
      {canClose && <Cross onClick={dismiss} />}
    </Column>
  );
}

/**
 * Has no end state: the browser fades to the element's own opacity.
 */
const appear = keyframes`from { opacity: 0; }`;

const fadeIn = css`
  @media (prefers-reduced-motion: no-preference) {
    animation: ${appear} 2000ms;
  }
`;

/**
 * Content taller than the column starts at the top instead of being centred, so its first items
 * can still be scrolled to.
 */
const Column = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  justify-content: safe center;
  gap: 2rem;
  box-sizing: border-box;
  height: 100%;
  padding: 1.5rem;
  overflow-y: auto;
  ${fadeIn}
`;

const Logo = styled.img`
  width: min(100%, 20rem);
  max-height: 30%;
  object-fit: contain;
`;

const Badge = styled.img`
  display: block;
  height: 3.5rem;
`;

const LaunchBox = styled.a`
  box-sizing: border-box;
  width: min(100%, 20rem);
  padding: 1rem;
  border: 2px solid var(--accent);
  border-radius: 0.375rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  text-align: center;
  text-decoration: none;
`;

const Heading = styled(T4.withComponent('h2'))`
  margin: 0 0 0.25rem;
`;

/**
 * Sits in the bottom right corner and fades in by itself, as it is mounted later than the column.
 */
const Cross = styled(CloseButton)`
  inset: auto 1rem 1rem auto;
  ${fadeIn}
`;
