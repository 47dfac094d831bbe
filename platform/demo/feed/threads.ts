/*
 * Builds demo posts as plain data when the module loads, so the helpers run once, on import. Most
 * replies of the bead thread are generated: a number source is drawn from repeatedly to choose an
 * author, a guess and a reason for each. The other replies are written out by hand, and nesting
 * through `answers` gives the second thread its depth. Both lists of raw material have to be
 * initialised before the exported array calls the generator.
 */
import { numbers } from '../numbers';
import type { CommentSeed, PostSeed } from './seed';

/**
 * Usernames that generated guesses are credited to. Names may repeat within the thread, since each
 * draw is independent of the ones before.
 */
const GUESSERS = [
  'jun',
  'layla',
  'samuel',
  'maxi',
  'fatou',
  'yael',
  'mateus',
  'rasmus',
  'etienne',
  'niall',
  'hanna',
  'kwabena',
];

const REASONS = [
  'I counted one layer and multiplied.',
  'It came to me in the van.',
  'My daughter’s guess. She is four and very sure.',
  'By weight. I did not touch the jar, I only carried it.',
  'Yesterday’s guess was sentimental. This one is science.',
  'The small ones hide in the middle.',
  'I asked the cat and rounded up.',
  'Allowing for the three that rolled under the counter.',
  'Same as the number of steps to the upper gardens, times two.',
  'If this is wrong, the jar is wrong.',
  'I looked at it through the green glass and it seemed fewer.',
  'No reason. It is a handsome number.',
  'Somebody has to go low.',
];

/**
 * The caller asks for 499, and the closing reply written by hand brings the thread to the 500 that
 * the post's text promises. Change one and the other has to follow.
 */
function guesses(count: number): CommentSeed[] {
  const next = numbers(count);
  // Scales a fraction to an index, which stays inside the list as long as `next()` is at least 0
  // and below 1. An index outside it gives an empty text instead of undefined.
  const pick = (list: string[]) => list[Math.floor(next() * list.length)] ?? '';
  // Each comment takes three draws in a fixed order: author, number, reason. Guesses run from 700
  // to 1599. If all three draws were 0.5, the result would be mateus, 1150 and the reason about
  // the cat.
  return Array.from({ length: count }, () => ({
    by: pick(GUESSERS),
    text: `**${700 + Math.floor(next() * 900)}.** ${pick(REASONS)}`,
  }));
}

/** Posts that are there for their comments: one very long thread, and one deep one. */
export const threads: PostSeed[] = [
  {
    in: 'Kitchen table/This and that',
    by: 'priya',
    ago: 100 * 24,
    title: 'How many glass beads are in the jar?',
    text: `The jar is on the shelf by the kettle. One guess a day each, as a comment. The nearest wins the jar, without the beads.

I will count them when we reach 500 comments.`,
    comments: [
      ...guesses(499),
      {
        by: 'priya',
        text: 'That is 500. There are **1,204** beads and one button. Nobody guessed the button, so the jar stays.',
      },
    ],
  },
  {
    in: 'Ideas/Box',
    by: 'yael',
    ago: 35 * 24,
    title: 'Should we take empty tins back?',
    text: 'Eleven customers have asked this month. I would like to say yes. Tell me why I can’t.',
    comments: [
      {
        by: 'maxi',
        text: `You can, if each tin is:

1. washed at 60 degrees,
1. dry right into the seam,
1. never refilled with anything smoked.`,
        edited: true,
        answers: [
          {
            by: 'samuel',
            text: 'The seam is the trouble. They rust in two days.',
            answers: [
              {
                by: 'jun',
                text: 'The shelf above the cooling oven is 45 degrees all night, and nobody uses it.',
                answers: [
                  { by: 'samuel', text: 'I tried twenty up there. Dry as biscuits.' },
                  { by: 'maxi', text: 'Then I have no objections left, which is an odd feeling.' },
                ],
              },
            ],
          },
          { by: 'layla', text: 'Smoked tins can stay smoked. Those customers never switch.' },
        ],
      },
      {
        by: 'rasmus',
        text: '',
        deleted: true,
        answers: [{ by: 'fatou', text: 'Wrong post, but yes, I found your gloves.' }],
      },
      {
        by: 'mateus',
        text: 'The van comes back empty anyway. I did the sums, and found a place for the crate.',
        images: [['boats at noon']],
        files: [
          {
            name: 'Tins per round.csv',
            rows: [
              ['Round', 'Tins out', 'Tins back (guess)'],
              ['Harbour', 140, 50],
              ['Town', 320, 110],
            ],
          },
        ],
      },
      { by: 'ada', text: 'Three months’ trial, fifty pence a tin. @yael say yes.' },
    ],
  },
];
