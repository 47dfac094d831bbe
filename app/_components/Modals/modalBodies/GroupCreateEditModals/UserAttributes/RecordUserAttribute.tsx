import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { SearchType } from 'app/types';
import { usePost } from 'app/vantor/hooks/posts/query/usePost';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { getSearchPostEntity, getSearchRoomEntity } from 'app/vantor/hooks/search/searchEntities';
import { useState } from 'react';
import type { RuleEditorProps } from './UserAttribute';

const EVENTS = { formType: 'event' };
const COURSES = { roomType: 'Training' };

/** Selects the members who attended an event. */
export function EventUserAttribute(props: RuleEditorProps) {
  const postId = storedId(props, 'event');
  const { data: post } = usePost({ postId });
  return (
    <RecordPicker
      {...props}
      name="event"
      label="Attended Event"
      type={SearchType.post}
      typeSpecificFilters={EVENTS}
      stored={post && getSearchPostEntity({ id: post.id, name: post.content?.title })}
    />
  );
}

/** Selects the members who completed the course of a room. */
export function TrainingUserAttribute(props: RuleEditorProps) {
  const roomId = storedId(props, 'training');
  const { data: room } = useRoom({ roomId });
  return (
    <RecordPicker
      {...props}
      name="training"
      label="Completed course"
      type={SearchType.room}
      typeSpecificFilters={COURSES}
      stored={room.id ? getSearchRoomEntity({ ...room, id: room.id }) : undefined}
    />
  );
}

/** The id of the event or course in a rule of this name; 0 in any other. */
const storedId = ({ userAttribute }: RuleEditorProps, name: string) =>
  (userAttribute.name === name && Number.parseInt(userAttribute.value, 10)) || 0;

interface RecordPickerProps extends RuleEditorProps {
  /** The name of such a rule. Its value is the id of the chosen record. */
  name: string;
  label: string;
  type: SearchType;
  typeSpecificFilters: Record<string, unknown>;
  /** The record that the rule has, once loaded. */
  stored?: SearchEntity | null;
}

function RecordPicker({ name, stored, userAttribute, onChange, ...search }: RecordPickerProps) {
  const [picked, setPicked] = useState<SearchEntity[]>();
  return (
    <AsyncSearchAutoComplete
      padded
      {...search}
      value={picked ?? (stored ? [stored] : [])}
      onStateChange={(entries) => {
        setPicked(entries);
        onChange({ name, value: String(entries[0]?.typeSpecificProps?.id ?? '') });
      }}
    />
  );
}
