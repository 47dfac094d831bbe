import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { Radio } from 'app/_components/FormElements/Radio';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { Translate } from 'app/_translate';
import { useIsRoomAdmin } from 'app/vantor/hooks/rooms/query/useIsRoomAdmin';
import { styled, T6 } from 'lib/styling';
import { useEffect } from 'react';
import { usePostContextState } from '../PostContext/PostContext';
import { PostMode } from '../PostContext/types';
import { NotificationOption } from './NotificationOption';
import { useNotificationsSection } from './useNotificationsSection';

const { notifySubscribedToRoom, notifyRoom, doNotNotify } = NotificationOption;

const FORM_TYPES_ALLOWED_TO_NOTIFY_ON_POST_EDIT = ['task', 'help_desk', 'event'];

const options = [
  { value: notifySubscribedToRoom, label: <Translate id="notify_normally" /> },
  { value: notifyRoom, label: <Translate id="notify_all_label" /> },
  { value: doNotNotify, label: <Translate id="silence_notify_label" /> },
];

/** Lets the author choose whom a post notifies, and says who that will be. */
export default function NotificationsSection({ roomId }: { roomId?: number | null }) {
  const { mode, saved } = usePostContextState();
  const { selectedOption, onNotifyOption, isRequestRoom, ...sentences } = useNotificationsSection();
  const isRoomAdmin = useIsRoomAdmin({ roomId: roomId ?? 0 });
  const offersOptions = mode === PostMode.add && !isRequestRoom;
  const mayNotifyRoom = offersOptions && isRoomAdmin;
  useEffect(() => {
    // The draft has moved to a room that doesn't offer this option.
    if (selectedOption === notifyRoom && !mayNotifyRoom) onNotifyOption(notifySubscribedToRoom);
  }, [selectedOption, mayNotifyRoom, onNotifyOption]);

  const notifiesOnEdit = FORM_TYPES_ALLOWED_TO_NOTIFY_ON_POST_EDIT.includes(
    saved?.form?.type ?? '',
  );
  if (mode !== PostMode.add && !(mode === PostMode.edit && notifiesOnEdit)) {
    return (
      <Box>
        <Note>
          <Translate id="post_edit_no_notifications_blurb" />
        </Note>
      </Box>
    );
  }
  return (
    <ShowHideWrapper id="post-notification-options">
      <Section>
        <Heading>
          <Translate id="notifications" />
        </Heading>
        <Box>
          {mayNotifyRoom ? (
            <NotifyOptions />
          ) : (
            <DoNotNotify variant={offersOptions ? CheckboxVariant.check : CheckboxVariant.switch} />
          )}
          <Note aria-live="polite">
            <div>{sentences.visibilityLanguage}</div>
            <div>{sentences.whoWillBeNotifiedLanguage}</div>
          </Note>
        </Box>
      </Section>
    </ShowHideWrapper>
  );
}

function NotifyOptions() {
  const { notificationOption, setNotificationOption } = usePostContextState();
  const select = (_: unknown, selected: string) => {
    const option = options.find(({ value }) => value === selected);
    if (option) setNotificationOption(option.value);
  };
  return <Radio options={options} value={notificationOption} onChange={select} />;
}

function DoNotNotify({ variant }: { variant: CheckboxVariant }) {
  const { notificationOption, setNotificationOption } = usePostContextState();
  const isSilent = notificationOption === doNotNotify;
  return (
    <Checkbox
      inlineLabel
      variant={variant}
      label={<Translate id="silence_notify_label" />}
      checked={isSilent}
      onChange={() => setNotificationOption(isSilent ? notifySubscribedToRoom : doNotNotify)}
    />
  );
}

const Section = styled.fieldset`
  margin: 0;
  padding: 0;
  width: 100%;
  min-width: 0;
  border: 0;
`;

const Heading = styled(T6.withComponent('legend'))`
  padding: 0.25rem 0;
`;

const Box = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  margin-bottom: 0.75rem;
  padding: 0.75rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
`;

const Note = styled.div`
  color: ${({ theme }) => theme.color.neutral[600]};
  font-style: italic;
  font-size: 0.875rem;
  line-height: 1.25rem;
`;
