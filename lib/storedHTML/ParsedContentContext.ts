import { createContext, useContext } from 'react';

interface LookUp<Data> {
  loading: boolean;
  data?: Data | null;
}

interface NamedRoom {
  name?: string | null;
  folders?: readonly { id: number; name?: string | null }[] | null;
}

interface TitledPost {
  content?: { title?: string | null } | null;
}

/** What links and chips need of the app around them. */
export interface ParsedContentBindings {
  /** The word as it stands in the text, with the "@" and the white space around it. */
  onInlineMentionClick?: (word: string) => void;
  onHashtagClick?: (tag: string) => void;
  onInternalLinkClick?: (address: { pathName: string; queryString: string }) => void;
  useRoomHook?: (room: { roomId: number }) => LookUp<NamedRoom>;
  usePostHook?: (post: { postId: number }) => LookUp<TitledPost>;
  /** The app's own host: addresses on it lead to its screens. */
  appDomainName?: string;
  appIconUrl?: string;
}

/** A text that was read once is drawn in many places, so its chips ask the place for these. */
export const ParsedContentContext = createContext<ParsedContentBindings>({});

const useNothing = (): LookUp<never> => ({ loading: false });

export function useParsedContentContext() {
  const {
    useRoomHook = useNothing,
    usePostHook = useNothing,
    ...rest
  } = useContext(ParsedContentContext);
  return { useRoomHook, usePostHook, ...rest };
}
