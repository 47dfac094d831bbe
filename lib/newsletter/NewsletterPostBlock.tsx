/*
 * Lays out one post from its props alone, keeping no state: title, author, text, then the
 * remaining files. The full file list goes to `ParsedContent`, which may need an embedded file to
 * show an image, while a filtered copy feeds the list below. A solid rule closes the block,
 * whether or not files are listed.
 */
import styled from '@emotion/styled';
import { decodeHTML } from 'lib/decodeHTML';
import { ParsedContent } from 'lib/storedHTML/ParsedContent';
import { T3 } from 'lib/theme/textStyles';
import { neutral } from 'lib/theme/themed';
import { NewsletterAttachmentItem } from './NewsletterAttachmentItem';
import { NewsletterAuthorRow } from './NewsletterAuthorRow';
import type { NewsletterAttachment, NewsletterAuthor } from './NewsletterPost';

interface NewsletterPostBlockProps {
  postId: number;
  postTitle: string;
  /** Stored HTML. */
  postBody: string;
  postUser: NewsletterAuthor;
  /** All of the post's files. Those that aren't embedded in the text are listed below it. */
  inlineAttachments: readonly NewsletterAttachment[];
  appDomainName: string;
  appIconUrl: string;
  cdnUrl?: string;
}

/** A post in a newsletter. Only its files link to the app. */
export function NewsletterPostBlock({
  postId,
  postTitle,
  postBody,
  postUser,
  inlineAttachments,
  appDomainName,
  appIconUrl,
  cdnUrl,
}: NewsletterPostBlockProps) {
  // A missing, null or false `inline` counts as not embedded. If nothing is left, both the dashed
  // rule and the link are omitted.
  const listed = inlineAttachments.filter(({ inline }) => !inline);
  return (
    <Block>
      <Title>{decodeHTML(postTitle)}</Title>
      <NewsletterAuthorRow user={postUser} cdnUrl={cdnUrl} />
      <Body>
        <ParsedContent
          textContent={postBody}
          inlineAttachments={inlineAttachments}
          shouldEmbedLinks="inline"
          appDomainName={appDomainName}
          appIconUrl={appIconUrl}
        />
      </Body>
      {listed.length > 0 && (
        <>
          <Rule style={{ borderTopStyle: 'dashed' }} />
          <PostLink
            href={`https://${appDomainName}/posts/${postId}`}
            target="_blank"
            rel="noreferrer"
          >
            {listed.map((attachment) => (
              <NewsletterAttachmentItem key={attachment.id} attachment={attachment} />
            ))}
          </PostLink>
        </>
      )}
      <Rule />
    </Block>
  );
}

const Block = styled.div`
  padding: 1rem 0;
`;

const Title = styled(T3)`
  display: flex;
  color: ${neutral(600)};
  overflow-wrap: anywhere;
`;

const Body = styled.div`
  padding: 0.5rem 0;

  /* Nothing would remove the background that images have while they load. */
  img {
    background: none;
  }
`;

const PostLink = styled.a`
  color: ${neutral(500)};
  text-decoration: none;
`;

/**
 * `border: 0` has to precede `border-top`, or it would erase the line. The dashed variant
 * overrides only the style, so width and colour stay the same.
 */
const Rule = styled.hr`
  height: 0.0625rem;
  margin: 0.5rem 0;
  padding: 0;
  border: 0;
  border-top: 1px solid ${neutral(400)};
`;
