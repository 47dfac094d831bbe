import { GlobalAttachmentsContextProvider } from 'app/_components/Post/GlobalAttachments/GlobalAttachmentsContext';
import { GlobalHashtag } from 'app/_components/Post/GlobalMentionAndHashtags/GlobalHashtag';
import { GlobalMention } from 'app/_components/Post/GlobalMentionAndHashtags/GlobalMention';
import { GlobalMentionAndHashtagContextProvider } from 'app/_components/Post/GlobalMentionAndHashtags/GlobalMentionContext';
import { PostContextProvider } from 'app/_components/Post/PostContext/PostContextProvider';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { PostFileAttachments } from 'app/_components/Post/PostFileAttachments';
import { useSeen } from 'app/_helpers/hooks/useSeen';
import { Translate } from 'app/_translate';
import { styled, T3 } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { ErrorBoundary } from 'lib/ui';
import { memo, useDeferredValue, useId } from 'react';
import { useFormBuilderContext } from '../FormBuilderContext/FormBuilderContext';
import { useFormFieldsState, useFormOptionsState } from '../FormBuilderContext/formHooks';
import { GlidingRows } from '../GlidingRows';
import { FormPreviewToggle } from './FormPreviewToggle';
import { PreviewFieldComponent, type PreviewFieldProps } from './PreviewFieldComponent';

/** The working copy as its posts will look. */
export function FormPreview() {
  const { modeType = PostMode.edit, setModeType } = useFormBuilderContext() ?? {};
  return <PostPreview mode={modeType} onModeChange={setModeType} />;
}

interface PostPreviewProps {
  mode: PostMode;
  onModeChange?: (mode: PostMode) => void;
}

/** Its post context has no post, and never creates one. */
const PostPreview = memo(function PostPreview({ mode, onModeChange }: PostPreviewProps) {
  const headingId = useId();
  return (
    <section aria-labelledby={headingId}>
      <Heading id={headingId}>
        <Translate id="form_preview" />
      </Heading>
      <FormPreviewToggle onChange={onModeChange} />
      <PostContextProvider mode={mode}>
        <GlobalAttachmentsContextProvider>
          <GlobalMentionAndHashtagContextProvider>
            <Post>
              <Fields mode={mode} />
              <GlobalFields mode={mode} />
            </Post>
          </GlobalMentionAndHashtagContextProvider>
        </GlobalAttachmentsContextProvider>
      </PostContextProvider>
    </section>
  );
});

function Fields({ mode }: { mode: PostMode }) {
  // Typing in the editor must not wait for the preview.
  const fields = useDeferredValue(useFormFieldsState().formFields);
  return (
    <GlidingRows ids={fields.map(({ id }) => id)}>
      {fields.map((field) => (
        <Row key={field.id} field={field} mode={mode} />
      ))}
    </GlidingRows>
  );
}

/** Pixels that a field takes up until it is mounted. */
const USUAL_HEIGHT = 70;

/** Memoised, since every keystroke changes the form. */
const Row = memo(function Row(props: PreviewFieldProps) {
  const { ref, isSeen } = useSeen<HTMLDivElement>();
  const { label, name } = props.field;
  if (!isSeen) {
    return (
      <Block ref={ref} style={{ minHeight: USUAL_HEIGHT }}>
        {label?.input || name}
      </Block>
    );
  }
  return (
    <Block ref={ref}>
      <ErrorBoundary resetKey={props.field}>
        <PreviewFieldComponent {...props} />
      </ErrorBoundary>
    </Block>
  );
});

/** What every post has, unless the form leaves it out. */
function GlobalFields({ mode }: { mode: PostMode }) {
  const { disableMentions, disableHashtags, disableGlobalAttachments } =
    useFormOptionsState().formOptions;
  const isShown = (isDisabled?: boolean | null) => !isDisabled || mode !== PostMode.edit;
  return (
    <>
      {isShown(disableMentions) && <GlobalMention />}
      {isShown(disableHashtags) && <GlobalHashtag />}
      {isShown(disableGlobalAttachments) && <PostFileAttachments />}
    </>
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
