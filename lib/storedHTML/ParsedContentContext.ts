import { createContext, useContext } from 'react';

interface Lookup<Data> {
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

/** The callbacks and data hooks that links and chips need from the app. */
export interface ParsedContentBindings {
  /** Receives the raw mention, including the "@" and surrounding whitespace. */
  onInlineMentionClick?: (word: string) => void;
  onHashtagClick?: (tag: string) => void;
  onInternalLinkClick?: (internalUrl: { pathName: string; queryString: string }) => void;
  useRoomHook?: (room: { roomId: number }) => Lookup<NamedRoom>;
  usePostHook?: (post: { postId: number }) => Lookup<TitledPost>;
  /** The app's own host. URLs on it count as internal links. */
  appDomainName?: string;
  appIconUrl?: string;
}

/** Parsed elements are cached and reused, so chips get their bindings from context, not props. */
export const ParsedContentContext = createContext<ParsedContentBindings>({});

const useNothing = (): Lookup<never> => ({ loading: false });

export function useParsedContentContext() {
  const {
    useRoomHook = useNothing,
    usePostHook = useNothing,
    ...rest
  } = useContext(ParsedContentContext);
  return { useRoomHook, usePostHook, ...rest };
}
