import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { LoadFailure } from 'app/_components/LoadFailure';
import { useTranslation } from 'app/_translate/TranslationContext';
import { SearchType } from 'app/types';
import { usePost } from 'app/vantor/hooks/posts/query/usePost';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { getSearchPostEntity, getSearchRoomEntity } from 'app/vantor/hooks/search/searchEntities';
import { isRecordRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { useState } from 'react';
import type { RuleEditorProps } from './UserAttribute';

const EVENTS = { formType: 'event' };
const COURSES = { roomType: 'Training' };

/** Selects the members who attended an event. */
export function EventUserAttribute(props: RuleEditorProps) {
  const { translate } = useTranslation();
  const postId = storedId(props, 'event');
  const { data: post, ...query } = usePost({ postId });
  return (
    <RecordPicker
      {...props}
      name="event"
      label={translate('group_of_event')}
      type={SearchType.post}
      typeSpecificFilters={EVENTS}
      query={query}
      stored={post && getSearchPostEntity({ id: post.id, name: post.content?.title })}
    />
  );
}

/** Selects the members who completed the course of a room. */
export function TrainingUserAttribute(props: RuleEditorProps) {
  const { translate } = useTranslation();
  const roomId = storedId(props, 'training');
  const { data: room, ...query } = useRoom({ roomId });
  return (
    <RecordPicker
      {...props}
      name="training"
      label={translate('group_of_course')}
      type={SearchType.room}
      typeSpecificFilters={COURSES}
      query={query}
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
  query: { error?: Error; refetch: () => unknown };
}

function RecordPicker({
  name,
  stored,
  query: { error, refetch },
  userAttribute,
  required,
  onChange,
  ...search
}: RecordPickerProps) {
  const [picked, setPicked] = useState<SearchEntity[]>();
  // An empty picker would say that no record is chosen. One that is gone can be replaced.
  if (error && !stored && !isRecordRefused(error)) {
    return <LoadFailure labelId="choice_not_loaded" error={error} onRetry={refetch} />;
  }
  const shown = picked ?? (stored ? [stored] : []);
  // The rule has its value even if the record is loading or gone.
  const isOnlyStored = !shown.length && userAttribute.name === name && userAttribute.value !== '';
  return (
    <AsyncSearchAutoComplete
      padded
      {...search}
      required={required && !isOnlyStored}
      value={shown}
      onStateChange={(entries) => {
        setPicked(entries);
        onChange({ name, value: String(entries[0]?.typeSpecificProps?.id ?? '') });
      }}
    />
  );
}
