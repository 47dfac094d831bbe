import { faPencil } from '@fortawesome/free-solid-svg-icons';
import { useMenuAnchor } from 'app/_components/Buttons/useMenuAnchor';
import { ActionMenu } from 'app/_components/MenuDropdowns/ActionMenu';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { EventEditMode, PostMode } from 'app/_components/Post/PostContext/types';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useRecurringEventsDoneProcessing } from 'app/vantor/hooks/posts/subscriptions/useRecurringEventsDoneProcessing';
import { useRecurringEventsEnabled } from 'app/vantor/hooks/settings/useRecurringEventsEnabled';
import { Button } from 'lib/ui';
import { useEffect } from 'react';

/** Opens a post for editing. For a recurring event, a menu first offers one event or the series. */
export function EditButton({ withText }: { withText: boolean }) {
  const { saved, loading, recurringEvent, setMode, setShouldScrollUp, setEventEditMode } =
    usePostContextState();
  const { isRecurring, isLeading, isProcessing } = recurringEvent;
  const isSeries = useRecurringEventsEnabled() && isRecurring;
  const { openModal } = useModal();
  const { anchor, open, close } = useMenuAnchor();
  const { translate } = useTranslation();
  const label = translate('edit');
  const { enqueueSnackbar } = useSnackbar();

  const edit = (eventEditMode: EventEditMode = EventEditMode.only_one) => {
    setEventEditMode(eventEditMode);
    setMode(PostMode.edit).then(setShouldScrollUp, () =>
      enqueueSnackbar(translate('post_not_opened_for_editing')),
    );
  };
  const confirmAll = () =>
    openModal(
      ModalType.confirmAction,
      {},
      {
        message: translate(isLeading ? 'edit_series_warning' : 'edit_future_events_warning'),
        confirmAction: () => edit(EventEditMode.all),
      },
    );
  const items = [
    { id: 'one', label: translate('edit_one_event'), onClick: () => edit() },
    {
      id: 'all',
      label: translate(isLeading ? 'edit_all_events' : 'edit_future_events'),
      onClick: confirmAll,
    },
  ];

  return (
    <ShowHideWrapper id="post-edit-button">
      <Button
        secondary
        width={withText ? '100%' : 'auto'}
        rightIcon={faPencil}
        text={withText && label}
        aria-label={label}
        aria-haspopup={isSeries ? 'menu' : undefined}
        aria-busy={loading}
        // On a slow connection it stays active until the editor opens.
        active={anchor !== null || loading}
        disabled={isProcessing}
        onClick={isSeries ? open : () => edit()}
      />
      {anchor && <ActionMenu items={items} anchorEl={anchor} open onClose={close} />}
      {saved?.folder && <ReloadOnceSeriesIsMade folderId={saved.folder.id} />}
    </ShowHideWrapper>
  );
}

/** Refetches the event once the server has generated its series; until then it can't be edited. */
function ReloadOnceSeriesIsMade({ folderId }: { folderId: number }) {
  const { refetchPost } = usePostContextState();
  const { doneProcessing } = useRecurringEventsDoneProcessing({ folderId });
  useEffect(() => {
    if (doneProcessing) void refetchPost();
  }, [doneProcessing, refetchPost]);
  return null;
}
