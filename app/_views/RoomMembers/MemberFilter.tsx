import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { history } from 'app/_helpers/history';
import { Translate, useTranslate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';
import { useState } from 'react';

const queryText = () => new URLSearchParams(history.location.search).get('q');

/** A member list's search text. It starts as the URL's `q`; emptying it clears that query. */
export function useMemberFilter() {
  const [text, setText] = useState(() => queryText() ?? '');
  const onChange = (next: string) => {
    setText(next);
    if (!next && queryText() !== null) void history.push(history.location.pathname);
  };
  return { text, onChange, filters: text ? { searchValue: text } : {} };
}

interface MemberFilterProps {
  total?: number;
  filter: ReturnType<typeof useMemberFilter>;
}

/** The member count and search box above a room's members. */
export function MemberFilter({ total, filter }: MemberFilterProps) {
  const label = useTranslate({ id: 'filter' });
  return (
    <Box>
      <Count>
        <Translate id="room_members" />: {total}
      </Count>
      <DebouncedClearableInput searchLabel={label} value={filter.text} onChange={filter.onChange} />
    </Box>
  );
}

const Box = styled.div`
  margin-bottom: 0.5rem;
`;

const Count = styled(T6)`
  display: block;
  margin: 0.25rem;
  color: ${({ theme }) => theme.color.neutral[600]};
`;
