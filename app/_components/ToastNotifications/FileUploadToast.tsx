import { InlineFile } from 'app/_components/File/InlineFile';
import { usePrevious } from 'app/_helpers/hooks/usePrevious';
import { Translate } from 'app/_translate';
import { useSendChatAttachment } from 'app/vantor/hooks/chat/mutations/useSendChatAttachment';
import { refusalReason } from 'app/vantor/hooks/shared/isServerRejection';
import { styled, T6 } from 'lib/styling';
import { type ComponentProps, useEffect, useEffectEvent, useRef } from 'react';
import { ToastBox } from './ToastBox';
import { ToastCross } from './ToastCross';
import { useSnackbar } from './useSnackbar';

/** A chosen file; its `uuid` is also the key of its toast. */
export interface UniqueFile {
  uuid: string;
  file: File;
}

interface FileUploadToastProps extends ComponentProps<typeof ToastBox> {
  uniqueFile: UniqueFile;
  roomId: number;
}

/** Uploads one file on mount. Closes on success and stays open on failure. */
export function FileUploadToast({ uniqueFile, roomId, ...rest }: FileUploadToastProps) {
  const { uuid, file } = uniqueFile;
  const { loading, error, sendChatAttachment } = useSendChatAttachment({ roomId });
  const { closeSnackbar } = useSnackbar();

  const send = useEffectEvent(() => sendChatAttachment(file));
  // Strict mode runs effects twice, which must not upload twice.
  const hasStarted = useRef(false);
  useEffect(() => {
    if (!hasStarted.current) void send();
    hasStarted.current = true;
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
            {refusalReason(error) ?? (
              <Translate id="chat_upload_failed" defaultText="This file could not be sent." />
            )}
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
