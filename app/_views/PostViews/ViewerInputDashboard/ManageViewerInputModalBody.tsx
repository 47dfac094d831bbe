/*
 * Fetches the members who match an answer and a search text, and lists them in rows where the
 * answer can be changed. The filter and the search are variables of the query, so changing either
 * asks for other data, while hiding disabled members only narrows the data already here. An error
 * replaces the controls and the list with a banner and a retry button.
 */
import { faUsers } from '@fortawesome/free-solid-svg-icons';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { Select } from 'app/_components/FormElements/Select';
import { RetryButton } from 'app/_components/LoadFailure';
import { DialogTitleId } from 'app/_components/Modals/DialogTitleId';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import type { ViewerInputOption } from 'app/_components/Post/fieldTypes/ViewerInput/getOptions';
import {
  ALL,
  CHECKED_IN,
  filterOption,
} from 'app/_components/Post/fieldTypes/ViewerInput/responses';
import { useTranslation } from 'app/_translate/TranslationContext';
import { usePostViewerInputStats } from 'app/vantor/hooks/posts/query/usePostViewerInputStats';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { Glyph } from 'lib/components/Glyph';
import { Spinner } from 'lib/components/Loaders';
import { styled, T4 } from 'lib/styling';
import { use, useMemo, useState } from 'react';
import type { Management } from './dashboardMap';
import { UserRows } from './UserRows';

/**
 * The search text is part of the query, so the delay keeps each keystroke from starting a request
 * of its own.
 */
const SEARCH_DELAY = 1000;

export interface ManageViewerInputProps extends Management {
  postId: number;
  options: ViewerInputOption[];
  /** The answer that counts until a member gives one. */
  defaultOption: unknown;
}

/** Lets a post's editor find members by their answer, change it, and check them in. */
export default function ManageViewerInputModalBody({
  title,
  placeholder,
  addDisabledFilter,
  options: answers,
  postId,
  defaultOption,
  addCheckIn,
  checkInReverseStatus,
}: ManageViewerInputProps) {
  const [responseFilter, setResponseFilter] = useState<string | number>(ALL);
  const [searchQuery, setSearchQuery] = useState('');
  // Starts as true, so where `addDisabledFilter` is off and there is no checkbox, disabled members
  // stay in the list.
  const [showDisabled, setShowDisabled] = useState(true);
  // Rows are edited on the strength of these answers, so they are asked of the server and not
  // taken from the cache.
  const { data, error, refetch } = usePostViewerInputStats(
    { postId, responseFilter, searchQuery },
    'network-only',
  );
  const titleId = use(DialogTitleId);
  const { translate } = useTranslation();
  const errorText = useErrorText();

  // These serve both as filters and as the choices in each row, with the check-in first where it
  // is offered. The memo keeps the array the same between renders; a new one each time would make
  // every `UserRow` render again, for example when the checkbox for disabled members is toggled.
  const options = useMemo(
    () => (addCheckIn ? [filterOption(CHECKED_IN, translate), ...answers] : answers),
    [addCheckIn, answers, translate],
  );
  // `ALL` is added here and not to `options`, because it is a filter and no answer that a member
  // could be given.
  const filters = [filterOption(ALL, translate), ...options];
  // Stays undefined until there is data, which shows the spinner. An empty array means that nobody
  // matched, or that the matches are all disabled and hidden, and shows the empty message.
  const members = data?.users.filter(({ user }) => showDisabled || user.status !== 'disabled');
  const changeFilter = (chosen: unknown) => {
    // Looks the choice up among the filters, which turns an unknown value into a typed one. A
    // value that matches none falls back to `ALL`.
    setResponseFilter(filters.find(({ value }) => value === chosen)?.value ?? ALL);
    // A new filter starts without the old search text, which could otherwise hide the members who
    // gave that answer.
    setSearchQuery('');
  };

  return (
    <Body>
      <Header>
        <Title id={titleId}>
          <Glyph icon={faUsers} /> {translate(title)}
        </Title>
        {error ? (
          <>
            <FullWidthBanner>{errorText(error)}</FullWidthBanner>
            <RetryButton error={error} onRetry={refetch} />
          </>
        ) : (
          <Controls>
            <DebouncedClearableInput
              fullWidth
              padded={false}
              searchLabel={translate(placeholder ?? title)}
              delay={SEARCH_DELAY}
              value={searchQuery}
              onChange={setSearchQuery}
            />
            <Select
              SelectDisplayProps={{ 'aria-label': translate('filter_by_response') }}
              options={filters}
              value={responseFilter}
              onChange={({ target }) => changeFilter(target.value)}
            />
          </Controls>
        )}
        {!error && addDisabledFilter && (
          <Checkbox
            inlineLabel
            label={translate('answers_include_disabled')}
            checked={showDisabled}
            onChange={({ target }) => setShowDisabled(target.checked)}
          />
        )}
      </Header>
      {!error && (
        <Results>
          {!members && <Spinner size={40} isRelative text={translate('answers_loading_members')} />}
          {members?.length === 0 && <NoItemsInList labelId="answers_no_members" />}
          {members && members.length > 0 && (
            <UserRows
              members={members}
              {...{ postId, options, defaultOption, addCheckIn, checkInReverseStatus }}
            />
          )}
        </Results>
      )}
    </Body>
  );
}

const Body = styled.div`
  width: 34rem;
  max-width: 100%;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const Header = styled.div`
  display: grid;
  gap: 0.75rem;
  padding: 1rem;
  border-bottom: 1px solid ${({ theme }) => theme.color.neutral[200]};
`;

const Title = styled(T4.withComponent('h2'))`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  margin: 0 2rem 0 0;
`;

/**
 * The minimum of 0 lets both columns shrink below the width of their content, so a long answer in
 * the select cannot push the search field aside.
 */
const Controls = styled.div`
  display: grid;
  grid-template-columns: repeat(2, minmax(0, 1fr));
  gap: 0.5rem;
`;

/** A fixed height, so that the controls stay in place while the list changes. */
const Results = styled.div`
  height: min(25rem, 55vh);
  padding: 0 0.75rem;
  overflow-y: auto;
`;
