import styled from '@emotion/styled';
import { type ComponentProps, memo } from 'react';
import { playerAddress, recogniseVideo } from './videos';

const TITLES = { youtube: 'YouTube Video', vimeo: 'Vimeo Video' };

/** The player of a linked video, or nothing for an address that leads to no video. */
export const VideoEmbed = memo(function VideoEmbed({ url }: { url: string }) {
  const video = recogniseVideo(url);
  if (!video) return null;
  return (
    <Box hasSpaceAbove={video.provider === 'youtube'}>
      <PlayerFrame src={playerAddress(video)} width="100%" height="325" allowFullScreen />
    </Box>
  );
});

/** A provider's player; it loads when it comes near the screen. */
export function PlayerFrame({ src = '', ...props }: ComponentProps<'iframe'>) {
  const { provider = 'youtube' } = recogniseVideo(src) ?? {};
  return <Frame loading="lazy" title={TITLES[provider]} src={src} {...props} />;
}

// Inline elements, because a player may stand in the middle of a paragraph.
const Box = styled('span', {
  shouldForwardProp: (name) => name !== 'hasSpaceAbove',
})<{ hasSpaceAbove: boolean }>`
  display: block;
  max-width: 36rem;
  padding-top: ${({ hasSpaceAbove }) => (hasSpaceAbove ? '1.2rem' : 0)};
`;

const Frame = styled.iframe`
  max-width: 100%;
  border: 0;
  border-radius: 0.375rem;
`;
