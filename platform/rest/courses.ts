/*
 * Serves the page on which a student takes a course in a sandboxed frame and can mark it finished.
 * GET and POST share coursePage, which identifies the member by the keys in the URL, checks access
 * to the course and gathers the training posts that hold it. On POST, finish first answers the
 * lessons that are still open, and only then is the footer's status worked out. Both methods
 * return a whole page, and the script in it takes the new footer out of the POST's reply.
 */
import { GraphQLError } from 'graphql';
import type { Actor } from '../context';
import { escapeHTML } from '../plainText';
import { answerPost } from '../posts/answerPost';
import { maySeeAttachment } from '../posts/attachmentAccess';
import { postsWith } from '../posts/formValues';
import { fileSeen } from '../posts/material';
import { questionOf } from '../posts/responses';
import { isCompleted, typeOf } from '../posts/status';
import { appIdOf } from '../store/organisation';
import { isCurrent, maySeePost, type Post } from '../store/posts';
import { memberOfQuery } from './memberOfQuery';
import { type Call, route } from './route';
import { Reply } from './send';

/** The package is untrusted and this page's URL has the session keys, hence the sandbox. */
const pageOf = (folderUrl: string, student: string, status: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Course</title>
<style>
  body { display: flex; flex-direction: column; margin: 0; height: 100vh; background: white }
  header, footer { padding: 0.5rem 1rem; background: #eee; color: #333; font: 0.8rem system-ui }
  button { padding: 0.4rem 0.8rem; font: inherit }
  iframe { flex: 1; border: 0 }
</style>
<header>Taking part as ${escapeHTML(student)}</header>
<iframe sandbox title="Course" src="${folderUrl}index.html"></iframe>
${status && `<footer>${status}</footer>`}`;

/** Posted by script: a form's navigation would add a step to the browser's Back. */
const FINISH = `<form method="post"><button>Finish the course</button></form>
<script>
  document.forms[0].onsubmit = async (event) => {
    event.preventDefault();
    const response = await fetch(location.href, { method: 'POST' });
    const page = new DOMParser().parseFromString(await response.text(), 'text/html');
    document.querySelector('footer').replaceWith(page.querySelector('footer'));
  };
</script>`;
const FINISHED = '<span role="status">You have finished this course.</span>';

/** Completes the lessons that hold the course. Returns the reason if one of them refuses. */
function finish(actor: Actor, courseId: number, lessons: Post[]): string | undefined {
  const { store, publish } = actor;
  // This stands outside the try, so a GraphQLError from here is not returned as a reason for the
  // footer. It reaches resultOf in index.ts, which answers 422.
  fileSeen(actor, courseId);
  try {
    // The first refusal ends the loop and nothing is rolled back here: if the second of three
    // lessons refuses, the first stays answered and published, and the third is not tried.
    for (const post of lessons) {
      answerPost(actor, post.id, questionOf(store, post)?.id ?? 0, 1);
      publish('scormCompleted', { appId: appIdOf(store), postId: post.id });
    }
  } catch (error) {
    if (!(error instanceof GraphQLError)) throw error;
    return error.message;
  }
}

/** The student and the folder come from the store, whatever the query claims. */
function coursePage(call: Call, isFinishing: boolean) {
  const { store, query, publish } = call;
  const member = memberOfQuery(call);
  if (!member) return new Reply(401, { error: 'Please sign in' });

  const id = Number(query.get('courseId'));
  // A missing attachment, one without a course folder and one that the member may not see all get
  // the same 404, so the reply doesn't tell them apart.
  const folderUrl = store.attachments.get(id)?.typeSpecificProps.scormFolderUrl;
  if (typeof folderUrl !== 'string' || !maySeeAttachment(store, id, member)) {
    return new Reply(404, { error: 'No such course' });
  }

  const lessons = postsWith(store, id).filter(
    (post) =>
      isCurrent(post) && typeOf(store, post) === 'training' && maySeePost(store, post, member),
  );
  // A function rather than a list, because it is needed twice: before finishing, to pick the
  // lessons to answer, and afterwards, to see whether some are still open.
  const open = () => lessons.filter((post) => !isCompleted(store, post, member));
  // False on GET and undefined once all lessons are answered; neither shows an alert. After a
  // refusal, the alert appears above a fresh button.
  const refusal = isFinishing && finish({ store, member, publish }, id, open());
  const alert = refusal ? `<p role="alert">${escapeHTML(refusal)}</p>` : '';
  // Outside a lesson there is nothing to complete.
  const status = lessons.length === 0 ? '' : open().length > 0 ? alert + FINISH : FINISHED;
  return new Reply(200, pageOf(folderUrl, member.displayName, status), {
    'Content-Type': 'text/html; charset=utf-8',
    'Referrer-Policy': 'no-referrer',
  });
}

export const courseRoutes = [
  route('GET /views?scorm_frame=1', (call) => coursePage(call, false)),
  route('POST /views?scorm_frame=1', (call) => coursePage(call, true)),
];
