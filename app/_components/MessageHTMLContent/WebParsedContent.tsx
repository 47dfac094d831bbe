import { isLoggedIn } from 'app/_helpers/auth/utils';
import { history } from 'app/_helpers/history';
import { useRooms } from 'app/vantor/hooks/rooms/query';
import { ParsedContent, type StoredContent } from 'lib/storedHTML/ParsedContent';
import {
  type ParsedContentBindings,
  ParsedContentContext,
} from 'lib/storedHTML/ParsedContentContext';
import { useAppSettings } from 'lib/ui';
import { useMemo } from 'react';

const links: ParsedContentBindings = {
  onHashtagClick: (tag) => history.push(`/search?q=#${tag}`),
  onInternalLinkClick: ({ pathName, queryString }) => history.push(pathName + queryString),
};

/** The sign-in screens show stored HTML, too, and nobody there may ask for names. */
const lookUps: ParsedContentBindings = {
  useRoomHook: ({ roomId }) => {
    const { loading, data } = useRooms();
    return { loading, data: data.find(({ id }) => id === roomId) };
  },
};

/** Stored HTML whose chips and links lead to the screens of the app. */
export function WebParsedContent(content: StoredContent) {
  const { domain_name, app_icon_url } = useAppSettings();
  const value = useMemo(
    () => ({
      ...links,
      ...(isLoggedIn() && lookUps),
      appDomainName: domain_name,
      appIconUrl: app_icon_url,
    }),
    [domain_name, app_icon_url],
  );
  return (
    <ParsedContentContext value={value}>
      <ParsedContent {...content} />
    </ParsedContentContext>
  );
}
