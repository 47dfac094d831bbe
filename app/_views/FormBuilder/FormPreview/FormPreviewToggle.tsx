import { PostMode } from 'app/_components/Post/PostContext/types';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Translate } from 'app/_translate';

const modes = [PostMode.edit, PostMode.view, PostMode.search] as const;

/** Switches between writing a post, reading one, and searching for posts. */
export function FormPreviewToggle({ onChange }: { onChange?: (mode: PostMode) => void }) {
  const toggles = modes.map((id) => ({
    id,
    label: <Translate id={id} />,
    onClick: () => onChange?.(id),
  }));
  return <ToggleContentView toggles={toggles} />;
}
