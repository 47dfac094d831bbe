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
import { jsxs } from 'react/jsx-runtime';
import { ColoredElement } from './ColoredElement';
import { ContentLink } from './ContentLink';
import { describeImage } from './describeImage';
import { filterHTML } from './filterHTML';
import { findLinks } from './findLinks';
import { type InlineAttachment, imageSize, resolveInlineImage } from './resolveInlineImage';
import { StoredAnchor } from './StoredAnchor';
import { type Piece, splitText } from './splitText';
import { turnsOften } from './turnsOften';
import { PlayerFrame, VideoEmbed } from './VideoEmbed';
import { recogniseVideo } from './videos';
import { WideContent } from './WideContent';
import { HashtagChip, MentionChip } from './WordChips';
import { withAspectRatio } from './withAspectRatio';

/** Whether video players are appended after the content or replace their URL. */
export type LinkMode = 'append' | 'inline';

interface ParsedHTML {
  elements: ReactNode;
  /** Linked URLs in order of first appearance, for the appended players. */
  embedLinks: string[];
}

type Attachments = readonly InlineAttachment[] | null | undefined;

const CHOSEN_COLOR = /(?:^|[;\s-])(?:color|background)\s*:/i;

/** Each link's name costs a request, and each player a page: the links after these are only links. */
const MAX_RICH_LINKS = 100;
/** Of lines, links and chips in one text. More would keep a browser busy, and are shown as they are. */
const MAX_PIECES = 10_000;

/**
 * Wraps elements in a fragment. Parsed content is static, so they need no keys. As arguments of
 * `createElement`, the lines of a very long text would overflow the call stack.
 */
const row = (elements: ReactNode[]) => jsxs(Fragment, { children: elements });

const LONG_WORD = /(\S{200}\p{M}*)/u;
const LONG_PART = /(.{200}\p{M}*)/su;
const wordBreak = <wbr />;
const withBreaks = (text: string, after: RegExp) =>
  row(text.split(after).flatMap((part) => [part, wordBreak]));
/**
 * Browsers need minutes to find the lines in a word of half a million letters, or to order those of a
 * text that keeps changing its direction.
 */
function breakable(text: string) {
  if (turnsOften(text)) return <bdo dir="ltr">{withBreaks(text, LONG_PART)}</bdo>;
  return LONG_WORD.test(text) ? withBreaks(text, LONG_WORD) : undefined;
}

const lineBreak = <br />;
const withLineBreaks = (text: string) =>
  text.split(/(\n)/).map((part) => (part === '\n' ? lineBreak : (breakable(part) ?? part)));

function renderPiece(piece: Piece, isRich: boolean, mode?: LinkMode): ReactNode {
  switch (piece.type) {
    case 'hashtag':
      return <HashtagChip tag={piece.tag} />;
    case 'mention':
      return <MentionChip text={piece.text} />;
    case 'link':
      return mode === 'inline' && isRich && recogniseVideo(piece.url) ? (
        <VideoEmbed url={piece.url} />
      ) : (
        <ContentLink url={piece.url} text={piece.text} isNamed={isRich} />
      );
    default:
      return row(withLineBreaks(piece.text));
  }
}

/** Returns a replacement for a node, or undefined for the default rendering. */
type Rule = (node: DOMNode) => ReactElement | undefined;

const isColored = (node: DOMNode): node is Element =>
  node instanceof Element && CHOSEN_COLOR.test(node.attribs.style ?? '');

/** Renders an element as `type` with the same attributes, applying `replace` to its children. */
function renderAs(type: ElementType, element: Element, replace: Rule) {
  const props = attributesToProps(element.attribs);
  const { children } = element;
  const content = children.length > 0 ? domToReact(children as DOMNode[], { replace }) : undefined;
  return isColored(element)
    ? createElement(ColoredElement, { ...props, type }, content)
    : createElement(type, props, content);
}

const renderColored = (node: DOMNode, replace: Rule) =>
  isColored(node) ? renderAs(node.name as ElementType, node, replace) : undefined;

const CodeBlock = (props: ComponentProps<'figure'>) => <WideContent as="pre" {...props} />;
const renderInCode: Rule = (node) =>
  node instanceof Text ? breakable(node.data) : renderColored(node, renderInCode);

function readHTML(html: string, attachments: Attachments, mode?: LinkMode): ParsedHTML {
  const embedLinks = new Set<string>();
  let pieceCount = 0;

  const renderText = (text: string) => {
    if (!text.trim()) return undefined;
    const pieces = splitText(text, Boolean(mode));
    pieceCount += pieces.length + text.split('\n').length;
    if (pieceCount > MAX_PIECES) return breakable(text);
    return row(
      pieces.map((piece) => {
        if (piece.type === 'link') embedLinks.add(piece.url);
        return renderPiece(piece, embedLinks.size <= MAX_RICH_LINKS, mode);
      }),
    );
  };

  const renderImage = ({ attribs }: Element) =>
    resolveInlineImage(attribs, attachments) ?? (
      <img alt="" {...withAspectRatio(attributesToProps(attribs))} />
    );

  const renderInAnchor: Rule = (node) => {
    if (node instanceof Text) return breakable(node.data);
    return node instanceof Element && node.name === 'img'
      ? renderImage(node)
      : renderColored(node, renderInAnchor);
  };

  const renderAnchor = (anchor: Element) => {
    const [link] = findLinks(anchor.attribs.href ?? '');
    if (link) embedLinks.add(link.url);
    return renderAs(StoredAnchor, anchor, renderInAnchor);
  };

  const renderNode: Rule = (node) => {
    if (node instanceof Text) return renderText(node.data);
    if (!(node instanceof Element)) return undefined;
    if (node.name === 'pre') return renderAs(CodeBlock, node, renderInCode);
    if (node.name === 'table')
      return <WideContent>{renderAs('table', node, renderNode)}</WideContent>;
    if (node.name === 'a') return renderAnchor(node);
    if (node.name === 'iframe') return <PlayerFrame {...attributesToProps(node.attribs)} />;
    if (node.name === 'img') return renderImage(node);
    return renderColored(node, renderNode);
  };

  const elements = parse(filterHTML(html), { replace: renderNode });
  const players = mode === 'append' ? [...embedLinks].slice(0, MAX_RICH_LINKS) : [];
  return { elements, embedLinks: players };
}

const MAX_CACHE_SIZE = 2000;
const parsed = new Map<string, ParsedHTML>();

/**
 * Parses stored HTML into React elements. Lists render the same content repeatedly, so results go
 * into an LRU cache and must not depend on where they are rendered.
 */
export function parseContent(html: string, attachments?: Attachments, mode?: LinkMode): ParsedHTML {
  const files = attachments?.map((file) => [
    file.id,
    file.url,
    imageSize(file),
    describeImage(file),
  ]);
  const key = JSON.stringify([mode, files, html]);
  const known = parsed.get(key) ?? readHTML(html, attachments, mode);
  // Re-insert the entry, so that the map's first key is always the least recently used.
  parsed.delete(key);
  parsed.set(key, known);
  const [oldest] = parsed.keys();
  if (parsed.size > MAX_CACHE_SIZE && oldest) parsed.delete(oldest);
  return known;
}
