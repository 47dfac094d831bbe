import { useOpenedFrame } from 'app/_helpers/openedFrames';
import { getPluginUrl } from 'app/_helpers/pluginLinkUtils';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { FramedPageOptions } from 'app/vantor/hooks/plugins/query/PluginOptions';
import { styled, T5 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { withScheme } from 'lib/url';
import { type ComponentProps, useRef } from 'react';

/**
 * The URL of the plugin's page; empty if it is missing or invalid. A URL that leads to the app
 * itself would nest home screens without end: "tea" does, as a relative path.
 */
export function framedPageUrl(options?: Partial<FramedPageOptions> | null) {
  const baseUrl = withScheme(options?.url ?? '');
  const isComplete = /^\s*(https?:|\/)/i.test(baseUrl);
  // Only a parent of the same origin makes `frameElement` readable.
  if (!isComplete || window.frameElement) return '';
  return getPluginUrl({ baseUrl, sendSession: options?.sendSession });
}

/** A plugin's page, which may send messages to the app. Fills its container. */
export function PluginFrame({ src, ...rest }: ComponentProps<'iframe'> & { src: string }) {
  const { translate } = useTranslation();
  const frame = useRef<HTMLIFrameElement>(null);
  useOpenedFrame(frame, src);
  return <Frame ref={frame} src={src} title={translate('framed_home')} {...rest} />;
}

export const InvalidUrl = styled(T5)`
  padding: 2rem 1rem;
  color: ${neutral(600)};
  text-align: center;
`;

const Frame = styled.iframe`
  display: block;
  width: 100%;
  height: 100%;
  border: 0;
`;
