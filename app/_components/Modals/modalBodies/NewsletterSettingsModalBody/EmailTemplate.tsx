/*
 * Edits the subject and design of a newsletter and sends a test mail. Subject and design live in
 * the settings context, so edits here wait there until the header saves them. The rendered posts
 * come in as a prop, the preview puts them in place of the placeholder, and the finished HTML goes
 * into a ref that the test reads when it is sent.
 */
import { faPaperPlane, faPenToSquare } from '@fortawesome/free-solid-svg-icons';
import type { Design } from 'app/_components/EmailEditor/design';
import { TemplatePreview } from 'app/_components/EmailEditor/TemplatePreview';
import { Container } from 'app/_components/FormElements/Container';
import { Input } from 'app/_components/FormElements/Input';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEmailAddress } from 'app/_helpers/isEmailAddress';
import { showProblem } from 'app/_helpers/showProblem';
import { useTranslation } from 'app/_translate/TranslationContext';
import { NEWSLETTER_LIST_PLACEHOLDER } from 'app/types/placeholders';
import { useSendTestEmail } from 'app/vantor/hooks/newsletters/mutations/useSendTestEmail';
import { isOutcomeOpen, markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { memo, type RefObject, useRef, useState } from 'react';
import { Action } from '../actions';
import { getDefaultHtmlBodyDesignTemplate } from './getDefaultHtmlBodyDesignTemplate';
import { IncludeAttachments } from './IncludeAttachments';
import { useNewsletterSettingsContext } from './NewsletterSettingsContext';

interface EmailTemplateProps {
  /** Replaces the placeholder in the design. */
  newsletterPostsHtml: string;
}

/** The e-mail: its subject, its design with the posts in it, and a test on one address. */
export function EmailTemplate({ newsletterPostsHtml }: EmailTemplateProps) {
  const { translate } = useTranslation();
  const { id, newsletter, edit } = useNewsletterSettingsContext();
  const { subjectText, htmlBodyDesignTemplate } = newsletter;
  const { app_logo } = useAppSettings();
  const { openModal } = useModal();
  // Written by Preview and read by TestEmail at the moment of sending. A ref is enough, as nothing
  // on screen depends on it, and a write causes no render. Until the preview has loaded, it holds
  // the posts HTML from the first render.
  const emailHtml = useRef(newsletterPostsHtml);
  // A newsletter without a stored design opens the editor with the default one. The fallback is
  // not written to the fields unless the editor saves.
  const design = htmlBodyDesignTemplate ?? getDefaultHtmlBodyDesignTemplate(app_logo);
  // The modal gets its props once, at opening, so designTemplate stays as it was then. Through
  // this ref, getLatest can still return a design that changed while the editor was open.
  const latestDesign = useLatest(design);

  const editDesign = () =>
    openModal(
      ModalType.emailTemplateEditor,
      { noPadding: true, fullScreen: true },
      {
        name: `newsletter ${id ?? 'new'}`,
        designTemplate: design,
        getLatest: () => latestDesign.current,
        // Changes the edited fields in the context; sending them to the server is left to the save
        // button in the header.
        onSave: (htmlBodyDesignTemplate) => edit({ htmlBodyDesignTemplate }),
      },
    );
  return (
    <Container>
      <Tools>
        <TestEmail emailHtml={emailHtml} />
        <Action
          text={translate('newsletter_edit_template')}
          rightIcon={faPenToSquare}
          onClick={editDesign}
        />
      </Tools>
      <IncludeAttachments />
      <Input
        padded
        label={translate('newsletter_subject')}
        value={subjectText}
        onChange={({ target }) => edit({ subjectText: target.value })}
      />
      <Preview
        design={htmlBodyDesignTemplate}
        postsHtml={newsletterPostsHtml}
        emailHtml={emailHtml}
      />
    </Container>
  );
}

/**
 * Sends the mail to one typed address. The address is not checked beforehand: the send is tried
 * first, and the format is looked at only when that did not succeed.
 */
function TestEmail({ emailHtml }: { emailHtml: RefObject<string> }) {
  const { translate } = useTranslation();
  const { id: newsletterId, newsletter } = useNewsletterSettingsContext();
  const { subjectText } = newsletter;
  const { sendTestEmail, loading } = useSendTestEmail();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const [toEmail, setToEmail] = useState('');
  const [isRefused, setIsRefused] = useState(false);
  const input = useRef<HTMLInputElement>(null);

  const send = async () => {
    // The server builds the mail of a saved newsletter itself.
    const htmlBody = newsletterId ? null : emailHtml.current;
    try {
      const { data } = await sendTestEmail({ toEmail, newsletterId, htmlBody, subjectText });
      // Success leaves here. A falsy answer goes on to the address check below, as does a caught
      // error.
      if (data?.sendTestEmail) return enqueueSnackbar(translate('newsletter_test_sent'));
      enqueueError(translate('newsletter_test_failed'));
    } catch (error) {
      markHandled(error);
      // An open outcome means that the mail may have been sent although no answer arrived, so the
      // message must not claim a failure.
      const isOpen = isOutcomeOpen(error);
      enqueueError(translate(isOpen ? 'answer_lost' : 'newsletter_test_failed'));
    }
    // Reached only without a success. If the address looks complete, the cause lies elsewhere and
    // the message above is enough; otherwise the field is marked as well and the user is taken to
    // it.
    if (isEmailAddress(toEmail.trim())) return;
    setIsRefused(true);
    if (input.current) showProblem(input.current);
  };
  return (
    <TestRow>
      {loading && <SavingToast message={translate('newsletter_test_sending')} />}
      <div style={{ flex: '0 1 15rem' }}>
        <Input
          type="email"
          inputRef={input}
          label={translate('newsletter_test_address')}
          value={toEmail}
          validationError={isRefused ? { message: translate('email_incomplete') } : null}
          onChange={({ target }) => {
            // Typing removes the mark at once. It does not return until another send fails with an
            // incomplete address.
            setIsRefused(false);
            setToEmail(target.value);
          }}
        />
      </div>
      <Action
        secondary
        text={translate('newsletter_test_send')}
        rightIcon={faPaperPlane}
        onClick={send}
      />
    </TestRow>
  );
}

interface PreviewProps {
  /**
   * Null if the newsletter has no stored design.
   */
  design: Design | null;
  postsHtml: string;
  /** Receives the whole e-mail. */
  emailHtml: RefObject<string>;
}

/** Memoised, because comparing long posts for each typed letter is slow. */
const Preview = memo(function Preview({ design, postsHtml, emailHtml }: PreviewProps) {
  // The memo compares props by identity. The ref object stays the same and equal strings count as
  // equal, so typing a subject skips this render as long as design keeps its reference. An inline
  // object or callback passed from EmailTemplate would undo that.
  return (
    <TemplatePreview
      designTemplate={design}
      replacements={[
        {
          placeholder: NEWSLETTER_LIST_PLACEHOLDER,
          replacementHTML: postsHtml,
          required: true,
        },
      ]}
      onContentLoaded={(html) => {
        // Runs when the content has loaded, so the ref follows later changes of the design or the
        // posts.
        emailHtml.current = html;
      }}
    />
  );
});

const Tools = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: flex-end;
  justify-content: space-between;
  gap: 0.5rem;
  margin-bottom: 0.5rem;
`;

/**
 * The last child is the send button. It keeps its width while the address field shrinks; the toast
 * comes first in the row, so it never takes that place.
 */
const TestRow = styled.div`
  display: flex;
  flex: 0 1 22rem;
  align-items: flex-end;
  gap: 0.5rem;

  > :last-child {
    flex-shrink: 0;
  }
`;
