import { useTranslation } from 'app/_translate/TranslationContext';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { usePostContextState } from '../PostContext/PostContext';
import { NotificationOption } from './NotificationOption';

/** The selected option, and the sentences that say who can see the post and who is notified. */
export function useNotificationsSection() {
  const { state, saved, postNotificationInfo, notificationOption, setNotificationOption } =
    usePostContextState();
  const { translate } = useTranslation();
  const { data: room } = useRoom({ roomId: state.roomId ?? saved?.room?.id });
  // Only the composer fills `postNotificationInfo`; an edit has to rely on the room itself.
  const { isRequestRoom, visibility, totalMembers, roomName, membersSubscribedToRoom } = {
    ...postNotificationInfo,
    ...room.typeSpecificProps?.postCreationInfo,
  };

  function whoWillBeNotified() {
    if (notificationOption === NotificationOption.doNotNotify) {
      return translate('this_post_will_not_notify_anyone');
    }
    if (notificationOption === NotificationOption.notifyRoom) {
      return translate('smart_this_may_notify_all_in_room', { smart_count: totalMembers });
    }
    if (!isRequestRoom) {
      return translate('smart_this_may_notify_subscribed', {
        smart_count: membersSubscribedToRoom,
      });
    }
    return translate('smart_this_may_notify_room_owners', {
      smart_count: room.admins?.length ?? 0,
    });
  }

  return {
    selectedOption: notificationOption,
    onNotifyOption: setNotificationOption,
    isRequestRoom,
    whoWillBeNotifiedLanguage: whoWillBeNotified(),
    visibilityLanguage: translate('smart_room_visibility', {
      roomName: roomName || saved?.room?.name || '',
      visibility: translate(
        visibility === 'public' ? 'room_visibility_public' : 'room_visibility_private',
        { _: visibility },
      ),
    }),
  };
}
