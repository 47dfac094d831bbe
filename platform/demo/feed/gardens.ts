import type { PostSeed } from './seed';

/** Gardens, bees, and what the weather does to both. */
export const gardens: PostSeed[] = [
  {
    in: 'Upper gardens/Daily notes',
    by: 'niall',
    ago: 0.6,
    title: 'Frost tonight: cover the lower beds before you go',
    text: `The station says minus two by four in the morning. Please cover the lemon balm and the young camellias before you leave, fleece is in the blue trunk.

@wulandari has the key to the trunk. @arvid and I take the terraces. #frost`,
    comments: [
      {
        by: 'wulandari',
        text: 'Trunk is open, and I put the hot water bottles for the seedlings on top. Not a joke, they work.',
      },
      { by: 'arvid', text: 'Terraces one to four are done. My fingers are a fifth one.' },
    ],
  },
  {
    in: 'Upper gardens/Daily notes',
    by: 'marisol',
    ago: 19,
    title: 'First flush is in: 212 kilos',
    text: `Eleven people, four days, no rain worth the name. That is **38 kilos more** than last spring, and the leaf is finer.

| Terrace | Kilos | Leaf
| One | 48 | very fine
| Two | 61 | fine
| Three | 57 | fine, some hail marks
| Four | 46 | late, but worth it

Thank you, all of you. Withering starts at six, @layla tastes the first batch on Thursday. 🍃`,
    images: [['tea rows', 'panorama', 3]],
    featured: true,
    comments: [
      {
        by: 'ada',
        text: 'This is the best thing I have read all week. Drinks are on me on Thursday.',
      },
      {
        by: 'xuemei',
        text: 'Hail marks on three: keep that leaf apart, please. It makes a lovely rolled oolong.',
        answers: [{ by: 'marisol', text: 'Already in its own trays, with your name on them.' }],
      },
      { by: 'jun', text: 'I have a teapot for it. Well, nearly. It still needs a lid.' },
    ],
  },
  {
    in: 'Upper gardens/Daily notes',
    by: 'wulandari',
    ago: 44,
    title: 'Who is eating the chervil?',
    text: `Third row from the wall, cut clean as with scissors, every night since Sunday. Slugs don't do that. Rabbits would leave a mess.

I put flour on the path. This morning: **one** set of prints, going in. None going out.`,
    comments: [
      { by: 'dmitri', text: 'A bird, then.' },
      { by: 'wulandari', text: 'A bird with scissors?' },
      {
        by: 'siobhan',
        text: 'Is that not where the kitchen gets its garnish from? Asking for the kitchen.',
      },
      { by: 'etienne', text: 'I would like to make a statement.' },
    ],
  },
  {
    in: 'Upper gardens/Daily notes',
    by: 'arvid',
    ago: 97,
    title: 'What I learned about pruning this week',
    text: `1. Cut above the leaf that looks where you want to go.
1. Clean the blade between two bushes, not between two rows.
1. If you hesitate, step back. If you still hesitate, ask @niall
1. Niall hesitates too, he just does it with his back to you.`,
    images: [['herb rows', 'landscape', 2]],
  },
  {
    in: 'Upper gardens/Daily notes',
    by: 'minseo',
    ago: 150,
    title: 'Lavender at ten past nine in the evening',
    text: 'No filter, no patience either: I stood there for two hours.',
    images: [
      ['lavender rows', 'landscape', 4],
      ['lavender rows', 'portrait', 6],
    ],
    comments: [{ by: 'yael', text: 'Can we have the upright one for the soap page?' }],
  },
  {
    in: 'Upper gardens/Jobs',
    by: 'marisol',
    ago: 27,
    title: 'Mend the gate at the lower terrace',
    text: 'It opens by itself, and the neighbour’s goats know. A new latch is on my desk.',
    task: { due: 2, who: ['arvid', 'oleksandr', 'jun'], busy: ['arvid'] },
    comments: [{ by: 'oleksandr', text: 'It is not the latch, it is the post. I bring concrete.' }],
  },
  {
    in: 'Upper gardens/Jobs',
    by: 'niall',
    ago: 73,
    title: 'Turn the compost, all three heaps',
    text: 'Left into the middle, middle into the right, right onto the beds. Take a photo of the worms for the school visit.',
    task: { due: -1, who: ['arvid', 'wulandari'], done: ['wulandari', 'arvid'] },
  },
  {
    in: 'Upper gardens/Jobs',
    by: 'marisol',
    ago: 240,
    title: 'Count the rainwater tanks, then count them again',
    text: 'The plan says nine. Insurance says eight. I remember ten.',
    task: { due: 6, who: ['ada', 'jun', 'niall'], busy: ['jun', 'ada'] },
  },
  {
    in: 'Bees/Diary',
    by: 'dmitri',
    ago: 5,
    title: 'Hive four has a new queen, and an opinion',
    text: `She was marked blue, she walks as if she pays the rent. The old one left with half the house on Tuesday and moved into the **letter box** of the town shop.

@siobhan the post will be a little late. 🐝`,
    images: [['honeycomb', 'square', 5]],
    comments: [
      {
        by: 'siobhan',
        text: 'The postman has asked to speak to a manager. I sent him to the queen.',
      },
      { by: 'eilidh', text: 'Fetched them at dusk. Two stings, both mine, both fair.' },
    ],
  },
  {
    in: 'Bees/Diary',
    by: 'eilidh',
    ago: 122,
    title: 'Honey so far',
    text: `Heather is late this year, lime was early, so the jars will be lighter than on the label.

| Hive | Spring | Lime | Together
| 1 | 9 kg | 14 kg | 23 kg
| 2 | 7 kg | 11 kg | 18 kg
| 4 | 0 kg | 16 kg | 16 kg
| 7 | 12 kg | 15 kg | 27 kg

The whole table is below, for those who like their honey in columns.`,
    images: [['honeycomb', 'panorama', 9]],
    files: [
      {
        name: 'honey-by-hive.csv',
        rows: [
          ['Hive', 'Keeper', 'Spring (kg)', 'Lime (kg)', 'Heather (kg)'],
          [1, 'Dmitri', 9, 14, ''],
          [2, 'Dmitri', 7, 11, ''],
          [3, 'Eilidh', 8, 12, ''],
          [4, 'Eilidh', 0, 16, ''],
          [5, 'Dmitri', 6, 9, ''],
          [6, 'Eilidh', 10, 13, ''],
          [7, 'Eilidh', 12, 15, ''],
        ],
      },
    ],
  },
  {
    in: 'Bees/Diary',
    by: 'dmitri',
    ago: 410,
    title: 'Do not wear the yellow jacket',
    text: 'You know who you are. So do they, now.',
  },
  {
    in: 'Working group for the greenhouse heating, the rainwater tanks and the wall below the lower terrace/Minutes',
    by: 'marisol',
    ago: 52,
    title: 'Minutes of the seventh meeting, with a decision in them for once',
    text: `Present: Niall, Oleksandr, Ingrid, Lucía, Wulandari, me. Ada by telephone, from a tunnel.

# Heating
We take the **heat pump**. The pellet boiler is cheaper to buy and dearer from the fourth winter on. Ingrid's sum is attached.

# Rainwater
Nine tanks. We counted together, holding hands.

# The wall
It leans. It leaned when Ada was born. Lucía wants it measured each month all the same.

# Next time
Two weeks from now, greenhouse, bring a chair.`,
    files: [
      {
        name: 'Heat pump or pellets.pdf',
        heading: 'Heat pump or pellets: fifteen winters compared',
        lines: [
          'All sums in pounds, greenhouse one and two together, prices as offered in March.',
          '',
          'Heat pump: 41,200 to buy, 3,150 a winter, service every second year.',
          'Pellet boiler: 27,900 to buy, 6,300 a winter, ash to carry each morning.',
          '',
          'The lines cross in the fourth winter.',
          'After fifteen winters the heat pump has saved 33,950 pounds and some backs.',
          '',
          'Not counted: the subsidy, which is likely, and the mood of the person with the ash.',
        ],
      },
    ],
    comments: [
      {
        by: 'ingrid',
        text: 'For the record: the subsidy came through this morning. 8,000 pounds.',
      },
      { by: 'ada', text: 'Out of the tunnel. Yes to everything, also to the chair.' },
    ],
  },
  {
    in: 'Working group for the greenhouse heating, the rainwater tanks and the wall below the lower terrace/Jobs',
    by: 'lucia',
    ago: 49,
    title: 'Measure the wall',
    text: 'At the three red marks, to the millimetre, on the first of the month. Write it on the slate in the shed.',
    task: { due: 12, who: ['oleksandr', 'jun'] },
  },
  {
    in: 'Working group for the greenhouse heating, the rainwater tanks and the wall below the lower terrace/Minutes',
    by: 'wulandari',
    ago: 388,
    title: 'Can the seedlings stay where they are while we build?',
    text: 'Six hundred pots, one corner, no draught. If the answer is no, I need to know before I fall in love with them.',
    comments: [{ by: 'marisol', text: 'They stay. You too.' }],
  },
];
