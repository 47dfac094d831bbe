import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Translate } from 'app/_translate';
import { SearchType } from 'app/types';
import { ValidationWrapper } from '../PostFormFields/ValidationWrapper';
import { useGlobalMentionHashtagContext } from './GlobalMentionContext';

/** The picker for a post's hashtags. Typed text becomes a new tag. */
export function GlobalHashtagAddEditMode() {
  const { tags, resetTags } = useGlobalMentionHashtagContext();
  return (
    <ValidationWrapper inputName="tags">
      <AsyncSearchAutoComplete
        multiple
        padded
        allowCreateOption
        label={<Translate id="hashtag_mentions" />}
        type={SearchType.hashtag}
        value={tags}
        onStateChange={resetTags}
      />
    </ValidationWrapper>
  );
}
