import { useErrorSnackbar } from 'app/_components/ToastNotifications';
import { openSSOLink } from 'app/_helpers/pluginLinkUtils';
import { openExternalLink } from 'app/native/openExternalLink';
import { useUser } from 'app/vantor/hooks/user';
import { useLazyMemberProfile } from 'app/vantor/hooks/user/query/useLazyMemberProfile';
import { isSafeAddress } from 'lib/address';
import { isNative } from 'lib/bridge';
import { find } from 'linkifyjs';
import type { LinkViewProps } from './MenuLinkOptions';

export const NO_ACCESS = "You don't have access to this link";
const NOT_FOUND = 'Link not found in user profile.';

type ProfileFields = Record<string, { value?: unknown } | undefined>;

/**
 * Signs the member on in a new window. Browsers let one open only with the click, so it opens first and
 * waits for its page.
 */
async function signOnInWindow(src: string, submitType?: string) {
  const target = `sign-on-${Date.now()}`;
  const opened = isNative() ? null : window.open('', target);
  if (!opened && !isNative()) return false;
  try {
    await openSSOLink({ src, submitType, target });
    if (opened) opened.opener = null;
    return true;
  } catch (error) {
    opened?.close();
    throw error;
  }
}

/** Opens a link's page in a window of its own, and tells whether one has opened. */
export function useOpenOutside({ options, address }: LinkViewProps) {
  const { isSSOLink, submitType, isLinkInUserProfile, profileFieldName = '' } = options;
  const { enqueueError } = useErrorSnackbar();
  const { getMemberProfile } = useLazyMemberProfile();
  const { data: user } = useUser();

  const openFromProfile = async () => {
    const profile = await getMemberProfile({ userId: user?.id ?? 0 });
    const fields = profile?.getMemberProfile.customFormFields as ProfileFields | undefined;
    const text = String(fields?.[profileFieldName]?.value ?? '');
    const links = find(text, 'url', { defaultProtocol: 'https' });
    const link = links.find(({ href }) => isSafeAddress(href));
    if (text && !link) throw new Error(NOT_FOUND);
    if (link) openExternalLink(link.href);
    return Boolean(link);
  };
  const open = async () => {
    if (isSSOLink) return signOnInWindow(address, submitType);
    if (isLinkInUserProfile) return openFromProfile();
    openExternalLink(address);
    return true;
  };
  return () =>
    open().catch(() => {
      enqueueError(isSSOLink ? NO_ACCESS : NOT_FOUND);
      return false;
    });
}
