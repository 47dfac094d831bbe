import { faRss } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { isSecondClick } from 'app/_helpers/isSecondClick';
import { Translate, useTranslate } from 'app/_translate';
import { useSubscribeToSearch } from 'app/vantor/hooks/search/mutations/useSubscribeToSearch';
import { useUnsubscribeFromSearch } from 'app/vantor/hooks/search/mutations/useUnsubscribeFromSearch';
import { type SavedSearch, useSavedSearch } from 'app/vantor/hooks/search/query/useSavedSearch';
import { Button } from 'lib/ui';
import { useSearchContextState } from './SearchContext/SearchContext';
import { respelledSearchString } from './SearchContext/searchString';
import { useSearchViewContextState } from './SearchViewContext/SearchViewContext';

/** Saves the current search and subscribes to it, or ends its subscription. */
export function SearchSubscribeButton({ withText = false }: { withText?: boolean }) {
  const { state, searchValue } = useSearchContextState();
  const { data: exact } = useSavedSearch({ searchValue });
  const { fields } = useSearchViewContextState();
  const { data: respelled } = useSavedSearch({ searchValue: respelledSearchString(state, fields) });
  const subscription = [exact, respelled].find((saved) => saved?.subscribed);
  const { subscribeToSearch } = useSubscribeToSearch();
  const { unsubscribeFromSearch, loading: isUnsubscribing } = useUnsubscribeFromSearch();
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const subscribed = Boolean(subscription);
  const label = useTranslate({ id: subscribed ? 'subscribed' : 'subscribe' });

  const confirmAction = async (name: string) => {
    await subscribeToSearch({ searchValue, name });
    enqueueSnackbar(<Translate id="subscribe_success_name_message" extraProps={{ name }} />);
  };
  const askForName = () => {
    const frame = { title: <Translate id="subscribe_to_search" />, width: '25rem' };
    openModal(ModalType.subscribeSearch, frame, { confirmAction });
  };
  const unsubscribe = async ({ id, name }: SavedSearch) => {
    if (isUnsubscribing) return;
    await unsubscribeFromSearch({ id, name });
    enqueueSnackbar(<Translate id="unsubscribe_success_name_message" extraProps={{ name }} />);
  };
  return (
    <Button
      tertiary={!subscribed}
      withBorder={!subscribed}
      width={withText ? '100%' : 'inherit'}
      rightIcon={faRss}
      text={withText && label}
      aria-label={label}
      onClick={() => isSecondClick() || (subscription ? unsubscribe(subscription) : askForName())}
    />
  );
}
