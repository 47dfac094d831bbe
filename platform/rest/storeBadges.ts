/*
 * Serves a logo and two store badges as SVG text built in code, so no image files are needed. The
 * badges share one drawing and differ in their label.
 */
import { route } from './route';
import { Reply } from './send';

/**
 * The label goes into the drawing as it is, so it must not contain "&" or "<".
 */
const badge = (store: string) =>
  new Reply(
    200,
    `<svg xmlns="http://www.w3.org/2000/svg" width="180" height="56" viewBox="0 0 180 56">
      <rect x="1" y="1" width="178" height="54" rx="9" fill="#111" stroke="#aaa"/>
      <path d="M29 15v19m-8-8 8 8 8-8M19 41h20" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
      <text x="52" y="35" fill="#fff" font-family="sans-serif" font-size="19">${store}</text>
    </svg>`,
    { 'Content-Type': 'image/svg+xml' },
  );

/**
 * Built once and shared by all requests, which works because a reply is read and not changed when
 * sent.
 */
const fallbackLogo = new Reply(
  200,
  `<svg xmlns="http://www.w3.org/2000/svg" width="455" height="100" viewBox="0 0 455 100">
    <circle cx="50" cy="50" r="30" fill="#9e3c84"/>
    <text x="100" y="66" fill="#3c3e5a" font-family="sans-serif" font-size="46">Your logo</text>
  </svg>`,
  { 'Content-Type': 'image/svg+xml' },
);

/** Stand-ins for the operator's public images. All are SVG: browsers go by the content type. */
export const storeBadgeRoutes = [
  route('GET /utils/images/app_logo/v1/logo.png', () => fallbackLogo),
  route('GET /utils/images/store_badge/v1/app_store.svg', () => badge('App Store')),
  route('GET /utils/images/store_badge/v1/play_store.png', () => badge('Play Store')),
];
