import {
  faAt,
  faCalendar,
  faCheckSquare,
  faGraduationCap,
  faScroll,
  faTicketAlt,
} from '@fortawesome/free-solid-svg-icons';
import { useHistory } from 'app/_helpers/history';
import { Glyph, type IconDefinition } from 'lib/components/Glyph';
import { iconInStyle } from 'lib/icons/iconStyle';
import { styled, T6 } from 'lib/styling';

/** The kinds of highlight shown above the home feed. */
export const HighlightType = {
  trainingRecommended: 'trainingRecommended',
  trainingRequired: 'trainingRequired',
  trainings: 'trainings',
  policies: 'policies',
  tickets: 'tickets',
  overdueTasks: 'overdueTasks',
  tasks: 'tasks',
  mentions: 'mentions',
  events: 'events',
} as const;
export type HighlightType = keyof typeof HighlightType;

const icons: Record<HighlightType, IconDefinition> = {
  trainingRecommended: faGraduationCap,
  trainingRequired: faGraduationCap,
  trainings: faGraduationCap,
  policies: faScroll,
  tickets: faTicketAlt,
  overdueTasks: faCheckSquare,
  tasks: faCheckSquare,
  mentions: faAt,
  events: faCalendar,
};

/** The server may send types that have no icon here yet. */
const getIconByType = (type: string) =>
  type in icons ? iconInStyle('light', icons[type as HighlightType]) : null;

interface HighlightBaseProps {
  type: HighlightType;
  label: string;
  value?: number | string | null;
  /** An in-app path. */
  href: string;
  selected?: boolean;
}

/** A row that links to the member's pending items, such as "3 tasks". */
export function HighlightBase({ type, label, value, href, selected }: HighlightBaseProps) {
  const { push } = useHistory();
  const icon = getIconByType(type);
  const text = value ? `${value} ${label}` : '';
  return (
    <Row type="button" aria-label={text || label} onClick={() => void push(href)}>
      <Square>{icon && <Glyph icon={icon} />}</Square>
      <Text selected={selected}>{text}</Text>
    </Row>
  );
}

const Row = styled.button`
  display: flex;
  align-items: center;
  gap: 0.75rem;
  box-sizing: border-box;
  padding: 0.5rem;
  width: 100%;
  min-height: 3.5rem;
  border: 0;
  border-radius: 0.375rem;
  background: none;
  color: inherit;
  text-align: left;
  cursor: pointer;
  &:focus-visible {
    outline: 2px solid ${({ theme }) => theme.color.primary};
    outline-offset: -2px;
  }
`;

const Square = styled.span`
  display: grid;
  place-items: center;
  flex: none;
  width: 2.5rem;
  height: 2.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.primary};
  color: ${({ theme }) => theme.color.primaryText};
  font-size: 1.25rem;
`;

const Text = styled(T6, { shouldForwardProp: (name) => name !== 'selected' })<{
  selected?: boolean;
}>`
  color: ${({ theme, selected }) => (selected ? theme.color.white : 'inherit')};
`;
