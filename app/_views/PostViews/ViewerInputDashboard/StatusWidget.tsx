/*
 * Shows how many members gave one answer, and opens a menu with their names on a click. The count
 * comes from the same statistics that the management dialog uses, here filtered by this widget's
 * answer. The menu may offer one action for the whole list: a reminder for the answer named by
 * `renotifyOption`, or a message to those who attend. Both actions are built by hooks on each
 * render, since hooks cannot be called conditionally, and the widget then picks one.
 */
import { faBell, faChevronDown, faComment } from '@fortawesome/free-solid-svg-icons';
import { useMenuAnchor } from 'app/_components/Buttons/useMenuAnchor';
import { AddPostType } from 'app/_components/Post/AddPostType';
import type { ViewerInputOption } from 'app/_components/Post/fieldTypes/ViewerInput/getOptions';
import { NOT_ANSWERED } from 'app/_components/Post/fieldTypes/ViewerInput/responses';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { useOpenComposer } from 'app/_components/Post/useOpenComposer';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { Translate } from 'app/_translate';
import { useRenotifyPostUsersWhoHaventResponded } from 'app/vantor/hooks/notifications/mutations/useRenotifyPostUsersWhoHaventResponded';
import { useRenotifyViewerInputUsers } from 'app/vantor/hooks/notifications/mutations/useRenotifyViewerInputUsers';
import { ATTENDING } from 'app/vantor/hooks/posts/mutations/withAnswer';
import {
  usePostViewerInputStats,
  type ViewerInputStatsUser,
} from 'app/vantor/hooks/posts/query/usePostViewerInputStats';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { type ListAction, ViewerInputListMenu } from './ViewerInputListMenu';

interface StatusWidgetProps {
  /**
   * Its value is what the statistics are filtered by, and its label is the text on the button and
   * the menu's heading.
   */
  option: ViewerInputOption;
  postId: number;
  /**
   * The answer whose list offers the reminder. Each widget compares it with its own answer.
   */
  renotifyOption: string | number;
}

/** An answer with its count. Opens the list of those who gave it. */
export function StatusWidget({ option, postId, renotifyOption }: StatusWidgetProps) {
  const { value: responseFilter, label } = option;
  const { anchor, open, close } = useMenuAnchor();
  // Shows a cached count at once, if there is one, and updates it from the server.
  const { data } = usePostViewerInputStats({ postId, responseFilter }, 'cache-and-network');
  const reminder = useReminder(postId, renotifyOption);
  const message = useMessageToAttendees(postId);
  const isUnanswered = responseFilter === NOT_ANSWERED;
  // Members without an answer are counted in a field of their own. A count of 0 shows no number,
  // just like one that has not loaded yet.
  const count = data?.counts[isUnanswered ? 'noResponse' : 'requestedStatus'];
  // Used only if this is not the answer to remind. Where `renotifyOption` is `ATTENDING` itself,
  // the reminder wins and the message is not offered.
  const otherAction = responseFilter === ATTENDING ? message : undefined;
  return (
    <>
      <WidgetButton
        tertiary
        withBorder
        width="auto"
        rightIcon={faChevronDown}
        aria-haspopup="dialog"
        aria-expanded={anchor !== null}
        onClick={open}
      >
        <span>
          {label} {count ? <Count>{count}</Count> : null}
        </span>
      </WidgetButton>
      {anchor && (
        <ViewerInputListMenu
          {...{ postId, responseFilter }}
          headerText={String(label)}
          action={responseFilter === renotifyOption ? reminder : otherAction}
          anchorEl={anchor}
          onClose={close}
        />
      )}
    </>
  );
}

function useReminder(postId: number, renotifyOption: string | number): ListAction {
  const { enqueueSnackbar } = useSnackbar();
  const { renotifyPostUsersWhoHaventResponded } = useRenotifyPostUsersWhoHaventResponded({
    postId,
  });
  // The option may be a number, but the mutation takes text, so 2 is sent as '2'.
  const viewerInputValue = String(renotifyOption);
  const { renotifyViewerInputUsers } = useRenotifyViewerInputUsers({ postId, viewerInputValue });

  // Members who have not answered are reached by one mutation, those who gave a certain answer by
  // another. Resolves to the phrase that confirms it, or to a falsy value if the server did not
  // report success, and then no toast appears.
  async function send() {
    if (renotifyOption === NOT_ANSWERED) {
      const { data } = await renotifyPostUsersWhoHaventResponded();
      return data?.renotifyPostUsersWhoHaventResponded && 'all_members_notified';
    }
    const { data } = await renotifyViewerInputUsers();
    return data?.renotifyViewerInputUsers && 'assigned_members_notified';
  }
  const run = useSingleFlight(async () => {
    const confirmation = await send();
    if (confirmation) enqueueSnackbar(<Translate id={confirmation} />);
  });
  return { labelId: 'notify_all', icon: faBell, run };
}

function useMessageToAttendees(eventPostId: number): ListAction {
  const { saved } = usePostContextState();
  const openComposer = useOpenComposer();
  // The menu passes in the attendees. Each is cut down to the three fields that the composer gets
  // for a recipient, so answer and status stay behind. A post titled 'Picnic' gives 'Re: Picnic'.
  const run = (attendees: ViewerInputStatsUser[]) =>
    openComposer(AddPostType.Private, {
      eventPostId,
      content: { title: `Re: ${saved?.content?.title ?? ''}` },
      privatePostRecipients: attendees.map(({ user: { id, displayName, avatarSrc } }) => ({
        id,
        displayName,
        avatarSrc,
      })),
    });
  return { labelId: 'send_message_to_attendees', icon: faComment, run };
}

const WidgetButton = styled(Button)`
  padding-left: 0.75rem;
`;

/**
 * Digits of equal width keep the button from changing size when the count goes from 11 to 12.
 */
const Count = styled.strong`
  margin-left: 0.25rem;
  font-variant-numeric: tabular-nums;
`;
