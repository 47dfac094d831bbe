import parse, {
  attributesToProps,
  type DOMNode,
  domToReact,
  Element,
  Text,
} from 'html-react-parser';
import { createElement, Fragment, type ReactNode } from 'react';
import { ColoredElement } from './ColoredElement';
import { ContentLink } from './ContentLink';
import { filterHTML } from './filterHTML';
import { findLinks } from './findLinks';
import { type InlineAttachment, pictureSize, resolveInlineImage } from './resolveInlineImage';
import { StoredAnchor } from './StoredAnchor';
import { type Piece, splitText } from './splitText';
import { PlayerFrame, VideoEmbed } from './VideoEmbed';
import { recogniseVideo } from './videos';
import { WideContent } from './WideContent';
import { HashtagChip, MentionChip } from './WordChips';

/** Players follow the content, or stand where the address of their video was. */
export type LinkMode = 'append' | 'inline';

interface ParsedHTML {
  elements: ReactNode;
  /** Linked addresses in the order of their first appearance, for the players after the content. */
  embedLinks: string[];
}

type Attachments = readonly InlineAttachment[] | null | undefined;

const CHOSEN_COLOR = /(?:^|[;\s-])(?:color|background)\s*:/i;

/** Readers ask the server for each name, so a text with thousands of links would keep both of them busy. */
const MOST_NAMED = 100;

/** Elements side by side. What is parsed never changes, so none of them needs a key. */
const row = (elements: ReactNode[]) => createElement(Fragment, null, ...elements);

const lineBreak = <br />;
const withLineBreaks = (text: string) =>
  text.split(/(\n)/).map((part) => (part === '\n' ? lineBreak : part));

function drawPiece(piece: Piece, isNamed: boolean, mode?: LinkMode): ReactNode {
  switch (piece.type) {
    case 'hashtag':
      return <HashtagChip tag={piece.tag} />;
    case 'mention':
      return <MentionChip text={piece.text} />;
    case 'link':
      return mode === 'inline' && recogniseVideo(piece.url) ? (
        <VideoEmbed url={piece.url} />
      ) : (
        <ContentLink url={piece.url} text={piece.text} isNamed={isNamed} />
      );
    default:
      return row(withLineBreaks(piece.text));
  }
}

function readHTML(html: string, attachments: Attachments, mode?: LinkMode): ParsedHTML {
  const embedLinks = new Set<string>();

  const drawText = (text: string) => {
    if (!text.trim()) return undefined;
    const pieces = splitText(text, Boolean(mode)).map((piece) => {
      if (piece.type === 'link') embedLinks.add(piece.url);
      return drawPiece(piece, embedLinks.size <= MOST_NAMED, mode);
    });
    return row(pieces);
  };

  const drawImage = (node: DOMNode) => {
    if (!(node instanceof Element) || node.name !== 'img') return undefined;
    const { attribs } = node;
    return (
      resolveInlineImage(attribs, attachments) ?? <img alt="" {...attributesToProps(attribs)} />
    );
  };

  const drawAnchor = ({ attribs, children }: Element) => {
    const [link] = findLinks(attribs.href ?? '');
    if (link) embedLinks.add(link.url);
    return (
      <StoredAnchor {...attributesToProps(attribs)}>
        {domToReact(children as DOMNode[], { replace: drawImage })}
      </StoredAnchor>
    );
  };

  const drawColored = ({ name, attribs, children }: Element) => {
    const { style = {}, ...props } = attributesToProps(attribs);
    return (
      <ColoredElement name={name} style={style} {...props}>
        {children.length > 0 ? domToReact(children as DOMNode[], { replace: draw }) : undefined}
      </ColoredElement>
    );
  };

  const drawCode = ({ attribs, children }: Element) => (
    <WideContent as="pre" {...attributesToProps(attribs)}>
      {domToReact(children as DOMNode[])}
    </WideContent>
  );

  const drawTable = ({ attribs, children }: Element) => (
    <WideContent>
      <table {...attributesToProps(attribs)}>
        {domToReact(children as DOMNode[], { replace: draw })}
      </table>
    </WideContent>
  );

  const draw = (node: DOMNode) => {
    if (node instanceof Text) return drawText(node.data);
    if (!(node instanceof Element)) return undefined;
    if (node.name === 'pre') return drawCode(node);
    if (node.name === 'table') return drawTable(node);
    if (node.name === 'a') return drawAnchor(node);
    if (node.name === 'iframe') return <PlayerFrame {...attributesToProps(node.attribs)} />;
    if (node.name === 'img') return drawImage(node);
    return CHOSEN_COLOR.test(node.attribs.style ?? '') ? drawColored(node) : undefined;
  };

  const elements = parse(filterHTML(html), { replace: draw });
  return { elements, embedLinks: mode === 'append' ? [...embedLinks] : [] };
}

const MOST_KEPT = 2000;
const parsed = new Map<string, ParsedHTML>();

/**
 * Stored HTML as elements. Lists draw the same texts again and again, so each is read once; what was
 * read holds nothing of the place where it is shown.
 */
export function parseContent(html: string, attachments?: Attachments, mode?: LinkMode): ParsedHTML {
  const files = attachments?.map((file) => [file.id, file.url, pictureSize(file)]);
  const key = JSON.stringify([mode, files, html]);
  const known = parsed.get(key) ?? readHTML(html, attachments, mode);
  // The latest stand last, so the first is the one that nobody has asked for in the longest time.
  parsed.delete(key);
  parsed.set(key, known);
  const [oldest] = parsed.keys();
  if (parsed.size > MOST_KEPT && oldest) parsed.delete(oldest);
  return known;
}
