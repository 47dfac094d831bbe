import type { postDetailsFieldsFragment } from 'app/vantor/gql/generated/operations';
import { withFormEntry } from './withFormEntry';

const FIELD = 'viewer_input';

/** The answer that takes a seat at an event. */
export const ATTENDING = 'Attending';

interface Question {
  viewer_input?: unknown;
  total_attending?: number;
}

const seatsFor = (answer: unknown) => Number(answer === ATTENDING);

/** The post once the member has answered its question. The author's settings stay. */
export function withAnswer(post: postDetailsFieldsFragment, answer: unknown) {
  const question: Question = Object(post.content.form)[FIELD]?.value ?? {};
  const { viewer_input: previous, total_attending: total = 0 } = question;
  const total_attending = total + seatsFor(answer) - seatsFor(previous);
  return withFormEntry(post, FIELD, { ...question, [FIELD]: answer, total_attending });
}
