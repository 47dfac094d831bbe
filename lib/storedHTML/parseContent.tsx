import parse, {
  attributesToProps,
  type DOMNode,
  domToReact,
  Element,
  Text,
} from 'html-react-parser';
import {
  type ComponentProps,
  createElement,
  type ElementType,
  Fragment,
  type ReactElement,
  type ReactNode,
} from 'react';
import { ColoredElement } from './ColoredElement';
import { ContentLink } from './ContentLink';
import { filterHTML } from './filterHTML';
import { findLinks } from './findLinks';
import { inProportion } from './inProportion';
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

/** Draws a node in its own way, or leaves it as it is. */
type Rule = (node: DOMNode) => ReactElement | undefined;

const isColored = (node: DOMNode): node is Element =>
  node instanceof Element && CHOSEN_COLOR.test(node.attribs.style ?? '');

/** An element with its attributes, and its content by a rule. */
function drawAs(type: ElementType, element: Element, replace: Rule) {
  const props = attributesToProps(element.attribs);
  const { children } = element;
  const content = children.length > 0 ? domToReact(children as DOMNode[], { replace }) : undefined;
  return isColored(element)
    ? createElement(ColoredElement, { ...props, type }, content)
    : createElement(type, props, content);
}

const drawColored = (node: DOMNode, replace: Rule) =>
  isColored(node) ? drawAs(node.name as ElementType, node, replace) : undefined;

const CodeBlock = (props: ComponentProps<'figure'>) => <WideContent as="pre" {...props} />;
const drawInCode: Rule = (node) => drawColored(node, drawInCode);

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

  const drawImage = ({ attribs }: Element) =>
    resolveInlineImage(attribs, attachments) ?? (
      <img alt="" {...inProportion(attributesToProps(attribs))} />
    );

  const drawInAnchor: Rule = (node) =>
    node instanceof Element && node.name === 'img'
      ? drawImage(node)
      : drawColored(node, drawInAnchor);

  const drawAnchor = (anchor: Element) => {
    const [link] = findLinks(anchor.attribs.href ?? '');
    if (link) embedLinks.add(link.url);
    return drawAs(StoredAnchor, anchor, drawInAnchor);
  };

  const draw: Rule = (node) => {
    if (node instanceof Text) return drawText(node.data);
    if (!(node instanceof Element)) return undefined;
    if (node.name === 'pre') return drawAs(CodeBlock, node, drawInCode);
    if (node.name === 'table') return <WideContent>{drawAs('table', node, draw)}</WideContent>;
    if (node.name === 'a') return drawAnchor(node);
    if (node.name === 'iframe') return <PlayerFrame {...attributesToProps(node.attribs)} />;
    if (node.name === 'img') return drawImage(node);
    return drawColored(node, draw);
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
