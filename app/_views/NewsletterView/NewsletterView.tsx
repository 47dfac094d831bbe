/*
 * Lists newsletters as cards under a heading with an add button, and redirects home when the
 * feature is off. The setting is checked in an outer component and the list is loaded in an inner
 * one. Cards and the add button open the same dialog, and what they pass to it tells editing from
 * creating.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { LoadFailure } from 'app/_components/LoadFailure';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Action } from 'app/_components/Modals/modalBodies/actions';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { ScreenHeading } from 'app/_components/ScreenHeading';
import { SpreadRow } from 'app/_components/SpreadRow';
import { useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { StyledMainContainer } from 'app/_views/StyledMainContainer';
import { routes } from 'app/navigation/routes';
import { Redirect } from 'app/navigation/routing/Redirect';
import { useAllNewsletters } from 'app/vantor/hooks/newsletters/query/useAllNewsletters';
import { useNewsletterEnabled } from 'app/vantor/hooks/settings/useNewsletterEnabled';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { NewsletterCard } from './NewsletterCard';

/** Sends the administrator home if the organisation has no newsletters. */
export default function SettingsEnabledNewsletterView() {
  // The inner component is rendered only when the setting is on, so its hook doesn't ask for
  // newsletters that won't be shown.
  return useNewsletterEnabled() ? <NewsletterView /> : <Redirect to={routes.home} />;
}

/** Lists the organisation's newsletters, which are created and edited in a dialog. */
function NewsletterView() {
  const { translate } = useTranslation();
  // The list is mapped below without a check, so it has to be an array even while loading or after
  // a failure. The spinner and the failure message appear above the rows and don't replace them;
  // the empty notice waits until loading has ended without an error.
  const { data: newsletters, loading, error, refetch } = useAllNewsletters();
  // Adding opens the dialog without a newsletter, whereas a card passes its own.
  const { openModal } = useModal();
  const title = useTranslate({ id: 'menu_newsletters' });
  return (
    <StyledMainContainer>
      <SpreadRow>
        <ScreenHeading text={title} />
        <Action
          text={translate('newsletter_add')}
          rightIcon={faPlus}
          onClick={() => openModal(ModalType.newsletterSettings, { noPadding: true })}
        />
      </SpreadRow>
      <Rows>
        {loading && <Spinner isRelative size={60} />}
        {error && <LoadFailure error={error} onRetry={refetch} />}
        {!loading && !error && !newsletters.length && <NoItemsInList labelId="no_newsletters" />}
        {newsletters.map((newsletter) => (
          <NewsletterCard key={newsletter.id} newsletter={newsletter} />
        ))}
      </Rows>
    </StyledMainContainer>
  );
}

/**
 * A minimum of 0 lets the column become narrower than its widest card, so long content can't
 * stretch the page.
 */
const Rows = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 1rem;
`;
