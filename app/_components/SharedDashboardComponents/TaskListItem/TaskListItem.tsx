/*
 * Lays out one task as a card with its path, title, status and key facts. The form inside
 * `content` decides which status component is drawn, and the whole task is passed on to it. The
 * title is the one real button, and its stretched pseudo-element makes the entire card clickable.
 * Opening the dialog hands over `onClose`, so the list is fetched again once the dialog closes.
 */
import { faUsers } from '@fortawesome/free-solid-svg-icons';
import { ProgressBar } from 'app/_components/elements/ProgressBar';
import { useOpenPostModal } from 'app/_components/Modals/useOpenPostModal';
import { visuallyHidden } from 'app/_components/visuallyHidden';
import { formatStoredDay } from 'app/_helpers/storedDay';
import { Translate } from 'app/_translate';
import { useValueText } from 'app/_translate/useValueText';
import type { Task } from 'app/vantor/hooks/dashboards/query/Task';
import { Glyph } from 'lib/components/Glyph';
import { decodeHTML } from 'lib/decodeHTML';
import { styled, T4, T6, T7 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { startCase } from './startCase';

interface TaskListItemProps extends Task {
  /** Refetches the list when the task's dialog closes, since the task may be completed by then. */
  onClose: () => Promise<unknown>;
}

/** A task's row, which opens it in a dialog. */
export function TaskListItem({ onClose, ...task }: TaskListItemProps) {
  const { id, room, folder, content } = task;
  // The empty fallback lets a task without content or form still render, with blank facts.
  const { due_date, priority } = content?.form ?? {};
  const textOfValue = useValueText();
  const { openPostModal } = useOpenPostModal();
  // The presence of the `done` key counts, not its value: a task whose `done` is still empty or
  // false is a 'task'. One without that key, or without a form, is a 'groupTask'.
  const kind = Object.hasOwn(content?.form ?? {}, 'done') ? 'task' : 'groupTask';
  // The capital letter matters: JSX would treat a lowercase name as an HTML tag.
  const TaskStatus = StatusMap[kind];
  // A failure shows in the list.
  const reload = () => void onClose().catch(() => {});
  return (
    <Row>
      <Path>
        <span>{room?.name}</span>
        {' > '}
        <span>{folder?.name}</span>
      </Path>
      <Title
        type="button"
        aria-haspopup="dialog"
        onClick={() => openPostModal({ postId: id, onClose: reload })}
      >
        {decodeHTML(content?.title ?? '')}
      </Title>
      <TaskStatus {...task} />
      <Facts>
        <span>{formatStoredDay(due_date?.value)}</span>
        <span>{startCase(textOfValue(String(priority?.value ?? '')))}</span>
        <AssignedTo {...task} />
      </Facts>
    </Row>
  );
}

/**
 * A null or missing value becomes an empty string, while `false` becomes the text "false" before
 * it is looked up.
 */
function Status({ content }: Task) {
  const textOfValue = useValueText();
  return <StatusBox>{textOfValue(String(content?.form?.done?.value ?? ''))}</StatusBox>;
}

function GroupProgress({ typeSpecificProps }: Task) {
  const { assigned, completed } = typeSpecificProps?.progress ?? {};
  return <ProgressBar completed={completed} total={assigned} labelId="smart_completed" />;
}

/**
 * Read only while a row renders, so it may stand below `TaskListItem` in the module.
 */
const StatusMap = { task: Status, groupTask: GroupProgress };

function AssignedTo({ content }: Task) {
  // An absent or empty list renders nothing. A single assignee is named by alias, or by group name
  // when the alias is null; with three assignees the text is just "3".
  const assignees = content?.form?.assigned_to?.value ?? [];
  const [first] = assignees;
  if (!first) return null;
  return (
    <Assignees>
      <Glyph icon={faUsers} />{' '}
      <IconMeaning>
        <Translate id="assignees" />{' '}
      </IconMeaning>
      {assignees.length > 1 ? assignees.length : (first.alias ?? first.group_name)}
    </Assignees>
  );
}

/**
 * Tells screen readers what the icon beside it means.
 */
const IconMeaning = styled.span(visuallyHidden);

/**
 * The relative position makes the row the box that the title's `::after` fills. Isolation keeps
 * that layer's z-index from competing with anything outside the row.
 */
const Row = styled.article`
  position: relative;
  isolation: isolate;
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.375rem;
  margin-bottom: 0.5rem;
  padding: 0.75rem;
  border: 1px solid ${neutral(200)};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  @media (hover: hover) {
    &:hover {
      background: ${neutral(50)};
    }
  }
`;

/**
 * `pre` preserves the spaces around the ">" separator, which a flex container would otherwise trim
 * from the bare text.
 */
const Path = styled(T7.withComponent('div'))`
  display: flex;
  color: ${neutral(500)};
  white-space: pre;
  span {
    overflow: hidden;
    text-overflow: ellipsis;
  }
  /* A long room name gives way first. */
  span + span {
    flex: none;
    max-width: 45%;
  }
`;

/** Stretched over the row. A button around the row would hide the progress bar from screen readers. */
const Title = styled(T4.withComponent('button'))`
  padding: 0;
  border: 0;
  background: none;
  color: ${neutral(700)};
  text-align: start;
  overflow-wrap: anywhere;
  cursor: pointer;
  &::after {
    content: '';
    position: absolute;
    inset: 0;
    z-index: 1;
    border-radius: 0.375rem;
  }
  &&:focus-visible {
    outline: 0;
    box-shadow: none;
  }
  &:focus-visible::after {
    box-shadow: inset 0 0 0 2px var(--accent);
  }
`;

const StatusBox = styled(T6.withComponent('div'))`
  justify-self: start;
  padding: 0.125rem 0.5rem;
  border-radius: 0.375rem;
  background: ${neutral(200)};
  color: ${neutral(700)};
`;

/**
 * The two outer columns share the free width equally, which keeps the priority centred. Their zero
 * minimum lets a long assignee name shrink to an ellipsis.
 */
const Facts = styled(T6.withComponent('div'))`
  display: grid;
  grid-template-columns: minmax(0, 1fr) auto minmax(0, 1fr);
  align-items: center;
  gap: 0.5rem;
  color: ${neutral(600)};
`;

const Assignees = styled.span`
  overflow: hidden;
  text-align: end;
  text-overflow: ellipsis;
  white-space: nowrap;
`;
