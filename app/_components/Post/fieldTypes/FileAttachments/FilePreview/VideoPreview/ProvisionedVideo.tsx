/*
 * Plays an attachment's video in a player that is loaded on demand. A video with a stream URL but
 * no signed files first shows a still; a click fetches the attachment, and its fresh details
 * replace the local state, which swaps the still for a player that starts by itself. A video
 * without a stream goes straight to the player. View time is reported during playback, and
 * reaching the end can mark a post as completed.
 */
import { faPlay } from '@fortawesome/free-solid-svg-icons';
import { lazy } from 'app/_helpers/lazy';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useLazyAttachment } from 'app/vantor/hooks/attachments/useLazyAttachment';
import { useMarkTrainingCompleted } from 'app/vantor/hooks/posts/mutations/useMarkTrainingCompleted';
import { useTrackUserVideoViewTime } from 'app/vantor/hooks/tracking/mutations/useTrackUserVideoViewTime';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { Suspense, useMemo, useState } from 'react';
import { type FileDetails, fileDetails } from '../../FileItem';

const VideoPlayer = lazy(() => import('app/_components/VideoPlayer'));

const PLAY_DELAY_MS = 100;

/** Maps each stream file's unsigned URL, as used in the playlist, to its signed URL. */
const streamFiles = (files: string[][] = []): Record<string, string> =>
  Object.fromEntries(files.flat().map((url) => [url.split('?')[0], url]));

interface ProvisionedVideoProps {
  src: string;
  attachmentId: number;
  /** The post to mark as completed when the video is watched to the end. */
  postId?: number;
  selectedThumbnail?: string;
  typeSpecificProps: FileDetails;
}

/** A video with captions. A stream's signed URLs are fetched when the user clicks play. */
export function ProvisionedVideo({
  src,
  attachmentId,
  postId,
  selectedThumbnail,
  typeSpecificProps,
}: ProvisionedVideoProps) {
  // Copied into state, so that updates to the attachment don't interrupt playback.
  const [details, setDetails] = useState(typeSpecificProps);
  const [autoplay, setAutoplay] = useState(false);
  const { getAttachment, loading } = useLazyAttachment();
  const { trackUserVideoViewTime } = useTrackUserVideoViewTime({ atomId: attachmentId });
  const { markCompleted } = useMarkTrainingCompleted();
  const { translate } = useTranslation();
  // For example, "a.ts?sig=1" is stored under the key "a.ts". The memo keeps the same object
  // between renders until the file list changes.
  const files = useMemo(() => streamFiles(details.hlsFiles), [details.hlsFiles]);

  // An empty map means that the signed URLs have not been fetched. If the fetched details have
  // none either, this branch applies again and the still remains.
  if (details.hlsUrl && !Object.keys(files).length) {
    const play = async () => {
      // A failed request is turned into undefined, so the still stays in place and can be clicked
      // again.
      const result = await getAttachment({ attachmentId }).catch(() => undefined);
      if (!result) return;
      // Both updates happen in one callback and are rendered together, so the player mounts with
      // `autoplay` already true.
      setTimeout(() => {
        setDetails(fileDetails(result.getAttachment));
        setAutoplay(true);
      }, PLAY_DELAY_MS);
    };
    return (
      <Still type="button" aria-label={translate('play_video')} aria-busy={loading} onClick={play}>
        {selectedThumbnail && <img src={selectedThumbnail} alt={translate('video_preview')} />}
        <Round>
          <Glyph icon={faPlay} />
        </Round>
      </Still>
    );
  }

  const file = { src };
  // The stream comes first and the plain file second, as the fallback for a player that can't use
  // the stream. Without a stream, the file is the single source. Each subtitle's language serves
  // as both its code and its label.
  const options = {
    autoplay,
    controls: true,
    poster: selectedThumbnail,
    sources: details.hlsUrl
      ? [{ src: details.hlsUrl, type: 'application/x-mpegURL' }, file]
      : [file],
    tracks: details.subtitles?.map(({ file: url, type: language }) => ({
      src: url,
      kind: 'captions' as const,
      srcLang: language,
      label: language,
    })),
  };
  // Keyed by the thumbnail, so that choosing another one mounts a new player with the new poster.
  return (
    <Suspense>
      <VideoPlayer
        key={selectedThumbnail}
        options={options}
        hlsFilesMap={files}
        onPlay={({ currentTarget }) => trackUserVideoViewTime(currentTarget.currentTime)}
        onTrackVideoPlaying={trackUserVideoViewTime}
        onEnded={(_, currentTime, duration) => {
          trackUserVideoViewTime();
          // Requires a post and a position at or past the duration: ending at 58 of 60 seconds
          // marks nothing.
          if (postId && currentTime >= duration) markCompleted({ postId });
        }}
      />
    </Suspense>
  );
}

/**
 * The minimum height keeps the button usable when there is no thumbnail to give it a size.
 */
const Still = styled.button`
  position: relative;
  display: block;
  padding: 0;
  width: 100%;
  height: 100%;
  min-height: 10rem;
  border: 0;
  background: black;
  color: white;
  cursor: pointer;

  img {
    display: block;
    width: 100%;
    height: 100%;
    object-fit: contain;
  }
`;

/**
 * `inset: 0` with auto margins and a fixed size centres the circle over the still.
 */
const Round = styled.span`
  position: absolute;
  inset: 0;
  display: grid;
  place-items: center;
  margin: auto;
  width: 4rem;
  height: 4rem;
  border-radius: 50%;
  background: rgb(0 0 0 / 60%);
  font-size: 1.75rem;
`;
