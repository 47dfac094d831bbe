import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { useListWithEdited } from 'app/_components/EditedRecord/useListWithEdited';
import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { ListToolbar } from 'app/_components/ListToolbar';
import { LoadFailure } from 'app/_components/LoadFailure';
import { preloadHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Action } from 'app/_components/Modals/modalBodies/actions';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { ScreenHeading } from 'app/_components/ScreenHeading';
import { lazy } from 'app/_helpers/lazy';
import { Translate, useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { StyledMainContainer } from 'app/_views/StyledMainContainer';
import { routes } from 'app/navigation/routes';
import { Redirect } from 'app/navigation/routing/Redirect';
import { type Badge, useAllBadges } from 'app/vantor/hooks/badges/query/useAllBadges';
import { useBadgesEnabled } from 'app/vantor/hooks/settings/useBadgesEnabled';
import { Spinner } from 'lib/components/Spinner';
import { Suspense, useEffect, useState } from 'react';

const BadgeCard = lazy(async () => {
  // Without the renderer of descriptions, the cards would grow when these appear.
  const [{ BadgeCard }] = await Promise.all([import('./BadgeCard'), preloadHTMLContent()]);
  return { default: BadgeCard };
});

/** The organisation's badges, where administrators create, change, delete and award them. */
export default function SettingsEnabledBadgesView() {
  return useBadgesEnabled() ? <BadgesView /> : <Redirect to={routes.home} />;
}

function BadgesView() {
  const { translate } = useTranslation();
  const [searchWord, setSearchWord] = useState('');
  useEffect(() => void BadgeCard.preload(), []);
  return (
    <StyledMainContainer>
      <ScreenHeading text={translate('badges')} />
      <BadgesHeader searchWord={searchWord} onSearchChange={setSearchWord} />
      <BadgeList searchWord={searchWord} />
    </StyledMainContainer>
  );
}

interface BadgesHeaderProps {
  searchWord: string;
  onSearchChange: (text: string) => void;
}

function BadgesHeader({ searchWord, onSearchChange }: BadgesHeaderProps) {
  const { openModal } = useModal();
  return (
    <ListToolbar>
      <ClearableInput
        padded={false}
        searchLabel={useTranslate({ id: 'filter_by_name' })}
        value={searchWord}
        onInputChange={onSearchChange}
      />
      <Action
        text={<Translate id="create_badge" />}
        rightIcon={faPlus}
        onClick={() => openModal(ModalType.createNewBadge, {})}
      />
    </ListToolbar>
  );
}

function BadgeList({ searchWord }: { searchWord: string }) {
  const { data, loading, error, refetch } = useAllBadges();
  const { items: badges, onEditing } = useListWithEdited(data);
  const spinner = <Spinner isRelative size={60} text={<Translate id="loading_badges" />} />;
  if (loading) return spinner;
  if (error) return <LoadFailure error={error} onRetry={refetch} />;
  const isFound = ({ name }: Badge) => name.toLowerCase().includes(searchWord.toLowerCase());
  return (
    <Suspense fallback={spinner}>
      {!badges.some(isFound) && (
        <NoItemsInList labelId={searchWord ? 'no_results_found' : 'no_results'} />
      )}
      {badges.map((badge) => (
        // The other cards are only hidden, because one may be half edited.
        <div key={badge.id} hidden={!isFound(badge)}>
          <BadgeCard badge={badge} onEditing={onEditing} />
        </div>
      ))}
    </Suspense>
  );
}
