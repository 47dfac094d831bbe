import styled from '@emotion/styled';
import { neutral } from 'lib/theme/themed';
import { useParsedContentContext } from './ParsedContentContext';

export function HashtagChip({ tag }: { tag: string }) {
  const { onHashtagClick } = useParsedContentContext();
  return (
    <Hashtag {...buttonProps(onHashtagClick, tag)}>
      #<Gap> </Gap>
      {tag}
    </Hashtag>
  );
}

export function MentionChip({ text }: { text: string }) {
  const { onInlineMentionClick } = useParsedContentContext();
  return <Mention {...buttonProps(onInlineMentionClick, text)}>{text}</Mention>;
}

/** Props that turn a chip into a button. Without a handler (in an email) it stays a span. */
const buttonProps = (onSelect: ((word: string) => void) | undefined, word: string) =>
  onSelect ? ({ as: 'button', type: 'button', onClick: () => onSelect(word) } as const) : undefined;

const Pill = styled.span`
  display: inline-block;
  border: 0;
  border-radius: 0.375rem;
  color: inherit;
  font: inherit;
  font-size: 0.75rem;
  font-weight: bold;
  text-align: inherit;
  user-select: text;
  &:is(button) {
    cursor: pointer;
  }
`;

const Hashtag = styled(Pill)`
  margin: 0 0.25rem 0.25rem;
  padding: 0 0.5rem 0.125rem;
  background: ${neutral(200)};
`;

/** Is no part of the word, so a copy leaves it out. */
const Gap = styled.span`
  display: inline-block;
  white-space: pre;
  user-select: none;
`;

const Mention = styled(Pill)`
  padding: 0.125rem 0.25rem;
  background: ${neutral(50)};
`;
