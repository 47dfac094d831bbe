/*
 * Shows the title and label of the newsletter and holds the button that saves it. The context
 * supplies the fields and the save routine, and this header supplies the request: an update if
 * there is an id, a creation if not. The dialog closes after a successful save; otherwise it stays
 * open with the failure shown in the header.
 */
import { faClockRotateLeft, faFloppyDisk } from '@fortawesome/free-solid-svg-icons';
import { useDialogTitleId } from 'app/_components/Modals/DialogTitleId';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { NewsletterLabel } from 'app/_components/Newsletter/NewsletterLabel';
import { useSaveFailure } from 'app/_components/useSaveFailure';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useCreateNewsletter } from 'app/vantor/hooks/newsletters/mutations/useCreateNewsletter';
import { useUpdateNewsletter } from 'app/vantor/hooks/newsletters/mutations/useUpdateNewsletter';
import { styled, T4 } from 'lib/styling';
import { Action } from '../actions';
import { useNewsletterSettingsContext } from './NewsletterSettingsContext';

/** Names the newsletter and saves it. */
export function NewsletterHeader({ closeModal }: { closeModal: () => void }) {
  const { translate } = useTranslation();
  const { id, newsletter, save } = useNewsletterSettingsContext();
  const { createNewsletter, loading: isCreating } = useCreateNewsletter();
  // Hooks must run on each render, so a new newsletter passes 0 here. That number is not sent,
  // since saveAndClose calls updateNewsletter only with an id.
  const { updateNewsletter, loading: isUpdating } = useUpdateNewsletter({ newsletterId: id ?? 0 });
  const { attempt, failure } = useSaveFailure();

  // attempt wraps the whole save and tells whether it worked, while save hands the fields to the
  // callback.
  const saveAndClose = async () => {
    const isSaved = await attempt(() =>
      save((_changes, { roomAssociated, ...fields }) => {
        // The mutations take room ids instead of room objects: rooms with the ids 4 and 9 become
        // roomIds [4, 9]. The other fields go along in full, not just the changed ones.
        const input = { ...fields, roomIds: roomAssociated.map((room) => room.id) };
        return id ? updateNewsletter(input) : createNewsletter(input);
      }),
    );
    // Closing after a failed save would take the edits and the message off the screen.
    if (isSaved) closeModal();
  };
  // The heading takes its id from the dialog, which can then use it as its accessible name. The
  // history button needs an id, so a new newsletter does not show it.
  return (
    <Header>
      <div>
        <Title id={useDialogTitleId()}>
          <Translate id="newsletter_settings" />
        </Title>
        <NewsletterLabel newsletter={newsletter} />
      </div>
      <Buttons>
        {id && <ViewNewsletterJobsButton newsletterId={id} />}
        <Action
          text={id ? <Translate id="save_newsletter" /> : translate('newsletter_create')}
          rightIcon={faFloppyDisk}
          loading={isCreating || isUpdating}
          onClick={saveAndClose}
        />
      </Buttons>
      {failure}
    </Header>
  );
}

function ViewNewsletterJobsButton({ newsletterId }: { newsletterId: number }) {
  const { translate } = useTranslation();
  const { openModal } = useModal();
  return (
    <Action
      secondary
      text={translate('newsletter_view_schedule')}
      rightIcon={faClockRotateLeft}
      onClick={() => openModal(ModalType.newsletterJobs, { noPadding: true }, { newsletterId })}
    />
  );
}

/**
 * Stays at the top of the scrolling dialog body, so saving remains in reach. The white background
 * hides the content that passes beneath it.
 */
const Header = styled.div`
  position: sticky;
  top: 0;
  z-index: 2;
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  justify-content: space-between;
  gap: 0.5rem;
  padding: 1rem;
  border-radius: 0.375rem 0.375rem 0 0;
  background: ${({ theme }) => theme.color.white};
`;

const Title = styled(T4.withComponent('h2'))`
  margin: 0;
`;

const Buttons = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 0.5rem;
`;
