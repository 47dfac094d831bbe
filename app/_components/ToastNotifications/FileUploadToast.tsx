import { InlineFile } from 'app/_components/File/InlineFile';
import { usePrevious } from 'app/_helpers/hooks/usePrevious';
import { Translate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';
import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { ToastBox } from './ToastBox';
import { ToastCross } from './ToastCross';
import { useSnackbar } from './useSnackbar';

/** A chosen file; its `uuid` is also the key of its toast. */
export interface UniqueFile {
  uuid: string;
  file: File;
}

/** The upload into one chat, with the state of its last run. */
export interface ChatUpload {
  loading: boolean;
  error: unknown;
  sendChatAttachment: (file: File) => unknown;
}

interface FileUploadToastProps extends ComponentProps<typeof ToastBox> {
  uniqueFile: UniqueFile;
  upload: ChatUpload;
}

/** Uploads one file on mount. Closes on success and stays open on failure. */
export function FileUploadToast({ uniqueFile, upload, ...rest }: FileUploadToastProps) {
  const { uuid, file } = uniqueFile;
  const { loading, error, sendChatAttachment } = upload;
  const { closeSnackbar } = useSnackbar();

  const send = useEffectEvent(() => sendChatAttachment(file));
  useEffect(() => {
    send();
  }, []);

  const wasLoading = usePrevious(loading);
  const hasArrived = wasLoading && !loading && !error;
  useEffect(() => {
    if (hasArrived) closeSnackbar(uuid);
  }, [hasArrived, closeSnackbar, uuid]);

  const hasFailed = Boolean(error) && !loading;
  return (
    <Box boxWidth="100%" role={hasFailed ? 'alert' : 'status'} {...rest}>
      <File>
        <InlineFile file={file} uploading={loading} />
        {hasFailed && (
          <Failure>
            <Translate id="chat_upload_failed" defaultText="This file could not be sent." />
          </Failure>
        )}
      </File>
      {hasFailed && <ToastCross id={uuid} />}
    </Box>
  );
}

const Box = styled(ToastBox)`
  position: relative;
  top: 6rem;
  border: 0;
`;

const File = styled.div`
  flex: 1;
  min-width: 0;
`;

const Failure = styled(T6)`
  display: block;
  padding: 0 0.5rem 0.5rem;
`;
