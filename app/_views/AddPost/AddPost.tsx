import { preloadPicker } from 'app/_components/FormElements/AutoComplete/AutoComplete';
import { AddPostType } from 'app/_components/Post/AddPostType';
import { preloadTextarea } from 'app/_components/Post/fieldTypes/Textarea/PostTextAreaAddEditMode';
import 'app/_components/Post/fieldTypes/Textarea/TextareaAddEditMode';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeader';
import { ErrorBoundary } from 'lib/ui';
import { AddPostHeader } from './AddPostHeader';
import { useAddPostTabs } from './useAddPostTabs';
import { type ComposerProps, withPostContextProvider } from './withPostContextProvider';

// Both tabs start with a picker, and nearly each form has a text that takes the first letters at once. So
// their code belongs to the composer's preload.
void preloadPicker();
void preloadTextarea();

/** The composer: writes a post for a room, or a private post. */
function AddPost({ type, hideTabs }: ComposerProps) {
  const { tabs, selected } = useAddPostTabs({
    defaultSelected: type === AddPostType.Private ? 1 : 0,
  });
  return (
    <ErrorBoundary>
      <ScrollAdjustableTabHeader
        headerComponent={<AddPostHeader />}
        tabs={tabs}
        defaultSelected={selected}
        hideTabs={hideTabs}
      />
    </ErrorBoundary>
  );
}

export default withPostContextProvider(AddPost);
