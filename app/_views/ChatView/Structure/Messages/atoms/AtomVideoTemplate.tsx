/*
 * Shows an attached video in a player that waits for the member to start it. Without a url it
 * renders nothing.
 */
import { lazy } from 'app/_helpers/lazy';
import type { ChatAtom } from 'app/vantor/hooks/chat/ChatMessage';
import { styled } from 'lib/styling';
import { Suspense } from 'react';

/**
 * The player's code is fetched when a video is first rendered. Until then, Suspense has no
 * fallback and the box stays empty.
 */
const VideoPlayer = lazy(() => import('app/_components/VideoPlayer/VideoPlayer'));

export function AtomVideoTemplate({ atom: { url, name } }: { atom: ChatAtom }) {
  if (!url) return null;
  return (
    <Box>
      <Suspense>
        <VideoPlayer
          aria-label={name ?? undefined}
          options={{ autoplay: false, controls: true, sources: [{ src: url }] }}
        />
      </Suspense>
    </Box>
  );
}

/** A fixed height, so that the list doesn't shift when the player loads. */
const Box = styled.div`
  position: relative;
  max-width: 20rem;
  height: 12rem;
  margin: 0.25rem 0;
  overflow: hidden;
  border-radius: 0.375rem;
`;
