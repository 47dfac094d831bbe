import {
  faBullhorn,
  faBullseye,
  faCalendar,
  faCalendarCheck,
  faCheckSquare,
  faComment,
  faFileAlt,
  faGraduationCap,
  faTicket,
  faUserFriends,
  faVideo,
} from '@fortawesome/free-solid-svg-icons';
import type { RoomTemplate } from 'app/vantor/hooks/rooms/query/useRoomTemplates';
import { Glyph } from 'lib/components/Glyph';
import { styled, T4, T6 } from 'lib/styling';

/** Templates have no icon of their own, so it is chosen by their name. */
const IconMap = new Map([
  ['Discussion', faComment],
  ['Training', faGraduationCap],
  ['Policy', faFileAlt],
  ['Event Scheduling', faCalendarCheck],
  ['Non-RSVP Events', faCalendar],
  ['Help Desk', faTicket],
  ['Video Library', faVideo],
  ['Task', faCheckSquare],
  ['Announcements', faBullhorn],
  ['Document Library', faFileAlt],
  ['Group Tasks', faUserFriends],
  ['Audience Targeting', faBullseye],
]);

interface TemplateItemProps {
  template: RoomTemplate;
  isSelected: boolean;
  onClick: () => void;
}

export function TemplateItem({ template, isSelected, onClick }: TemplateItemProps) {
  const icon = IconMap.get(template.name);
  return (
    <Card type="button" aria-pressed={isSelected} onClick={onClick}>
      <Name>
        {icon && <Glyph icon={icon} />}
        {template.name}
      </Name>
      <Description>{template.description}</Description>
    </Card>
  );
}

const Card = styled.button`
  display: flex;
  flex-direction: column;
  align-items: flex-start;
  gap: 0.5rem;
  padding: 1rem;
  border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  outline-offset: 2px;
  background: none;
  color: inherit;
  text-align: start;
  cursor: pointer;
  &:hover {
    background: ${({ theme }) => theme.color.neutral[50]};
  }
  &[aria-pressed='true'] {
    border-color: ${({ theme }) => theme.color.derivedSecondary};
    background: ${({ theme }) => theme.color.derivedSecondary};
    color: ${({ theme }) => theme.color.derivedSecondaryText};
  }
`;

const Name = styled(T4)`
  display: flex;
  align-items: center;
  gap: 0.625rem;
`;

const Description = styled(T6)`
  font-weight: 400;
`;
