/*
 * Shows one member's answer and lets an editor replace it or check the member in. A change is held
 * in `pending`, which covers the saved value while the row asks for the member's latest answer,
 * compares it with the one on screen and then sends the mutation. When that ends, well or badly,
 * `pending` is cleared and the row shows its props again, so a refused change needs no undoing.
 */
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Select, type SelectOption } from 'app/_components/FormElements/Select/Select';
import {
  CHECKED_IN,
  filterOption,
  NO_RESPONSE,
  NOT_ANSWERED,
} from 'app/_components/Post/fieldTypes/ViewerInput/responses';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useIsMounted } from 'app/_helpers/hooks/useIsMounted';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useAdminCheckInUser } from 'app/vantor/hooks/posts/mutations/useAdminCheckInUser';
import { useAdminSetViewerInput } from 'app/vantor/hooks/posts/mutations/useAdminSetViewerInput';
import {
  useFetchAnswer,
  useRefetchViewerInputStats,
  type ViewerInputStatsUser,
} from 'app/vantor/hooks/posts/query/usePostViewerInputStats';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { styled } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import { memo, useState } from 'react';
import type { ManageViewerInputProps } from './ManageViewerInputModalBody';

/**
 * A status without an entry here is shown as the server spells it. Active members get no status
 * line.
 */
const STATUS_LABELS: Partial<Record<string, PhraseId>> = {
  deleted: 'member_status_deleted',
  disabled: 'member_status_disabled',
  suspended: 'member_status_suspended',
};

/** How long a row ignores further changes at least, in milliseconds. */
const LOCK_TIME = 1000;

/**
 * What all rows have in common, as opposed to the member's own answer.
 */
export type Question = Omit<ManageViewerInputProps, 'title'>;
type UserRowProps = ViewerInputStatsUser & Question;

/**
 * Check-in and answer share one value, so a member who answered 'yes' and is checked in shows as
 * `CHECKED_IN`, but as 'yes' where the post offers no check-in. The default comes first and stands
 * in for a missing answer.
 */
function savedValueOf({ response, checkedIn, addCheckIn, defaultOption }: UserRowProps) {
  if (response === NO_RESPONSE && defaultOption) return defaultOption;
  return addCheckIn && checkedIn ? CHECKED_IN : response;
}

/**
 * A member's answer. A change shows at once, and is taken back if the server refuses it, or if the
 * member has given another answer than the one on screen.
 */
export const UserRow = memo(function UserRow(props: UserRowProps) {
  const { user, response, options, postId, addCheckIn, checkInReverseStatus } = props;
  const { adminSetViewerInput } = useAdminSetViewerInput({ postId, userId: user.id });
  const { adminCheckInUser } = useAdminCheckInUser({ postId, userId: user.id });
  const fetchAnswer = useFetchAnswer(postId, user);
  const refetchStats = useRefetchViewerInputStats();
  const { enqueueError } = useErrorSnackbar();
  const isMounted = useIsMounted();
  const { translate } = useTranslation();
  const errorText = useErrorText();
  const name = user.displayName;
  const status = STATUS_LABELS[user.status ?? ''];
  const [pending, setPending] = useState<unknown>();
  const [isLocked, setLocked] = useState(false);
  const [failure, setFailure] = useState<Error>();
  const value = pending ?? savedValueOf(props);
  // The row stays busy until both the request and the lock are over. If the server answers after
  // 300 ms, the lock holds on until 1000; if it takes 3 seconds, `pending` does.
  const isBusy = isLocked || pending !== undefined;

  async function change(newValue: unknown) {
    // `aria-disabled` only announces the state and the checkbox still fires, so the change has to
    // be stopped here.
    if (isBusy) return;
    setPending(newValue);
    setFailure(undefined);
    setLocked(true);
    setTimeout(() => setLocked(false), LOCK_TIME);
    try {
      const latest = await fetchAnswer();
      // Compares what the row would show with the fresh answer and what it shows now. If the
      // screen says 'yes' but the member has since chosen 'no', nothing is sent. Without a fresh
      // answer the change goes ahead.
      if (latest && savedValueOf({ ...props, ...latest }) !== savedValueOf(props)) {
        enqueueError(translate('answers_changed', { name }));
        // Awaited so that the row stays busy until the refetch is over.
        await refetchStats();
        return;
      }
      await (newValue === CHECKED_IN ? adminCheckInUser() : adminSetViewerInput({ newValue }));
    } catch (error) {
      // Once the row is gone, after a search or with the dialog, the usual toast reports it.
      if (!isMounted()) return;
      // The row shows this failure in a line of its own below the member.
      markHandled(error);
      setFailure(error instanceof Error ? error : new Error(String(error)));
    } finally {
      // Also runs after the early returns above, so no path leaves the row busy for good.
      setPending(undefined);
    }
  }

  const choices: SelectOption[] = options.filter(
    (option) => option.value !== NO_RESPONSE && option.value !== NOT_ANSWERED,
  );
  // A missing answer can be displayed but not chosen. It is offered as a disabled choice, so that
  // the select has an entry for its current value, and it borrows the label of the `NOT_ANSWERED`
  // filter.
  if (response === NO_RESPONSE) {
    const { label } = filterOption(NOT_ANSWERED, translate);
    choices.push({ value: NO_RESPONSE, label, disabled: true });
  }
  // `aria-disabled`, because a disabled control would lose the keyboard focus.
  return (
    <>
      <Row aria-busy={isBusy}>
        <td>
          {name}
          {user.status !== 'active' && <Status>{status ? translate(status) : user.status}</Status>}
        </td>
        {addCheckIn && (
          <td>
            <Checkbox
              noBorder
              fullWidth={false}
              aria-label={translate('answers_check_in_named', { name })}
              aria-disabled={isBusy}
              checked={value === CHECKED_IN}
              onChange={({ target }) => change(target.checked ? CHECKED_IN : checkInReverseStatus)}
            />
          </td>
        )}
        <td>
          <Select
            SelectDisplayProps={{
              'aria-label': translate('answers_status_named', { name }),
              'aria-disabled': isBusy,
            }}
            readOnly={isBusy}
            options={choices}
            value={value}
            onChange={({ target }) => change(target.value)}
          />
        </td>
      </Row>
      {failure && (
        <tr>
          <td colSpan={addCheckIn ? 3 : 2}>
            <ErrorBanner>{errorText(failure)}</ErrorBanner>
          </td>
        </tr>
      )}
    </>
  );
});

/**
 * The busy state set for assistive technology also dims the controls, so the two cannot drift
 * apart.
 */
const Row = styled.tr`
  &[aria-busy='true'] .form-control-root {
    opacity: 0.7;
  }
`;

/**
 * A block element, because `::first-letter` has no effect on inline ones. It capitalises a status
 * that is shown as the server spells it.
 */
const Status = styled.div`
  font-style: italic;
  font-size: 0.75rem;

  &::first-letter {
    text-transform: uppercase;
  }
`;
