/** Replies to the sender's origin only, in case its window has navigated elsewhere since. */
export const reply = ({ source, origin }: MessageEvent, data: object) =>
  source?.postMessage(data, { targetOrigin: origin });
