import { PostMode } from 'app/_components/Post/PostContext';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Translate } from 'app/_translate';
import { useFormBuilderContext } from '../FormBuilderContext/FormBuilderContext';

const modes = [PostMode.edit, PostMode.view, PostMode.search] as const;

/** Switches between writing a post, reading one, and searching for posts. */
export function FormPreviewToggle() {
  const setModeType = useFormBuilderContext()?.setModeType;
  const toggles = modes.map((id) => ({
    id,
    label: <Translate id={id} />,
    onClick: () => setModeType?.(id),
  }));
  return <ToggleContentView toggles={toggles} />;
}
