/*
 * Draws a long list of members in steps, so that opening the dialog does not have to render them
 * all. An empty element below the table reports when it scrolls into view, and each time it does,
 * more rows are added. The table still announces its full length, header included, to screen
 * readers.
 */
import { useScrollFetchMore } from 'app/_components/InfiniteScroll/useScrollFetchMore';
import { Translate } from 'app/_translate';
import type { ViewerInputStatsUser } from 'app/vantor/hooks/posts/query/usePostViewerInputStats';
import { styled, T6 } from 'lib/styling';
import { useEffect, useState } from 'react';
import { type Question, UserRow } from './UserRow';

/** How many rows are drawn at first, and whenever the last one comes into view. */
const STEP = 25;

interface UserRowsProps extends Question {
  members: readonly ViewerInputStatsUser[];
}

/** A table of answers. There may be thousands, so it only grows as it is scrolled. */
export function UserRows({ members, ...question }: UserRowsProps) {
  // May exceed the number of members, as `slice` stops at the end: with 60 members the table shows
  // 25, 50 and then 60 rows.
  const [count, setCount] = useState(STEP);
  const { fetchMoreRef, scrollIsAtFetchMore } = useScrollFetchMore();
  useEffect(() => {
    // The updater form keeps `count` out of the dependencies, so adding rows does not run the
    // effect again by itself.
    if (scrollIsAtFetchMore) setCount((drawn) => drawn + STEP);
  }, [scrollIsAtFetchMore]);

  return (
    <>
      <Table aria-rowcount={members.length + 1}>
        <thead>
          <tr>
            <th>
              <Translate id="name_of_member" />
            </th>
            {question.addCheckIn && (
              <th style={{ width: '4rem' }}>
                <Translate id="answers_check_in" />
              </th>
            )}
            <th>
              <Translate id="answers_status" />
            </th>
          </tr>
        </thead>
        <tbody>
          {members.slice(0, count).map((member) => (
            <UserRow key={member.user.id} {...member} {...question} />
          ))}
        </tbody>
      </Table>
      <div ref={fetchMoreRef} />
    </>
  );
}

/**
 * With a fixed layout the header row sets the column widths, so they do not shift when later rows
 * bring longer names.
 */
const Table = styled(T6.withComponent('table'))`
  display: table;
  width: 100%;
  table-layout: fixed;
  border-collapse: collapse;

  th {
    padding: 0.75rem 0.25rem 0.25rem;
    text-align: left;
    white-space: nowrap;
  }
  td {
    padding: 0.25rem;
    overflow-wrap: anywhere;
  }
`;
