import { faTimes } from '@fortawesome/free-solid-svg-icons';
import { PostMode, PostStateAction, usePostContextState } from 'app/_components/Post';
import { Translate } from 'app/_translate';
import { Button } from 'lib/ui';

/** Leads from editing back to reading; what was changed since the last save is gone. */
export function LeaveEditButton() {
  const { isPostEdited, setMode, dispatch } = usePostContextState();
  const leave = () => {
    setMode(PostMode.view);
    dispatch({ type: PostStateAction.resetContent });
  };
  return (
    <Button
      secondary
      rightIcon={faTimes}
      text={<Translate id={isPostEdited ? 'discard_changes' : 'view_post'} />}
      onClick={leave}
    />
  );
}
