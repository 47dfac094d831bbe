import { secondsNow } from '../clock';
import { storeImage } from '../demo/images';
import type { Engine } from '../engine';
import type { Store } from '../store';
import type { Attachment } from '../store/attachments';
import { fileAt } from '../store/files';
import { videoSize } from './videoSize';

const PROCESSING_SECONDS = 3;

/** The platform has no video decoder, so generated pictures take the place of frames. */
const STILLS = ['tea rows', 'blue glass', 'tarn at dawn'] as const;

export function startProcessing(store: Store, video: Attachment): void {
  video.typeSpecificProps.processing = true;
  store.videosDue.set(video.id, secondsNow() + PROCESSING_SECONDS);
}

/** Gives the videos that are due their size and thumbnails, and announces them. */
export function finishProcessing({ store, events }: Engine, now: number): void {
  for (const [id, dueAt] of store.videosDue) {
    if (dueAt > now) continue;
    store.videosDue.delete(id);
    const video = store.attachments.get(id);
    const file = video && fileAt(store, video.url);
    if (!video || !file) continue;
    const thumbnails = STILLS.map((scene) => storeImage(store, [scene]));
    Object.assign(video.typeSpecificProps, videoSize(file.read()), {
      processing: false,
      thumbnails,
    });
    video.thumbnailUrl ??= thumbnails[0] ?? null;
    events.publish('attachmentDoneProcessing', video);
  }
}
