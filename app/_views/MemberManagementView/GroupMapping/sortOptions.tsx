import {
  faArrowDown91,
  faArrowDownZA,
  faArrowUp19,
  faArrowUpAZ,
} from '@fortawesome/free-solid-svg-icons';
import { GroupSortBy } from 'app/vantor/hooks/groups/query/useGroups';
import { Glyph } from 'lib/components/Glyph';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { styled } from 'lib/styling';

const OptionLabel = ({ text, icon }: { text: string; icon: StyledIcon }) => (
  <Row>
    {text}
    <Glyph icon={icon} />
  </Row>
);

export const sortOptions = [
  {
    value: GroupSortBy.groupIdDesc,
    label: <OptionLabel text="Group ID descending (Default)" icon={faArrowDown91} />,
  },
  {
    value: GroupSortBy.groupIdAsc,
    label: <OptionLabel text="Group ID ascending" icon={faArrowUp19} />,
  },
  {
    value: GroupSortBy.groupNameSortDesc,
    label: <OptionLabel text="Name descending" icon={faArrowDownZA} />,
  },
  {
    value: GroupSortBy.groupNameSortAsc,
    label: <OptionLabel text="Name ascending" icon={faArrowUpAZ} />,
  },
];

const Row = styled.span`
  display: flex;
  align-items: center;
  gap: 0.5rem;
`;
