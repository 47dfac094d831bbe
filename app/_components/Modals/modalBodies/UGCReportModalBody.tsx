import { faPaperPlane } from '@fortawesome/free-solid-svg-icons';
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import {
  type ReportDetails,
  type UgcReportType,
  useCreateUGCReport,
} from 'app/vantor/hooks/report/mutations/useCreateUGCReport';
import { styled } from 'lib/styling';
import { Action, Actions, LeftAction } from './actions';

const ReportTypeLabel: Record<UgcReportType, string> = {
  post: 'Post',
  comment: 'Comment',
  profile: 'Profile',
};

const PLACEHOLDER = 'Add report details...';
const EMPTY = { description: '' };

/** Asks what is wrong with a post, a comment or a profile, and sends the report. */
export default function UGCReportModalBody({
  closeModal,
  ...subject
}: Omit<ReportDetails, 'description'> & { closeModal: () => void }) {
  const { reportType, reportedUserId, postId, commentId } = subject;
  const { fields, edit, save, isSaving } = useEditedRecord(EMPTY, {
    name: `report on ${reportType} ${commentId ?? postId ?? reportedUserId}`,
  });
  const { createReport } = useCreateUGCReport();
  const { enqueueSnackbar } = useSnackbar();
  const submit = async () => {
    if (!(await save((_changes, details) => createReport({ ...subject, ...details })))) return;
    enqueueSnackbar('Your report has been submitted');
    closeModal();
  };
  return (
    <>
      <Subject>
        <Translate id="report_type" /> <strong>{ReportTypeLabel[reportType]}</strong>
      </Subject>
      <Description
        aria-label={PLACEHOLDER}
        placeholder={PLACEHOLDER}
        value={fields.description}
        readOnly={isSaving}
        onChange={({ target }) => edit({ description: target.value })}
      />
      <Actions>
        <LeftAction tertiary disabled={isSaving} onClick={closeModal}>
          <Translate id="cancel" />
        </LeftAction>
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
    outline: 2px solid ${({ theme }) => theme.color.primary};
  }
`;
