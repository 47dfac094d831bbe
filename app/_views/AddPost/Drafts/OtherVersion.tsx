import { StickyBanner } from 'app/_components/DockedBar';
import { GlobalAttachmentsContextProvider } from 'app/_components/Post/GlobalAttachments/GlobalAttachmentsContext';
import { RECIPIENTS } from 'app/_components/Post/PostContext/findErrors';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostContextProvider } from 'app/_components/Post/PostContext/PostContextProvider';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { FieldComponent } from 'app/_components/Post/PostFormFields/FieldComponent';
import { Translate } from 'app/_translate';
import { PrivatePostRecipients } from 'app/_views/PostViews/PostHeader/PrivatePostRecipients';
import { decodeHTML } from 'lib/decodeHTML';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';

/** What the author has written on another device in the parts that they have also changed here. */
export function OtherVersion() {
  const { news, hasUnreadNotice, takeOtherVersion, state } = usePostContextState();
  if (!news?.contested.length) return null;
  const { post, contested } = news;
  const fields = state.form?.fields.filter(({ name }) => contested.includes(name)) ?? [];
  return (
    <>
      <StickyBanner>
        <Translate id="edited_by_colleague" />
      </StickyBanner>
      <Quote>
        {contested.includes('title') && <strong>{decodeHTML(post.content?.title ?? '')}</strong>}
        {contested.includes('place') && (
          <span>
            {post.room?.name} › {post.folder?.name}
          </span>
        )}
        <PostContextProvider mode={PostMode.view} savedPost={post}>
          {contested.includes(RECIPIENTS) && <PrivatePostRecipients />}
          <GlobalAttachmentsContextProvider>
            {fields.map((field) => (
              <FieldComponent key={field.id} field={field} showReminders={false} />
            ))}
          </GlobalAttachmentsContextProvider>
        </PostContextProvider>
      </Quote>
      <Button secondary center aria-disabled={hasUnreadNotice} onClick={takeOtherVersion}>
        <Translate id="discard_changes" />
      </Button>
    </>
  );
}

const Quote = styled.blockquote`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  margin: 0;
  padding-left: 0.75rem;
  border-left: 0.25rem solid ${({ theme }) => theme.color.neutral[200]};
`;
