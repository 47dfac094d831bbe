/*
 * Puts the settings dialog together inside one context provider. For a saved newsletter, an
 * invisible component renders its posts to HTML, which is kept here and handed to the e-mail
 * section. A new newsletter has no id to load posts for, so that component is left out.
 */
import { styled } from 'lib/styling';
import { useState } from 'react';
import { EmailPostsListHtml } from './EmailPostsListHtml/EmailPostsListHtml';
import { EmailTemplate } from './EmailTemplate';
import { NewsletterHeader } from './NewsletterHeader';
import { NewsletterRooms } from './NewsletterRooms';
import {
  NewsletterSettingsContextProvider,
  type NewsletterSettingsProps,
} from './NewsletterSettingsContext';
import { NewsletterTimeSettings } from './NewsletterTimeSettings';

/** Edits a newsletter, or creates one: its rooms, its schedule and its design. */
export default function NewsletterSettingsModalBody({
  newsletter,
  room,
  closeModal,
}: NewsletterSettingsProps & { closeModal: () => void }) {
  // Kept outside the context because it is derived from the posts and is not a field to be saved.
  // For a new newsletter it keeps its initial value.
  const [postsHtml, setPostsHtml] = useState('');
  return (
    <NewsletterSettingsContextProvider newsletter={newsletter} room={room}>
      <Scroller>
        <NewsletterHeader closeModal={closeModal} />
        <Content>
          <NewsletterRooms />
          <NewsletterTimeSettings />
          {newsletter && (
            <EmailPostsListHtml newsletterId={newsletter.id} onHtmlGenerated={setPostsHtml} />
          )}
          <EmailTemplate newsletterPostsHtml={postsHtml} />
        </Content>
      </Scroller>
    </NewsletterSettingsContextProvider>
  );
}

/** Isolated, so that its sticky header stays below the dialog's close button. */
const Scroller = styled.div`
  isolation: isolate;
  width: 50rem;
  max-width: calc(100vw - 3rem);
  max-height: 80vh;
  overflow-y: auto;
`;

const Content = styled.div`
  padding: 0 1rem 1rem;
`;
