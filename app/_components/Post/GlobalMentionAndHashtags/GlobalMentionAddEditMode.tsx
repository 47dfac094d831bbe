import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Translate } from 'app/_translate';
import { SearchType } from 'app/types';
import { usePostContextState } from '../PostContext/PostContext';
import { ValidationWrapper } from '../PostFormFields/ValidationWrapper';
import { useGlobalMentionHashtagContext } from './GlobalMentionContext';

/** The picker for the members that a post mentions. */
export function GlobalMentionAddEditMode() {
  const { saved, state } = usePostContextState();
  const { mentions, resetMentions } = useGlobalMentionHashtagContext();
  return (
    <ValidationWrapper inputName="mentions">
      <AsyncSearchAutoComplete
        multiple
        padded
        label={<Translate id="mention_teammate" />}
        type={SearchType.user}
        roomId={saved?.room?.id ?? state.roomId ?? undefined}
        value={mentions}
        onStateChange={resetMentions}
      />
    </ValidationWrapper>
  );
}
