import { faPlay } from '@fortawesome/free-solid-svg-icons';
import { useInterval } from 'app/_helpers/hooks/useInterval';
import { isFocusLost } from 'app/_helpers/isFocusLost';
import { Translate, useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import {
  type ComponentProps,
  type SyntheticEvent,
  useCallback,
  useEffect,
  useRef,
  useState,
} from 'react';
import { type StreamFiles, useVideoSource, type VideoSource } from './useVideoSource';

const TRACKED_EVERY_MS = 5000;

type VideoEvent = SyntheticEvent<HTMLVideoElement>;

/** Read on mount, except `autoplay`, which may change later. */
interface PlayerOptions {
  autoplay?: boolean;
  controls?: boolean;
  poster?: string;
  /** An adaptive stream first, if there is one; the plain file last. */
  sources?: VideoSource[];
  /** Captions. */
  tracks?: ComponentProps<'track'>[];
}

type VideoProps = Omit<ComponentProps<'video'>, 'onPlaying' | 'onEnded' | 'onPause'>;

interface VideoPlayerProps extends VideoProps {
  options: PlayerOptions;
  hlsFilesMap?: StreamFiles;
  onPlaying?: (event: VideoEvent) => void;
  /** Times are in seconds. */
  onEnded?: (event: VideoEvent, currentTime: number, duration: number) => void;
  onPause?: (event: VideoEvent) => void;
  /** Called every five seconds while the video plays. */
  onTrackVideoPlaying?: (currentTime: number) => void;
}

/** A video player that fills its container and supports adaptive streams. */
export default function VideoPlayer({
  options,
  hlsFilesMap,
  onPlaying,
  onEnded,
  onPause,
  onTrackVideoPlaying,
  ...video
}: VideoPlayerProps) {
  const { autoplay = false, controls, poster, sources, tracks = [] } = options;
  const player = useRef<HTMLVideoElement>(null);
  const [playing, setPlaying] = useState(false);
  const [wasStarted, setWasStarted] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const playLabel = useTranslate({ id: 'play_video' });
  useVideoSource(player, sources, hlsFilesMap);

  /** Browsers may block playback without a user gesture; the play button then reappears. */
  const play = useCallback(() => {
    player.current?.play().catch(() => setWasStarted(false));
  }, []);
  useEffect(() => {
    if (!autoplay) return;
    play();
    // The player may have replaced the button that had focus.
    if (isFocusLost()) player.current?.focus({ preventScroll: true });
  }, [autoplay, play]);

  useInterval(() => {
    if (playing && player.current) onTrackVideoPlaying?.(player.current.currentTime);
  }, TRACKED_EVERY_MS);

  return (
    <Box>
      <Video
        ref={player}
        autoPlay={autoplay}
        controls={controls}
        poster={poster}
        playsInline
        preload="metadata"
        {...video}
        onPlay={(event) => {
          setWasStarted(true);
          video.onPlay?.(event);
        }}
        onPlaying={(event) => {
          setPlaying(true);
          onPlaying?.(event);
        }}
        onEnded={(event) => {
          setPlaying(false);
          onEnded?.(event, event.currentTarget.currentTime, event.currentTarget.duration);
        }}
        onPause={(event) => {
          setPlaying(false);
          onPause?.(event);
        }}
        onError={() => setHasFailed(true)}
        // The plain file may play where its stream has failed.
        onLoadedMetadata={() => setHasFailed(false)}
      >
        {tracks.map((track) => (
          <track key={track.src} kind="captions" {...track} />
        ))}
      </Video>
      {!wasStarted && !hasFailed && (
        <PlayButton
          type="button"
          aria-label={playLabel}
          onClick={() => {
            play();
            player.current?.focus();
          }}
        >
          <Glyph icon={faPlay} />
        </PlayButton>
      )}
      {hasFailed && (
        <Failure role="alert">
          <Translate id="video_not_playable" />
        </Failure>
      )}
    </Box>
  );
}

const CORNERS = '6px';

const Box = styled.div`
  position: relative;
  width: 100%;
  height: 100%;
`;

const Video = styled.video`
  display: block;
  width: 100%;
  height: 100%;
  border-radius: ${CORNERS};
  background: black;
  &:focus:not(:focus-visible) {
    outline: none;
  }
`;

/** The triangle is shifted a little to the right, so that it looks centred. */
const PlayButton = styled.button`
  position: absolute;
  inset: 0;
  margin: auto;
  width: 5rem;
  height: 5rem;
  padding: 0 0 0 0.5rem;
  border: 0;
  background: none;
  color: white;
  font-size: 3.5rem;
  line-height: 1;
  filter: drop-shadow(0 0 0.5rem rgb(0 0 0 / 60%));
  cursor: pointer;
`;

const Failure = styled.div`
  position: absolute;
  inset: 0;
  display: flex;
  align-items: center;
  justify-content: center;
  padding: 1rem;
  border-radius: ${CORNERS};
  background: rgb(0 0 0 / 80%);
  color: white;
  text-align: center;
`;
