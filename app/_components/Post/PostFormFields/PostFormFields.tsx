import { keyframes } from '@emotion/react';
import { LoadFailure } from 'app/_components/LoadFailure';
import { preloadHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { lazy } from 'app/_helpers/lazy';
import { Translate } from 'app/_translate';
import { useForm } from 'app/vantor/hooks/forms/query/useForm';
import { Skeleton } from 'lib/components/Skeleton';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { ErrorBoundary } from 'lib/ui';
import { type ReactNode, Suspense, useEffect } from 'react';
import { FieldType } from '../fieldTypes/FieldType';
import { GlobalAttachmentsContextProvider } from '../GlobalAttachments/GlobalAttachmentsContext';
import { GlobalHashtag } from '../GlobalMentionAndHashtags/GlobalHashtag';
import { GlobalMention } from '../GlobalMentionAndHashtags/GlobalMention';
import { GlobalMentionAndHashtagContextProvider } from '../GlobalMentionAndHashtags/GlobalMentionContext';
import { usePostContextState } from '../PostContext/PostContext';
import { PostMode } from '../PostContext/types';
import { PostFileAttachments } from '../PostFileAttachments';
import { FieldComponent } from './FieldComponent';
import { TitleInput } from './TitleInput';
import { useWithRemoved } from './useWithRemoved';

const NotificationsSection = lazy(() => import('../NotificationsSection/NotificationsSection'));

interface PostFormFieldsProps {
  formId?: number | null;
  roomId?: number | null;
  /** Shown below the fields, once they have loaded. */
  children?: ReactNode;
}

/** A post's fields in form order, followed by its mentions, hashtags and attachments. */
export function PostFormFields({ formId, roomId, children }: PostFormFieldsProps) {
  const { mode, saved, state, ...post } = usePostContextState();
  const isPrivate = post.isPrivate || saved?.isPrivate;
  const { loading, error, data: form, refetch } = useForm({ formId });
  const written = mode === PostMode.view ? undefined : state;
  // The working copy may have a newer version than the cache has reported so far.
  const newest = written?.form?.id === form?.id ? written?.form : form;
  const shownFields = useWithRemoved(newest?.fields ?? [], written?.removed);
  useEffect(() => {
    // Load in parallel with the form, so that rich text shows in the fields' first render.
    void preloadHTMLContent();
  }, []);
  if (loading) return <Spinner isRelative size={30} text={<Translate id="post_form_loading" />} />;
  if (!form) {
    return error && <LoadFailure labelId="form_not_loaded" error={error} onRetry={refetch} />;
  }

  const { fields, options } = form;
  const showReminders = fields.some(({ name }) => name === FieldType.viewerInput);
  return (
    <GlobalAttachmentsContextProvider>
      <GlobalMentionAndHashtagContextProvider>
        <Fields>
          {mode === PostMode.add && <TitleInput formId={formId} />}
          {shownFields.map((field) => (
            <ErrorBoundary key={`${field.id} ${written?.received?.[field.name] ?? ''}`}>
              <ShowHideWrapper id={`field-${field.id}-room-${roomId}-${mode}`} variant="inner">
                <FieldComponent field={field} showReminders={showReminders} />
              </ShowHideWrapper>
            </ErrorBoundary>
          ))}
          {!isPrivate && !options.disableMentions && <GlobalMention />}
          {!isPrivate && !options.disableHashtags && <GlobalHashtag />}
          {!isPrivate && mode !== PostMode.view && (
            <Suspense
              fallback={
                <Skeleton width="100%" height={mode === PostMode.add ? '9rem' : '3.5rem'} />
              }
            >
              <NotificationsSection roomId={roomId} />
            </Suspense>
          )}
          <PostFileAttachments isClosed={Boolean(options.disableGlobalAttachments)} />
        </Fields>
        {children}
      </GlobalMentionAndHashtagContextProvider>
    </GlobalAttachmentsContextProvider>
  );
}

const appear = keyframes`from { opacity: 0; }`;

const Fields = styled.div`
  @media (prefers-reduced-motion: no-preference) {
    animation: ${appear} 500ms;
  }

  > .show-hide-wrapper:not(:empty) {
    margin-bottom: 0.75rem;
  }
`;
