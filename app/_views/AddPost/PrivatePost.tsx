import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { RECIPIENTS } from 'app/_components/Post/PostContext/findErrors';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostStateAction } from 'app/_components/Post/PostContext/reducer';
import { PostFormFields } from 'app/_components/Post/PostFormFields/PostFormFields';
import { ValidationWrapper } from 'app/_components/Post/PostFormFields/ValidationWrapper';
import { Translate, useTranslate } from 'app/_translate';
import { SearchEntityType } from 'app/types';
import { idOf } from 'app/vantor/hooks/search/entityRecords';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { getSearchUserEntity } from 'app/vantor/hooks/search/searchEntities';
import { useAppSettings } from 'lib/ui';
import { useEffect, useEffectEvent, useState } from 'react';
import { PublishPrivatePost } from './Publish/PublishPrivatePost';
import { TabBody } from './TabBody';

const MAX_TAGS = 99;

/** A post for chosen members and email addresses. */
export function PrivatePost() {
  const { state } = usePostContextState();
  const formId = Number(useAppSettings().private_message_form_id);
  return (
    <TabBody>
      <Recipients key={state.received?.[RECIPIENTS]} />
      <PostFormFields formId={formId}>
        <PublishPrivatePost />
      </PostFormFields>
    </TabBody>
  );
}

function Recipients() {
  const { state, saved, preFilledPost, dispatch } = usePostContextState();
  const placeholder = useTranslate({ id: 'email_address_or_names' });
  const [defaultRecipients] = useState(
    () =>
      state.picks?.[RECIPIENTS] ??
      (saved?.privatePostRecipients ?? preFilledPost?.privatePostRecipients ?? []).map(
        getSearchUserEntity,
      ),
  );

  function setRecipients(entries: SearchEntity[]) {
    dispatch({ type: PostStateAction.addPicks, picks: { [RECIPIENTS]: entries } });
    const ofType = (wanted: SearchEntityType) => entries.filter(({ type }) => type === wanted);
    dispatch({
      type: PostStateAction.setRecipientUserIds,
      recipientUserIds: ofType(SearchEntityType.user).map(idOf),
    });
    dispatch({
      type: PostStateAction.setRecipientEmails,
      recipientEmails: ofType(SearchEntityType.unknown).map(({ label }) => label),
    });
  }

  const start = useEffectEvent(() => {
    if (defaultRecipients.length) setRecipients(defaultRecipients);
    const eventPostId = preFilledPost?.eventPostId;
    if (eventPostId) dispatch({ type: PostStateAction.setEventPostId, eventPostId });
  });
  useEffect(() => start(), []);

  return (
    <ValidationWrapper inputName={RECIPIENTS}>
      <AsyncSearchAutoComplete
        type={SearchEntityType.user}
        required
        multiple
        allowCreateOption
        allowPaste
        label={<Translate id="pm_head" />}
        placeholder={placeholder}
        limitTags={MAX_TAGS}
        defaultValue={defaultRecipients}
        onStateChange={setRecipients}
      />
    </ValidationWrapper>
  );
}
