import type { PostSeed } from './seed';

/** Furnace, kilns and what comes out of them. */
export const glass: PostSeed[] = [
  {
    in: 'Glassworks/Shift notes',
    by: 'kwabena',
    ago: 2.2,
    title: 'Kiln two is back at 1,120 degrees',
    text: `New thermocouple, old kiln, good friends again. Please **don't** open the small door before Friday, however much you want to look.

Curve for tonight:

> 18:00   540
> 20:00   540   hold, really
> 23:00   480
> 04:00   120
> 08:00   open, with gloves`,
    comments: [
      { by: 'rasmus', text: 'I looked at the door. Only at the door.' },
      { by: 'kwabena', text: 'The door noticed.' },
    ],
  },
  {
    in: 'Glassworks/On film',
    by: 'jun',
    ago: 30,
    title: 'Six seconds of a teapot being born',
    text: 'Somebody asked how we get the ribs in. You turn, you breathe, you think of nothing. @greta held the camera. #glass',
    video: 'blowing',
    featured: true,
    comments: [
      { by: 'noor', text: 'I have watched this eleven times. May I use it for the label?' },
      { by: 'ada', text: 'My mother would like to know if you take apprentices aged 81.' },
      { by: 'jun', text: 'We do. She may start on Monday.' },
    ],
  },
  {
    in: 'Glassworks/Shift notes',
    by: 'greta',
    ago: 61,
    title: 'Drei Farben, ein Ofen',
    text: `Flaschengrün, Tarnblau, Bernstein. Alle drei aus derselben Schmelze, nur die Reihenfolge ist neu.

Bitte **nicht** auf die Fensterbank stellen, die Sonne macht daraus ein Brennglas. Fragt den Vorhang.`,
    images: [
      ['green glass', 'landscape', 1],
      ['blue glass', 'portrait', 2],
      ['amber glass', 'square', 3],
    ],
    comments: [{ by: 'hanna', text: 'Das Blau geht nach Hamburg, bevor es kalt ist.' }],
  },
  {
    in: 'Glassworks/Shift notes',
    by: 'rasmus',
    ago: 118,
    title: 'My first goblet stands by itself',
    text: `It took forty-one tries. The other forty are in the cullet bin and will be somebody else's goblet.

{{blue glass|portrait|260}}

It leans a little. So do I, after today.`,
    comments: [
      { by: 'kwabena', text: 'Keep it. In ten years you will want to know how bad it was.' },
      { by: 'priya', text: 'Proud of you, Rasmus!' },
      { by: 'jun', text: 'Number 42 will be worse. That is normal. Number 60 is a good one.' },
    ],
  },
  {
    in: 'Glassworks/Jobs',
    by: 'kwabena',
    ago: 21,
    title: 'Order soda ash before the price goes up',
    text: 'Two pallets, the fine one. Ask @ingrid which account, she has a new one for everything that is white and powdery.',
    task: { due: 1, who: ['jacek', 'jun'], busy: ['jacek'] },
  },
  {
    in: 'Glassworks/Jobs',
    by: 'jacek',
    ago: 166,
    title: 'Change the filters above the furnace',
    text: 'All eight. The old ones go into the grey drum, not into the yellow one.',
    task: { due: -3, who: ['oleksandr', 'jacek'], done: ['oleksandr', 'jacek'] },
  },
  {
    in: 'Glassworks/Shift notes',
    by: 'oleksandr',
    ago: 200,
    title: 'The noise is gone',
    text: 'It was a spoon.',
    comments: [
      { by: 'greta', text: 'Seit März?!' },
      { by: 'oleksandr', text: 'Since March.' },
    ],
  },
  {
    in: 'Glassworks/Shift notes',
    by: 'noor',
    ago: 330,
    title: 'New labels, third round: please shout now',
    text: `Paper is thicker, the thistle is smaller, the word "honest" is gone because honest things don't say so.

{{green glass|square|220}}

Whoever still wants gold foil has until Friday to say why. #labels`,
    comments: [
      { by: 'siobhan', text: 'Gold foil sells.' },
      { by: 'noor', text: 'That is not why, that is how much.' },
    ],
  },
  {
    in: 'Glassworks/Shift notes',
    by: 'jacek',
    ago: 505,
    title: 'Furnace log of the whole winter',
    text: 'Temperature by day, with the two nights we don’t talk about.',
    files: [
      {
        name: 'furnace-winter.csv',
        rows: [
          ['Week', 'Mean °C', 'Lowest °C', 'Gas m³'],
          [1, 1118, 1096, 2140],
          [2, 1121, 1101, 2155],
          [3, 1117, 640, 1890],
          [4, 1120, 1099, 2148],
          [5, 1119, 1102, 2139],
        ],
      },
    ],
    archived: true,
  },
  {
    in: 'The tea school/Courses',
    by: 'kwabena',
    ago: 79,
    title: 'Where the pot comes from',
    text: 'Whoever sells a teapot should have seen one being made. Six seconds, to the end please, then tick the box.',
    video: 'blowing',
    form: { alt_post_id: 'pot-one' },
    comments: [{ by: 'camila', text: 'I hold them differently now.' }],
  },
  {
    in: 'Glassworks/Shift notes',
    by: 'greta',
    ago: 12.5,
    title: 'Somebody has been sharpening pencils with the diamond wheel',
    text: 'They are very sharp. Please stop.',
    comments: [{ by: 'rasmus', text: 'Technically they are very, very sharp.' }],
  },
  {
    in: 'Glassworks/Shift notes',
    by: 'jun',
    ago: 430,
    title: 'Blue that stays blue',
    course: {
      title: 'Colour in three questions',
      questions: [
        ['Why does cobalt turn grey in the shop?', 'Warm lamps have little blue to give back.'],
        ['What keeps it blue?', 'Two parts of copper to one of cobalt.'],
        ['Where do you judge a sample?', 'Twice: at the window, then under the lamp.'],
      ],
    },
    text: `Cobalt alone goes sad under shop lamps. With a little copper it keeps its mind.

| Mix | By day | Under the lamp
| Cobalt 0.3 % | clear blue | grey
| Cobalt 0.2 %, copper 0.4 % | sea | sea
| Copper 0.9 % | somebody else's sea | green

Samples lie on the window sill, in this order. #glass`,
    images: [['blue glass', 'panorama', 3]],
    comments: [{ by: 'noor', text: 'The middle one. Always the middle one.' }],
  },
];
