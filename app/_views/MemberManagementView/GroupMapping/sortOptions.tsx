import {
  faArrowDown91,
  faArrowDownZA,
  faArrowUp19,
  faArrowUpAZ,
} from '@fortawesome/free-solid-svg-icons';
import { type PhraseId, Translate } from 'app/_translate';
import { GroupSortBy } from 'app/vantor/hooks/groups/query/useGroups';
import { Glyph } from 'lib/components/Glyph';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { styled } from 'lib/styling';

const OptionLabel = ({ id, icon }: { id: PhraseId; icon: StyledIcon }) => (
  <Row>
    <Translate id={id} />
    <Glyph icon={icon} />
  </Row>
);

export const sortOptions = [
  {
    value: GroupSortBy.groupIdDesc,
    label: <OptionLabel id="groups_by_id_descending" icon={faArrowDown91} />,
  },
  {
    value: GroupSortBy.groupIdAsc,
    label: <OptionLabel id="groups_by_id_ascending" icon={faArrowUp19} />,
  },
  {
    value: GroupSortBy.groupNameSortDesc,
    label: <OptionLabel id="groups_by_name_descending" icon={faArrowDownZA} />,
  },
  {
    value: GroupSortBy.groupNameSortAsc,
    label: <OptionLabel id="groups_by_name_ascending" icon={faArrowUpAZ} />,
  },
];

const Row = styled.span`
  display: flex;
  align-items: center;
  gap: 0.5rem;
`;
