/*
 * Renders lessons as an ordered list whose numbers come from each entry's position in the array.
 * `Lessons` supplies index and entry, and `Lesson` turns them into a line; a null or absent array
 * leaves the list empty.
 */
import { faCheck } from '@fortawesome/free-solid-svg-icons';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Glyph } from 'lib/components/Glyph';
import { styled, T6 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';

export interface LessonEntry {
  /**
   * Preferred as the React key; `id` stands in when this is null or absent.
   */
  postId?: number | null;
  id?: number | null;
  name?: string | null;
  completed?: boolean | null;
}

/** A numbered list of lessons or policies, with a check mark on the completed ones. */
export const Lessons = ({ lessons }: { lessons?: readonly LessonEntry[] | null }) => (
  <List>
    {lessons?.map((lesson, index) => (
      <Lesson key={lesson.postId ?? lesson.id} index={index} lesson={lesson} />
    ))}
  </List>
);

function Lesson({ index, lesson: { name, completed } }: { index: number; lesson: LessonEntry }) {
  const { translate } = useTranslation();
  // The index starts at 0 and is padded to two digits: 0 reads "01", 9 reads "10" and 99 reads
  // "100".
  return (
    <Line style={{ fontWeight: completed ? 'bold' : undefined }}>
      {String(index + 1).padStart(2, '0')} - {name}
      {completed && (
        <Check role="img" aria-label={translate('done')}>
          <Glyph icon={faCheck} />
        </Check>
      )}
    </Line>
  );
}

const List = styled.ol`
  margin: 0;
  padding: 0.5rem;
  list-style: none;
`;

const Line = styled(T6.withComponent('li'))`
  display: flex;
  justify-content: space-between;
  gap: 0.5rem;
  padding: 0.375rem 0.5rem;
  overflow-wrap: anywhere;
`;

const Check = styled.span`
  color: ${brandTextColor('primary')};
`;
