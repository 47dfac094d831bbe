/*
 * Maps posts to blocks inside one themed box. The settings serve twice: whole for the settings
 * provider, and their theme for Emotion. Optional post fields become empty strings or lists here,
 * so a block doesn't have to handle null.
 */
import { ThemeProvider } from '@emotion/react';
import styled from '@emotion/styled';
import { StaticSettingsProvider } from 'lib/settings/StaticSettingsProvider';
import type { LoadedSettings } from 'lib/settings/types';
import { neutral, themeOf, white } from 'lib/theme/themed';
import type { NewsletterPost } from './NewsletterPost';
import { NewsletterPostBlock } from './NewsletterPostBlock';

interface NewsletterPostListProps {
  posts: readonly NewsletterPost[];
  settings: LoadedSettings;
}

/** The posts of a newsletter. Brings its own providers, since it is rendered outside the app. */
export function NewsletterPostList({ posts, settings }: NewsletterPostListProps) {
  const { domain_name = '', app_icon_url = '', cdn_url } = settings.app;
  // The body's type is unknown, so it is converted: a missing or null value at any level gives '',
  // while a number such as 0 becomes "0".
  return (
    <StaticSettingsProvider settings={settings}>
      <ThemeProvider theme={settings.theme}>
        <Box>
          {posts.map(({ id, content: { title, form, attachments }, user }) => (
            <NewsletterPostBlock
              key={id}
              postId={id}
              postTitle={title ?? ''}
              postBody={String(form?.body?.value ?? '')}
              postUser={user}
              inlineAttachments={attachments ?? []}
              appDomainName={domain_name}
              appIconUrl={app_icon_url}
              cdnUrl={cdn_url}
            />
          ))}
        </Box>
      </ThemeProvider>
    </StaticSettingsProvider>
  );
}

/**
 * Reads its colours and font from the theme, so it must stay inside `ThemeProvider`.
 */
const Box = styled.div`
  max-width: 600px;
  padding: 0.5rem;
  border-radius: 0.375rem;
  background: ${white};
  color: ${neutral(600)};
  font-family: ${(props) => themeOf(props).font.family};
  font-style: ${(props) => themeOf(props).font.style};
`;
