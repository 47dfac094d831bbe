/*
 * Offers a SCORM course through a button that opens it separately and, outside the native app,
 * also in a frame on the page. The course URL is built from the attachment, its folder and the
 * current user, so nothing can be shown until that user has loaded. While the course is still
 * being processed, a notice takes the place of both.
 */
import { openMessagingWindow, useOpenedFrame } from 'app/_helpers/openedFrames';
import { Translate, useTranslate } from 'app/_translate';
import { openExternalLink } from 'app/native/openExternalLink';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { isNative } from 'lib/bridge';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';
import { memo, useRef } from 'react';
import { type FileItem, fileDetails } from '../FileItem';
import { scormCourseUrl } from './scormCourseUrl';

const WINDOW =
  'location=no,menubar=no,resizable=no,status=no,titlebar=no,toolbar=no,top=0,left=0,width=900,height=700';

/** A SCORM course, embedded or opened in its own window. */
export const ScormPreviewViewMode = memo(function ScormPreviewViewMode({
  fileItem: { id, saved },
}: {
  fileItem: FileItem;
}) {
  const { data: student } = useUser();
  const { scormProcessing, scormFolderUrl } = fileDetails(saved);
  const frameTitle = useTranslate({ id: 'scorm_course' });
  const url = student ? scormCourseUrl({ id, folderUrl: scormFolderUrl, student }) : '';
  const frame = useRef<HTMLIFrameElement>(null);
  // Stays above the early returns, because hooks must run in the same order on each render. The
  // ref is still null while the frame is not rendered.
  useOpenedFrame(frame, url);
  if (scormProcessing) {
    return (
      <T6>
        <Translate id="scorm_processing" />
      </T6>
    );
  }
  if (!url) return null;

  // The window's name contains the attachment's id: id 7 gives `BVL_scormWindow7`, so two courses
  // don't replace each other.
  const open = () => {
    if (isNative()) openExternalLink(url);
    // A named window is reused when the course is opened again.
    else openMessagingWindow(url, `BVL_scormWindow${id}`, WINDOW);
  };
  return (
    <>
      <Button padded onClick={open}>
        <Translate id="open_scorm_course_external_window" />
      </Button>
      {!isNative() && <Course ref={frame} src={url} title={frameTitle} allowFullScreen />}
    </>
  );
});

/**
 * The height is a minimum only, and `display: block` removes the gap that an inline frame leaves
 * beneath it.
 */
const Course = styled.iframe`
  display: block;
  width: 100%;
  min-height: 300px;
  border: 0;
`;
