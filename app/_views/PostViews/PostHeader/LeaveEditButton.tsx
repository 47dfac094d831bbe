import { faTimes } from '@fortawesome/free-solid-svg-icons';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { Translate } from 'app/_translate';
import { Button } from 'lib/ui';

/** Leaves edit mode, discarding unsaved changes. */
export function LeaveEditButton() {
  const { isPostEdited, setMode } = usePostContextState();
  return (
    <Button
      secondary
      rightIcon={faTimes}
      text={<Translate id={isPostEdited ? 'discard_changes' : 'view_post'} />}
      onClick={() => setMode(PostMode.view)}
    />
  );
}
