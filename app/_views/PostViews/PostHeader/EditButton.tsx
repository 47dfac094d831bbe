import { faPencil } from '@fortawesome/free-solid-svg-icons';
import { useMenuAnchor } from 'app/_components/Buttons/useMenuAnchor';
import { ActionMenu } from 'app/_components/MenuDropdowns';
import { ModalType, useModal } from 'app/_components/Modals';
import { EventEditMode, PostMode, usePostContextState } from 'app/_components/Post/PostContext';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { useTranslate } from 'app/_translate';
import { useRecurringEventsDoneProcessing } from 'app/vantor/hooks/posts';
import { useRecurringEventsEnabled } from 'app/vantor/hooks/settings/useRecurringEventsEnabled';
import { Button } from 'lib/ui';
import { useEffect } from 'react';

const wholeSeries = 'This edit will modify current and all future events.';
const laterEvents = `This edit will modify current and all future events,
								leaving older events untouched.`;

/** Opens a post for editing; of an event that repeats, the member first says how much of the series. */
export function EditButton({ withText }: { withText: boolean }) {
  const { saved, loading, setMode, setShouldScrollUp, setEventEditMode, refetchPost, ...post } =
    usePostContextState();
  const { isRecurring, isLeading, isProcessing } = post.recurringEvent;
  const isSeries = useRecurringEventsEnabled() && isRecurring;
  const { openModal } = useModal();
  const { anchor, open, close } = useMenuAnchor();
  const label = useTranslate({ id: 'edit' });

  const { doneProcessing } = useRecurringEventsDoneProcessing({ folderId: saved?.folder?.id });
  useEffect(() => {
    if (doneProcessing) void refetchPost();
  }, [doneProcessing, refetchPost]);

  const edit = (eventEditMode: EventEditMode = EventEditMode.only_one) => {
    setEventEditMode(eventEditMode);
    setMode(PostMode.edit);
    setShouldScrollUp();
  };
  const confirmAll = () =>
    openModal(
      ModalType.confirmAction,
      {},
      {
        message: isLeading ? wholeSeries : laterEvents,
        confirmAction: () => edit(EventEditMode.all),
      },
    );
  const items = [
    { id: 'one', label: 'Only this event', onClick: () => edit() },
    { id: 'all', label: isLeading ? 'All ' : 'All future occurrences ', onClick: confirmAll },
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
        // On a slow line it stays pressed until the editor opens.
        active={anchor !== null || loading}
        disabled={isProcessing}
        onClick={isSeries ? open : () => edit()}
      />
      {anchor && <ActionMenu items={items} anchorEl={anchor} open onClose={close} />}
    </ShowHideWrapper>
  );
}
