/*
 * Renders one count of pending items as a router link with a square icon. The server's href is
 * turned into an in-app path, which serves both as the link target and as the test for whether the
 * click leads to a list in the split pane. The link itself does the navigating; the click handler
 * only adjusts the pane around it.
 */
import {
  faAt,
  faCalendar,
  faCheckSquare,
  faGraduationCap,
  faScroll,
  faTicketAlt,
} from '@fortawesome/free-solid-svg-icons';
import { inAppPath } from 'app/_helpers/inAppPath';
import { opensNewTab } from 'app/_helpers/opensNewTab';
import { isByKey } from 'app/navigation/SplitPane/ListItem';
import { readPaneUrl } from 'app/navigation/SplitPane/readPaneUrl';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import type { Highlight } from 'app/vantor/hooks/posts/query/usePostList';
import { Glyph, type IconDefinition } from 'lib/components/Glyph';
import { iconInStyle } from 'lib/icons/iconStyle';
import { styled, T6 } from 'lib/styling';
import type { MouseEvent } from 'react';
import { Link } from 'react-router-dom';

/** By type. The server may send types that have no icon here yet. */
const icons: Partial<Record<string, IconDefinition>> = {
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

interface HighlightBaseProps extends Highlight {
  type: string;
}

/** A row that links to the member's pending items, such as "3 tasks". */
export function HighlightBase({ type, label, value, href }: HighlightBaseProps) {
  // Undefined for a type missing from the table; the coloured square then stays empty, so the text
  // keeps its place.
  const icon = icons[type];
  const { setShowDetails, focusDetails } = useSplitPaneActions();
  const path = inAppPath(href);
  // Returns early without cancelling the event, so a new tab or a path without a list URL still
  // works as a plain link. A key press also moves focus to the details, while a mouse click leaves
  // it alone.
  const open = (event: MouseEvent) => {
    if (opensNewTab(event) || !readPaneUrl(path).listUrl) return;
    setShowDetails(true);
    if (isByKey(event.nativeEvent)) focusDetails();
  };
  // A value of 3 with the label "tasks" gives "3 tasks". Zero or a missing value leaves the
  // visible line blank, and the bare label then names the link.
  const text = value ? `${value} ${label}` : '';
  return (
    <Row to={path} aria-label={text || label} onClick={open}>
      <Square>{icon && <Glyph icon={iconInStyle('light', icon)} />}</Square>
      <T6>{text}</T6>
    </Row>
  );
}

const Row = styled(Link)`
  display: flex;
  align-items: center;
  gap: 0.75rem;
  box-sizing: border-box;
  padding: 0.5rem;
  width: 100%;
  min-height: 3.5rem;
  border-radius: 0.375rem;
  color: inherit;
  text-decoration: none;
  &:focus-visible {
    outline: 2px solid var(--accent);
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
