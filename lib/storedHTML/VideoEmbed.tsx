import styled from '@emotion/styled';
import { type ComponentProps, memo } from 'react';
import { playerUrl, recogniseVideo } from './videos';

const TITLES = { youtube: 'YouTube Video', vimeo: 'Vimeo Video' };

/** Embeds the player for a video URL. Renders nothing for other URLs. */
export const VideoEmbed = memo(function VideoEmbed({ url }: { url: string }) {
  const video = recogniseVideo(url);
  if (!video) return null;
  return (
    <Box hasSpaceAbove={video.provider === 'youtube'}>
      <PlayerFrame src={playerUrl(video)} width="100%" height="325" allowFullScreen />
    </Box>
  );
});

/** A lazily loaded video player iframe. */
export function PlayerFrame({ src = '', ...props }: ComponentProps<'iframe'>) {
  const { provider = 'youtube' } = recogniseVideo(src) ?? {};
  return <Frame loading="lazy" title={TITLES[provider]} src={src} {...props} />;
}

// A span, because a player may be nested inside a `<p>`.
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
