import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { openSSOLink } from 'app/_helpers/pluginLinkUtils';
import { useTranslation } from 'app/_translate/TranslationContext';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useLazyMemberProfile } from 'app/vantor/hooks/user/query/useLazyMemberProfile';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { isNative } from 'lib/bridge';
import { openOutside } from 'lib/openOutside';
import { isSafeUrl } from 'lib/url';
import { find } from 'linkifyjs';
import { useRef } from 'react';
import type { LinkViewProps } from './LinkViewProps';

/**
 * Runs single sign-on in a new window. Popup blockers only allow a window during the click, so it
 * opens blank and is filled afterwards.
 */
export async function signOnInWindow(src: string, submitType?: string) {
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

/** What became of an attempt to open a link. */
export type Opening = 'opened' | 'blocked' | 'failed';

/** Returns a function that opens the link in a new window. */
export function useOpenOutside({ options, url }: LinkViewProps) {
  const { isSSOLink, submitType, isLinkInUserProfile, profileFieldName = '' } = options;
  const { enqueueError } = useErrorSnackbar();
  const { translate } = useTranslation();
  const { getMemberProfile } = useLazyMemberProfile();
  const { data: user } = useUser();
  /** The link that the browser has blocked. The next press must open it without reading anything. */
  const blocked = useRef<string>(undefined);

  const readProfile = async () => {
    const profile = await getMemberProfile({ userId: user?.id ?? 0 });
    const fields = profile?.getMemberProfile.customFormFields;
    const text = String(fields?.[profileFieldName]?.value ?? '');
    const links = find(text, 'url', { defaultProtocol: 'https' });
    const link = links.find(({ href }) => isSafeUrl(href));
    if (text && !link) throw new Error('The profile has no link');
    return link?.href;
  };
  const open = async (): Promise<Opening> => {
    if (isSSOLink) return (await signOnInWindow(url, submitType)) ? 'opened' : 'blocked';
    const link = blocked.current ?? (isLinkInUserProfile ? await readProfile() : url);
    blocked.current = undefined;
    if (!link) return 'failed';
    openOutside(link, () => {
      blocked.current = link;
    });
    return blocked.current ? 'blocked' : 'opened';
  };
  return () =>
    open().catch((error): Opening => {
      markHandled(error);
      enqueueError(translate(isSSOLink ? 'link_no_access' : 'link_not_in_profile'));
      return 'failed';
    });
}
