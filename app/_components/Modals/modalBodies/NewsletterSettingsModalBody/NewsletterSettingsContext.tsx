import type { Design } from 'app/_components/EmailEditor/design';
import { getDefaultTimeSettings } from 'app/_components/Newsletter/schedule';
import type { Newsletter, NewsletterSettings } from 'app/vantor/hooks/newsletters/Newsletter';
import { useAppSettings } from 'lib/ui';
import { createContext, type ReactNode, use, useMemo, useState } from 'react';
import { getDefaultHtmlBodyDesignTemplate } from './getDefaultHtmlBodyDesignTemplate';

export type NewsletterRoom = Pick<
  Newsletter['roomAssociated'][number],
  'id' | 'name' | 'iconUrl' | 'svgIcon'
>;

/** A newsletter as it is being edited. A new one has no id. */
export interface NewsletterDraft {
  id?: number;
  settings: NewsletterSettings;
  roomAssociated: readonly NewsletterRoom[];
  subjectText: string;
  htmlBodyDesignTemplate: Design | null;
}

interface NewsletterSettingsContextValue {
  newsletter: NewsletterDraft;
  setHtmlBodyDesignTemplate: (design: Design) => void;
  setSubjectText: (text: string) => void;
  setSettings: (settings: NewsletterSettings) => void;
  setRoomsAssociated: (rooms: NewsletterRoom[]) => void;
}

const NewsletterSettingsContext = createContext<NewsletterSettingsContextValue | null>(null);

export function useNewsletterSettingsContext() {
  const value = use(NewsletterSettingsContext);
  if (!value)
    throw new Error('Please enclose your component with NewsletterSettingsContextProvider');
  return value;
}

interface DefaultNewsletterOptions {
  appLogo?: string;
  room?: NewsletterRoom;
}

const getDefaultNewsletter = ({ appLogo, room }: DefaultNewsletterOptions): NewsletterDraft => ({
  settings: getDefaultTimeSettings(),
  roomAssociated: room ? [room] : [],
  subjectText: 'New weekly digest',
  htmlBodyDesignTemplate: getDefaultHtmlBodyDesignTemplate(appLogo),
});

export interface NewsletterSettingsProps {
  /** The newsletter to edit. Without it, a new one is created. */
  newsletter?: Newsletter;
  /** The first room of a new newsletter. */
  room?: NewsletterRoom;
}

/** Holds the edits. Later changes of the newsletter are not taken over. */
export function NewsletterSettingsContextProvider({
  newsletter: saved,
  room,
  children,
}: NewsletterSettingsProps & { children: ReactNode }) {
  const { app_logo: appLogo } = useAppSettings();
  const [newsletter, setNewsletter] = useState(
    () => saved ?? getDefaultNewsletter({ appLogo, room }),
  );
  const setters = useMemo(() => {
    const set = (changes: Partial<NewsletterDraft>) =>
      setNewsletter((latest) => ({ ...latest, ...changes }));
    return {
      setHtmlBodyDesignTemplate: (htmlBodyDesignTemplate: Design) =>
        set({ htmlBodyDesignTemplate }),
      setSubjectText: (subjectText: string) => set({ subjectText }),
      setSettings: (settings: NewsletterSettings) => set({ settings }),
      setRoomsAssociated: (roomAssociated: NewsletterRoom[]) => set({ roomAssociated }),
    };
  }, []);
  const value = useMemo(() => ({ newsletter, ...setters }), [newsletter, setters]);
  return <NewsletterSettingsContext value={value}>{children}</NewsletterSettingsContext>;
}
