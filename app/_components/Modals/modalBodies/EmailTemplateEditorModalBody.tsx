import CustomEmailEditor from 'app/_components/EmailEditor/CustomEmailEditor';
import type { Design, DisplayMode } from 'app/_components/EmailEditor/design';
import type { EmailEditor, ImageCallback } from 'app/_components/EmailEditor/designEditor';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { uploadFile } from 'app/_helpers/uploadFile';
import { Translate } from 'app/_translate';
import { ATTACHMENT_ENDPOINT } from 'app/vantor/hooks/attachments/useUploadFileWithProgress';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { Button } from 'lib/components/Button';
import { styled } from 'lib/styling';
import { useRef } from 'react';

interface EmailTemplateEditorProps {
  designTemplate: Design;
  displayMode?: DisplayMode;
  onSave: (design: Design) => void;
  closeModal: () => void;
}

const uploadImage: ImageCallback = async ([file], done) => {
  if (!file) return;
  const { attachment, error } = await uploadFile<{ attachment?: Attachment }>({
    file,
    uploadRelativePath: ATTACHMENT_ENDPOINT,
    fileKey: 'attachment',
    onUploadProgress({ loaded, total }) {
      const progress = total ? Math.round((100 * loaded) / total) : 0;
      if (progress < 100) done({ progress });
    },
  });
  if (!attachment?.url) throw new Error(error ?? 'Upload failed');
  done({ progress: 100, url: attachment.url });
  return attachment.url;
};

/** The design editor over the whole window. */
export default function EmailTemplateEditorModalBody({
  designTemplate,
  displayMode,
  onSave,
  closeModal,
}: EmailTemplateEditorProps) {
  const editor = useRef<EmailEditor>(null);
  const runningUploads = useRef(0);
  const { enqueueError } = useErrorSnackbar();

  const upload: ImageCallback = (files, done) => {
    runningUploads.current++;
    return uploadImage(files, done).finally(() => runningUploads.current--);
  };
  function save() {
    if (runningUploads.current) {
      enqueueError(<Translate id="pending_comment_uploads_error" />);
      return;
    }
    editor.current?.saveDesign((design) => {
      onSave(design);
      closeModal();
    });
  }
  return (
    <Layout>
      <CustomEmailEditor
        ref={editor}
        displayMode={displayMode}
        onReady={({ loadDesign, registerCallback }) => {
          loadDesign(designTemplate);
          registerCallback('image', upload);
        }}
      />
      <Bar>
        <Button center width="7rem" text={<Translate id="cancel" />} onClick={closeModal} />
        <Button quaternary center width="7rem" text={<Translate id="done" />} onClick={save} />
      </Bar>
    </Layout>
  );
}

const Layout = styled.div`
  display: grid;
  grid-template: minmax(0, 1fr) 3.5rem / minmax(0, 1fr);
  height: 100%;
`;

const Bar = styled.div`
  display: flex;
  align-items: center;
  justify-content: flex-end;
  gap: 0.5rem;
  padding: 0 1rem;
  background: ${({ theme }) => theme.color.primary};
`;
