import { findLink } from '../mailedLinks';
import { VERIFY_EMAIL_PATH, verifyEmail } from '../members/emails';
import { route } from './route';
import { Reply } from './send';

/** The page behind the link in a verification mail. It needs no session. */
export const verifyEmailRoutes = [
  route(`GET ${VERIFY_EMAIL_PATH}`, ({ store, query }) => {
    const link = findLink(store, 'verifyEmail', query.get('token'));
    if (!link) {
      const advice = 'It was used already, or has expired. Your account settings can resend it.';
      return page(410, 'This link no longer works', advice);
    }
    return verifyEmail(store, link.member, link.email)
      ? page(200, 'Your address is verified', 'You can now sign in with it.')
      : page(409, 'This address is already in use', 'It belongs to another account.');
  }),
];

function page(status: number, title: string, text: string) {
  const html = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<link rel="icon" href="data:,">
<meta name="viewport" content="width=device-width">
<meta name="referrer" content="no-referrer">
<meta name="color-scheme" content="light dark">
<title>${title}</title>
<style>
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; font: 1rem/1.5 sans-serif }
  main { max-width: 24rem; padding: 2rem; text-align: center }
  h1 { font-size: 1.5rem }
</style>
<main><h1>${title}</h1><p>${text}</p><a href="/">Open the app</a></main>
</html>`;
  return new Reply(status, html, { 'Content-Type': 'text/html; charset=utf-8' });
}
