/*
 * Collects a description of what is wrong and sends it with the ids of the reported post, comment
 * or profile. The description lives in `useEditedRecord`, whose `save` wraps the request and tells
 * `submit` whether it went through. The subject comes from the props and is not editable, so only
 * the text is at stake if the dialog closes early.
 */
import { faPaperPlane } from '@fortawesome/free-solid-svg-icons';
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { type PhraseId, Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import {
  type ReportDetails,
  type UgcReportType,
  useCreateUGCReport,
} from 'app/vantor/hooks/report/mutations/useCreateUGCReport';
import { styled } from 'lib/styling';
import { Action, Actions, CancelAction } from './actions';

/**
 * Typed as a full record, so a new report type does not compile until it has a label here.
 */
const ReportTypeLabel: Record<UgcReportType, PhraseId> = {
  post: 'report_on_post',
  comment: 'report_on_comment',
  profile: 'report_on_profile',
};

/**
 * One shared object, so the record's starting point stays the same across renders.
 */
const EMPTY = { description: '' };

/** Asks what is wrong with a post, a comment or a profile, and sends the report. */
export default function UGCReportModalBody({
  closeModal,
  ...subject
}: Omit<ReportDetails, 'description'> & { closeModal: () => void }) {
  const { translate } = useTranslation();
  // `subject` is every prop but `closeModal`, and is sent as a whole further down. These are
  // picked out just for the label and the record's name.
  const { reportType, reportedUserId, postId, commentId } = subject;
  // The name uses the most specific id there is: a comment 7 on post 3 gives "report on comment
  // 7", and a profile without either falls back to the user's id. Reports on different subjects
  // thus get different names.
  const { fields, edit, save, isSaving } = useEditedRecord(EMPTY, {
    name: `report on ${reportType} ${commentId ?? postId ?? reportedUserId}`,
  });
  const { createReport } = useCreateUGCReport();
  const { enqueueSnackbar } = useSnackbar();
  const submit = async () => {
    // The notice belongs inside the callback, after the await: if `createReport` rejects, it is
    // never shown.
    const isSent = await save(async (_changes, details) => {
      await createReport({ ...subject, ...details });
      enqueueSnackbar(translate('report_submitted'));
    });
    // A report that was not sent leaves the dialog open with its text.
    if (isSent) closeModal();
  };
  return (
    <>
      <Subject>
        <Translate id="report_type" /> <strong>{translate(ReportTypeLabel[reportType])}</strong>
      </Subject>
      <Description
        aria-label={translate('report_details')}
        placeholder={translate('report_details')}
        value={fields.description}
        readOnly={isSaving}
        onChange={({ target }) => edit({ description: target.value })}
      />
      <Actions>
        <CancelAction onClick={closeModal} />
        <Action rightIcon={faPaperPlane} loading={isSaving} disabled={isSaving} onClick={submit}>
          <Translate id="submit" />
        </Action>
      </Actions>
    </>
  );
}

const Subject = styled.p`
  margin: 0 0 0.75rem;
  font-size: 0.875rem;
`;

/**
 * `border-box` keeps the padding within the full width. The placeholder takes the text's colour,
 * dimmed by its opacity, instead of the browser's default.
 */
const Description = styled.textarea`
  display: block;
  box-sizing: border-box;
  padding: 0.625rem;
  width: 100%;
  height: 300px;
  border: 0;
  border-radius: 0.375rem;
  box-shadow: ${({ theme }) => theme.shadow.inner};
  background: ${({ theme }) => theme.color.neutral[100]};
  color: ${({ theme }) => theme.color.neutral[600]};
  font: 0.875rem / 1.25rem ${({ theme }) => theme.font.family};
  resize: none;

  &::placeholder {
    color: inherit;
    opacity: 0.8;
  }
  &:focus {
    outline: 2px solid var(--accent);
  }
`;
