import { isLoggedIn } from 'app/_helpers/auth/utils';
import { history } from 'app/_helpers/history';
import { searchUrl } from 'app/navigation/HeaderNav/searchUrl';
import { usePostTitle } from 'app/vantor/hooks/posts/query/usePostTitle';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { decodeHTML } from 'lib/decodeHTML';
import type { ParsedContentBindings } from 'lib/storedHTML/ParsedContentContext';
import { useAppSettings } from 'lib/ui';
import { useOpenInternalLink } from './useOpenInternalLink';
import { useOpenMention } from './useOpenMention';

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
