import { faTimes } from '@fortawesome/free-solid-svg-icons';
import { PostMode, usePostContextState } from 'app/_components/Post';
import { Translate } from 'app/_translate';
import { Button } from 'lib/ui';

/** Leads from editing back to reading; what was changed since the last save is gone. */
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
