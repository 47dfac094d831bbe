import { useLatest } from 'app/_helpers/hooks/useLatest';
import { inTime } from 'lib/missingScript';
import { type RefObject, useEffect, useState } from 'react';

export interface VideoSource {
  src: string;
  type?: string;
}

/** Maps the file URLs in a stream's playlist to the URLs to fetch instead. */
export type StreamFiles = Record<string, string>;

const STREAM_TYPE = 'application/x-mpegURL';

type Engine = typeof import('hls.js/light').default;

/** Without the HLS engine: the plain file (listed last) if it is HTTPS, else the first source. */
const withoutEngine = (sources: VideoSource[]) => {
  const last = sources.at(-1)?.src;
  return last?.startsWith('https') ? last : sources[0]?.src;
};

/**
 * Attaches the initial sources to a video element. The HLS engine loads on demand; after a fatal
 * stream error, playback falls back to the plain file.
 */
export function useVideoSource(
  player: RefObject<HTMLVideoElement | null>,
  givenSources: VideoSource[] = [],
  streamFiles: StreamFiles = {},
) {
  const [sources] = useState(givenSources);
  const files = useLatest(streamFiles);

  useEffect(() => {
    const video = player.current;
    if (!video) return;
    const play = (url = '') => {
      video.src = url;
    };
    const [first] = sources;
    if (first?.type !== STREAM_TYPE) return play(withoutEngine(sources));

    const stream = (Hls: Engine) => {
      if (!Hls.isSupported()) return play(withoutEngine(sources));
      const engine = new Hls({
        xhrSetup: (request, url) =>
          request.open('GET', files.current[url.replace(/\?.*/, '')] ?? url, true),
      });
      engine.on(Hls.Events.ERROR, (_, { fatal }) => {
        if (!fatal) return;
        engine.destroy();
        play(sources.at(-1)?.src);
      });
      engine.loadSource(first.src);
      engine.attachMedia(video);
      stop = () => engine.destroy();
    };
    let isWanted = true;
    let stop = () => {};
    void inTime(import('hls.js/light'), undefined)
      .catch(() => undefined)
      .then((module) => {
        if (!isWanted) return;
        if (module) stream(module.default);
        else play(withoutEngine(sources));
      });
    return () => {
      isWanted = false;
      stop();
    };
  }, [player, sources, files]);
}
