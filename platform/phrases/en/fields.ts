/** The fields of a post, and what hangs on it. */
export const fields = {
  call: 'Call',
  download_all_files: 'Download all files',
  download_file: 'Download file',
  download_image: 'Download image',
  download_original_video: 'Download original video',
  download_video_stats: 'Download who watched the video',
  hashtags: 'Hashtags',
  mentions: 'Mentions',
  open_scorm_course_external_window: 'Open the course in a window',
  pdf_preview: 'Look into the document',
  play_video: 'Play the video',
  share_video: 'Share the video',
  sms: 'Text message',
};
