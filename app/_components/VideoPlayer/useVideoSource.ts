import { useLatest } from 'app/_helpers/hooks/useLatest';
import { type RefObject, useEffect, useState } from 'react';

export interface VideoSource {
  src: string;
  type?: string;
}

/** The addresses that a stream gives its files, with those to fetch in their place. */
export type StreamFiles = Record<string, string>;

const STREAM_TYPE = 'application/x-mpegURL';

type Engine = typeof import('hls.js/light').default;

/** What a player without the streaming engine gets: the plain file, which stands last, if it comes safely. */
const withoutEngine = (sources: VideoSource[]) => {
  const last = sources.at(-1)?.src;
  return last?.startsWith('https') ? last : sources[0]?.src;
};

/**
 * Gives a player the sources that it was made with. The engine for adaptive streams comes on demand; when
 * a stream breaks down, the plain file takes over.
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
    const play = (address = '') => {
      video.src = address;
    };
    const [first] = sources;
    if (first?.type !== STREAM_TYPE) return play(withoutEngine(sources));

    const stream = (Hls: Engine) => {
      if (!Hls.isSupported()) return play(withoutEngine(sources));
      const engine = new Hls({
        xhrSetup: (request, address) =>
          request.open('GET', files.current[address] ?? address, true),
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
    import('hls.js/light').then(
      ({ default: Hls }) => isWanted && stream(Hls),
      () => isWanted && play(withoutEngine(sources)),
    );
    return () => {
      isWanted = false;
      stop();
    };
  }, [player, sources, files]);
}
