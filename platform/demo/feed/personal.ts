import type { PostSeed } from './seed';

/** Private posts, drafts and scheduled posts. */
export const personal: PostSeed[] = [
  {
    to: ['jun', 'kwabena'],
    by: 'ada',
    ago: 10,
    title: 'Greta’s thirty years',
    text: 'In three weeks it is thirty years. She hates surprises, so it must be a small one. Could you two make something with all her colours in it?',
    comments: [{ by: 'kwabena', text: 'We started in March.' }],
  },
  {
    to: ['ada', 'tomasz'],
    by: 'jun',
    ago: 33,
    title: 'About the small kiln',
    text: 'May I have it on Wednesday nights? For the honest cups.',
  },
  {
    to: ['jun'],
    by: 'priya',
    ago: 160,
    title: 'Your talk with the school class',
    text: 'They wrote you letters. Forty-one of them. One is made of glass. Come and fetch them, I can hardly see my desk.',
  },
  {
    in: 'Glassworks/Shift notes',
    by: 'jun',
    ago: 4,
    draft: true,
    title: 'Why my gloves are blue',
    text: 'It began with',
  },
  {
    in: 'Ideas/Box',
    by: 'ada',
    ago: 12,
    draft: true,
    title: 'Names for the boathouse',
    text: 'The Dry Dock (Kwabena), Left Half (Niall)',
  },
  {
    in: 'Kitchen table/This and that',
    by: 'jun',
    ago: 2,
    scheduled: 3,
    title: 'Open kiln night',
    text: 'Bring something that may get hot.',
  },
  {
    in: 'Lakeside news/Announcements',
    by: 'ada',
    ago: 3,
    scheduled: 5,
    title: 'The boathouse has a name',
    text: 'And it is not the one you think.',
  },
];
