import type { Page } from '@playwright/test';
import { de } from '../lib/phrases/de';
import { en } from '../lib/phrases/en';
import { de as serverDe } from '../platform/phrases/de';
import { en as serverEn } from '../platform/phrases/en';

const wordsOf = (text: string) => text.toLowerCase().match(/[a-zäöüß]{3,}/g) ?? [];
const vocabulary = (...phrases: object[]) =>
  new Set(phrases.flatMap((each) => Object.values(each).flatMap(wordsOf)));

const german = vocabulary(de, serverDe);
/** The words that only our English texts have. */
const english = [...vocabulary(en, serverEn)].filter((word) => !german.has(word));
const ENGLISH = new RegExp(`\\b(${english.join('|')}|ago)\\b|\\d [AP]M\\b`, 'i');

/** Our German texts, whatever is filled in. */
const patterns = Object.values({ ...serverDe, ...de })
  .flatMap((phrase) => phrase.split(/\s*\|\|\|\|\s*/))
  .filter((form) => /[a-zäöü]{3}/i.test(form.replace(/%\{\w+\}/g, '')))
  .map((form) => {
    const literals = form
      .split(/%\{\w+\}/)
      .map((text) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
    return new RegExp(`^${literals.join('.*')}$`, 's');
  });

const normal = (text: string) => text.replace(/&nbsp;|\s+/g, ' ').trim();

/** Everything on screen that can be read or heard, a text node or attribute each. */
const textsOn = (page: Page) =>
  page.evaluate(() => {
    const visible = [...document.querySelectorAll('body *')].filter((element) =>
      element.checkVisibility({ visibilityProperty: true }),
    );
    const attributes = ['aria-label', 'placeholder', 'title', 'alt'];
    return [
      document.title,
      ...visible.flatMap((element) => [
        ...[...element.childNodes].filter((node) => node.nodeType === 3).map((n) => n.textContent),
        ...attributes.map((name) => element.getAttribute(name)),
      ]),
    ].filter((text) => text !== null);
  });

/**
 * Finds English texts of the client on a German page. What the server has sent is left out: names,
 * posts, and texts that only it knows.
 */
export function watchForEnglish(page: Page) {
  const sent = new Set<string>();
  function remember(value: unknown) {
    if (typeof value === 'string') {
      for (const part of [value, ...value.split(/<[^>]*>/)]) sent.add(normal(part));
      if (/^\s*[[{]/.test(value)) {
        try {
          remember(JSON.parse(value));
        } catch {
          // A text that begins with a bracket.
        }
      }
    } else if (value && typeof value === 'object') {
      Object.entries(value).flat().forEach(remember);
    }
  }
  page.on('response', async (response) => {
    if (!response.headers()['content-type']?.includes('json')) return;
    // A page that has gone takes its responses along.
    remember(await response.json().catch(() => null));
  });
  page.on('websocket', (socket) =>
    socket.on('framereceived', ({ payload }) => remember(String(payload))),
  );

  /** Leaves out data beside a text of ours. In the midst of its words, short strings could be ours. */
  const withoutData = (text: string) =>
    [...sent]
      .filter((part) => part.length > 5 && text.includes(part))
      .sort((one, other) => other.length - one.length)
      .reduce((rest, part) => rest.replaceAll(part, ''), text.replace(/\S+@\S+/g, ''))
      .split(/[^\p{L}\p{N}\s]+/u)
      .filter((part) => !sent.has(part.trim()))
      .join(' ');

  return async () => {
    const texts = new Set((await textsOn(page)).map(normal));
    return [...texts].filter(
      (text) =>
        ENGLISH.test(text) &&
        !sent.has(text) &&
        !patterns.some((pattern) => pattern.test(text)) &&
        ENGLISH.test(withoutData(text)),
    );
  };
}
