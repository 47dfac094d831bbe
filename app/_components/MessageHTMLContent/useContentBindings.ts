import { useModal } from 'app/_components/Modals/ModalContext';
import { useOpenUserProfileModal } from 'app/_components/Modals/useOpenUserProfileModal';
import { isLoggedIn } from 'app/_helpers/auth/utils';
import { history } from 'app/_helpers/history';
import { useTranslation } from 'app/_translate/TranslationContext';
import { searchUrl } from 'app/navigation/HeaderNav/searchUrl';
import { routes } from 'app/navigation/routes';
import { usePostTitle } from 'app/vantor/hooks/posts/query/usePostTitle';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { useFindMember } from 'app/vantor/hooks/search/query/useFindMember';
import { decodeHTML } from 'lib/decodeHTML';
import type { ParsedContentBindings } from 'lib/storedHTML/ParsedContentContext';
import { useAppSettings } from 'lib/ui';
import { useCallback } from 'react';
import { matchPath } from 'react-router-dom';
import { ModalType } from '../Modals/ModalType';

/** Opens the profile for a mention such as "@jun". Does nothing if no member matches. */
function useOpenMention() {
  const findMember = useFindMember();
  const { openUserProfileModal } = useOpenUserProfileModal();
  return useCallback(
    async (mention: string) => {
      const member = await findMember(mention).catch(() => undefined);
      const userId = Number(member?.typeSpecificProps?.id);
      if (userId) await openUserProfileModal({ userId });
    },
    [findMember, openUserProfileModal],
  );
}

/** Follows an in-app link. A link's text may hide that it signs the reader out, so that one asks. */
function useOpenInternalLink(): ParsedContentBindings['onInternalLinkClick'] {
  const { openModal } = useModal();
  const { translate } = useTranslation();
  return ({ pathName, queryString }) => {
    const open = () => void history.push(pathName + queryString);
    if (!matchPath(routes.logout, pathName)) return open();
    openModal(
      ModalType.confirmAction,
      { title: translate('sign_out') },
      { confirmAction: open, hideLoading: true },
    );
  };
}

const onHashtagClick = (tag: string) => void history.push(searchUrl(`#${tag}`));

/** Loads a post's title and decodes it, since it is stored HTML-escaped. */
function useTitledPost({ postId }: { postId: number }) {
  const { loading, title } = usePostTitle({ postId });
  return { loading, data: { content: { title: decodeHTML(title) } } };
}

/** Only used when signed in: the sign-in screens render stored HTML too, but can't query names. */
const lookups: ParsedContentBindings = { useRoomHook: useRoom, usePostHook: useTitledPost };

/** Connects the chips and links of stored HTML to the app's data and navigation. */
export function useContentBindings(): ParsedContentBindings {
  const { domain_name, app_icon_url } = useAppSettings();
  const onInlineMentionClick = useOpenMention();
  const onInternalLinkClick = useOpenInternalLink();
  return {
    onHashtagClick,
    onInternalLinkClick,
    ...(isLoggedIn() && { ...lookups, onInlineMentionClick }),
    appDomainName: domain_name,
    appIconUrl: app_icon_url,
  };
}
