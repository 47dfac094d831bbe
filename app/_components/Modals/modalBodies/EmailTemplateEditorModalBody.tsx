/*
 * Runs the design editor with a bar to cancel or finish, and gives the finished design to onSave.
 * Three designs are in play: the one passed in, the one in the editor, and the latest one when the
 * editing ends. Edits are the difference between the first two and are merged into the third. The
 * same merge puts back edits kept from an earlier session when the editor is ready. Running image
 * uploads are counted, and finishing is refused until they are done.
 */
import CustomEmailEditor from 'app/_components/EmailEditor/CustomEmailEditor';
import type { Design, DisplayMode } from 'app/_components/EmailEditor/design';
import type { EmailEditor, ImageCallback } from 'app/_components/EmailEditor/designEditor';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { isEqual } from 'app/_helpers/isEqual';
import { useKeptWork } from 'app/_helpers/unsavedWork/keptWork';
import { hasConflict, mergeEdits } from 'app/_helpers/unsavedWork/mergeEdits';
import { useFinishInputs } from 'app/_helpers/unsavedWork/pendingInputs';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { uploadFile } from 'app/_helpers/uploadFile';
import { Translate } from 'app/_translate';
import { ATTACHMENT_ENDPOINT } from 'app/vantor/hooks/attachments/useUploadFileWithProgress';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { Button } from 'lib/components/Button';
import { styled } from 'lib/styling';
import { useRef } from 'react';

interface EmailTemplateEditorProps {
  /** Names what the design belongs to, such as "newsletter 12": edits survive the end of the session. */
  name: string;
  designTemplate: Design;
  /** The design as it is when the editing is done: a colleague may have saved it meanwhile. */
  getLatest: () => Design;
  displayMode?: DisplayMode;
  onSave: (design: Design) => void;
  closeModal: () => void;
}

/**
 * Uploads the first file only, and does nothing without one. The editor hears of progress through
 * done, and a reply without an address becomes an error.
 */
const uploadImage: ImageCallback = async ([file], done) => {
  if (!file) return;
  const { attachment, error } = await uploadFile<{ attachment?: Attachment }>({
    file,
    uploadRelativePath: ATTACHMENT_ENDPOINT,
    fileKey: 'attachment',
    onUploadProgress({ loaded, total }) {
      // 50 of 200 bytes give 25, and an unknown total gives 0.
      const progress = total ? Math.round((100 * loaded) / total) : 0;
      // 100 is reported only below, together with the address. Rounding can reach it early: 995 of
      // 1000 bytes already make 100.
      if (progress < 100) done({ progress });
    },
  });
  if (!attachment?.url) throw new Error(error ?? 'Upload failed');
  done({ progress: 100, url: attachment.url });
  return attachment.url;
};

const ANY_DESIGN: Design = { body: { rows: [] } };
const ANY_EDIT = { base: ANY_DESIGN, edited: ANY_DESIGN };

/** The design editor over the whole window. */
export default function EmailTemplateEditorModalBody({
  name,
  designTemplate,
  getLatest,
  displayMode,
  onSave,
  closeModal,
}: EmailTemplateEditorProps) {
  const editor = useRef<EmailEditor>(null);
  // What the editor held right after loading, against which edits are detected. It is a ref, as
  // changing it needs no render.
  const opened = useRef(designTemplate);
  // Reads the design out of the editor. The result is returned straight after the call, so this
  // relies on saveDesign running its callback before it returns. Without a mounted editor the
  // opened design is the answer, which counts as unedited.
  const currentDesign = () => {
    let current = opened.current;
    editor.current?.saveDesign((design) => {
      current = design;
    });
    return current;
  };
  const keptName = `design of ${name}`;
  const kept = useKeptWork(keptName, ANY_EDIT);
  const isEdited = () => !isEqual(currentDesign(), opened.current);
  // Keeps the base along with the edited design, since a later merge needs to know what the edits
  // started from.
  useUnsavedWork(isEdited, {
    keep: { name: keptName, read: () => ({ base: designTemplate, edited: currentDesign() }) },
  });
  const runningUploads = useRef(0);
  const { enqueueError } = useErrorSnackbar();
  const { enqueueSnackbar } = useSnackbar();

  /** The edits on top of what a colleague has changed. If that was the same, the member hears of it. */
  function merge({ base, edited }: typeof ANY_EDIT, latest: Design) {
    if (hasConflict(base, edited, latest)) {
      enqueueSnackbar(<Translate id="edited_by_colleague" />);
    }
    return mergeEdits(base, edited, latest);
  }

  // Counts the upload before it starts and takes it off again on success or failure, so a failed
  // image doesn't block finishing.
  const upload: ImageCallback = (files, done) => {
    runningUploads.current++;
    return uploadImage(files, done).finally(() => runningUploads.current--);
  };
  const finishInputs = useFinishInputs();
  // Unfinished inputs come first, then running uploads; either one stops here with the editor
  // still open. Only then are the designs read, so that they contain what the inputs held.
  function save() {
    if (!finishInputs()) return;
    if (runningUploads.current) {
      enqueueError(<Translate id="pending_comment_uploads_error" />);
      return;
    }
    const latest = getLatest();
    const edit = { base: designTemplate, edited: currentDesign() };
    // Without edits the latest design is passed on as it is, so a colleague's save isn't replaced
    // by the older design from the opening.
    onSave(isEdited() ? merge(edit, latest) : latest);
    closeModal();
  }
  return (
    <Layout>
      <CustomEmailEditor
        ref={editor}
        displayMode={displayMode}
        onReady={({ loadDesign, registerCallback }) => {
          loadDesign(designTemplate);
          // Loading completes older designs, which is no edit.
          opened.current = currentDesign();
          // Kept edits go in after the comparison design was taken, so they still count as
          // unsaved.
          if (kept) loadDesign(merge(kept, designTemplate));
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
