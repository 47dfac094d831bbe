/*
 * Holds the newsletter being edited and shares it with the parts of the settings dialog. The
 * starting fields come from the given newsletter or from defaults; useEditedRecord then keeps the
 * edits and does the saving. Consumers read the fields, change them with edit and leave saving to
 * the header. They must be rendered inside the provider, or the hook throws.
 */
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import type { Design } from 'app/_components/EmailEditor/design';
import { getDefaultTimeSettings } from 'app/_components/Newsletter/schedule';
import type { Newsletter, NewsletterSettings } from 'app/vantor/hooks/newsletters/Newsletter';
import { useLatestNewsletter } from 'app/vantor/hooks/newsletters/query/useLatestNewsletter';
import { recordsOf } from 'app/vantor/hooks/search/entityRecords';
import { getSearchRoomEntity } from 'app/vantor/hooks/search/searchEntities';
import { useAppSettings } from 'lib/ui';
import { createContext, type ReactNode, use, useState } from 'react';
import { getDefaultHtmlBodyDesignTemplate } from './getDefaultHtmlBodyDesignTemplate';

export type NewsletterRoom = Pick<
  Newsletter['roomAssociated'][number],
  'id' | 'name' | 'iconUrl' | 'svgIcon'
>;

/** What is edited of a newsletter. */
export interface NewsletterFields {
  settings: NewsletterSettings;
  roomAssociated: readonly NewsletterRoom[];
  subjectText: string;
  /**
   * Null means that no design is stored.
   */
  htmlBodyDesignTemplate: Design | null;
}

type NewsletterSettingsContextValue = ReturnType<typeof useEditedNewsletter>;

/**
 * Null marks a missing provider, which the hook below turns into an error.
 */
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

/**
 * Without a room, the list starts empty and the user picks the rooms in the dialog.
 */
const getDefaultNewsletter = ({ appLogo, room }: DefaultNewsletterOptions): NewsletterFields => ({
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

const fieldsOf = (newsletter: Newsletter): NewsletterFields => {
  const { settings, roomAssociated, subjectText, htmlBodyDesignTemplate } = newsletter;
  // As the picker reports them, so that stored and edited lists can be merged.
  const rooms = recordsOf('room', roomAssociated.map(getSearchRoomEntity));
  return { settings, roomAssociated: rooms, subjectText, htmlBodyDesignTemplate };
};

function useEditedNewsletter({ newsletter, room }: NewsletterSettingsProps) {
  const { app_logo: appLogo } = useAppSettings();
  // In state rather than read from the prop, because useEditedRecord receives setId and can switch
  // the dialog to another id. The header then updates that newsletter instead of creating one.
  const [id, setId] = useState(newsletter?.id);
  // The default covers both a missing newsletter and one with an empty room list: in either case
  // firstRoom is the room prop, which may itself be undefined.
  const [firstRoom = room] = newsletter?.roomAssociated ?? [];
  const fetchLatest = useLatestNewsletter({ id, roomId: firstRoom?.id });
  // Computed on the first render only, so later props do not replace the record that the edits
  // started from.
  const [opened] = useState(() =>
    newsletter ? fieldsOf(newsletter) : getDefaultNewsletter({ appLogo, room }),
  );
  const { fields, edit, save } = useEditedRecord(opened, {
    name: `newsletter ${id ?? 'new'}`,
    editInstead: setId,
    // Stored data passes through fieldsOf here as it did at opening, so both sides have the same
    // shape when they are compared. If nothing is found, the empty result is passed on.
    refresh: async () => {
      const latest = await fetchLatest();
      return latest && fieldsOf(latest);
    },
  });
  return { id, newsletter: fields, edit, save };
}

/** Holds the fields, with the edits on top of what colleagues have changed meanwhile. */
export function NewsletterSettingsContextProvider({
  children,
  ...props
}: NewsletterSettingsProps & { children: ReactNode }) {
  return (
    <NewsletterSettingsContext value={useEditedNewsletter(props)}>
      {children}
    </NewsletterSettingsContext>
  );
}
