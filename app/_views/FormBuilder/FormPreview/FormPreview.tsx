import { GlobalAttachmentsContextProvider } from 'app/_components/Post/GlobalAttachments/GlobalAttachmentsContext';
import {
  GlobalHashtag,
  GlobalMention,
  GlobalMentionAndHashtagContextProvider,
} from 'app/_components/Post/GlobalMentionAndHashtags';
import { PostContextProvider, PostMode } from 'app/_components/Post/PostContext';
import { PostFileAttachments } from 'app/_components/Post/PostFileAttachments';
import { Translate } from 'app/_translate';
import { styled, T3 } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { ErrorBoundary } from 'lib/ui';
import { useDeferredValue, useId } from 'react';
import { useFormBuilderContext } from '../FormBuilderContext/FormBuilderContext';
import { GlidingRows } from '../GlidingRows';
import { FormPreviewToggle } from './FormPreviewToggle';
import { PreviewFieldComponent } from './PreviewFieldComponent';

/** The working copy as its posts will look. Its post context has no post, and never creates one. */
export function FormPreview() {
  const context = useFormBuilderContext();
  const headingId = useId();
  // Typing in the editor must not wait for the preview.
  const form = useDeferredValue(context?.formState);
  if (!context || !form) return null;
  const { modeType } = context;
  const { disableMentions, disableHashtags, disableGlobalAttachments } = form.options;
  const isShown = (isDisabled?: boolean | null) => !isDisabled || modeType !== PostMode.edit;
  return (
    <section aria-labelledby={headingId}>
      <Heading id={headingId}>
        <Translate id="form_preview" />
      </Heading>
      <FormPreviewToggle />
      <PostContextProvider mode={modeType}>
        <GlobalAttachmentsContextProvider>
          <GlobalMentionAndHashtagContextProvider>
            <Post>
              <GlidingRows ids={form.fields.map(({ id }) => id)}>
                {form.fields.map((field) => (
                  <Block key={field.id}>
                    <ErrorBoundary resetKey={field}>
                      <PreviewFieldComponent field={field} mode={modeType} />
                    </ErrorBoundary>
                  </Block>
                ))}
              </GlidingRows>
              {isShown(disableMentions) && <GlobalMention />}
              {isShown(disableHashtags) && <GlobalHashtag />}
              {isShown(disableGlobalAttachments) && <PostFileAttachments />}
            </Post>
          </GlobalMentionAndHashtagContextProvider>
        </GlobalAttachmentsContextProvider>
      </PostContextProvider>
    </section>
  );
}

const Heading = styled(T3.withComponent('h2'))`
  margin: 0 0 0.75rem;
  color: ${neutral(700)};
`;

const Post = styled.div`
  padding: 0.75rem;
  border-radius: 0.375rem;
  background: ${white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

const Block = styled.div`
  &:not(:empty) {
    margin-bottom: 0.75rem;
  }
`;
