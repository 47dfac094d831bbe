import type { PostSeed } from './seed';

/** Food, outings, pictures, ideas and a bicycle. */
export const everybody: PostSeed[] = [
  {
    in: 'Kitchen table/This and that',
    by: 'etienne',
    ago: 0.3,
    title: 'There is cake',
    text: 'Upstairs. Was cake. There is still a plate. 🍰',
    comments: [{ by: 'rasmus', text: 'I am four minutes away, please somebody sit on it.' }],
  },
  {
    in: 'Kitchen table/This and that',
    by: 'mateus',
    ago: 11,
    title: 'Whose is the very small spoon?',
    text: 'It was in the van. It is silver, it says "M. 1931", and it is far too small for soup.',
    comments: [
      {
        by: 'maxi',
        text: 'Mine! My grandmother’s, for salt. I have been looking since Easter. Thank you, thank you!',
      },
      { by: 'mateus', text: 'It travelled 2,100 miles and has seen Wales.' },
    ],
  },
  {
    in: 'Kitchen table/Recipes',
    by: 'layla',
    ago: 34,
    title: 'Cold brew for a hot packing hall',
    text: `1. Put the leaves into cold water before you go home.
1. Go home.
1. Take them out when you come back. Add mint, a slice of lemon, nothing else.

It keeps for two days. It has never kept for two days.`,
    form: {
      servings: '20',
      cost: '4.5',
      caffeine_free: false,
      kettle: [
        { id: 'water', name: 'Water', value: 'Cold, from the tap' },
        { id: 'time', name: 'Time', value: 'Nine hours' },
      ],
    },
    images: [['green tea', 'landscape', 12]],
    comments: [
      { by: 'ousmane', text: 'The night shift would like a bucket.' },
      { by: 'layla', text: 'The bucket is in the cold room, with your name on it.' },
    ],
  },
  {
    in: 'Kitchen table/Recipes',
    by: 'ibrahim',
    ago: 180,
    title: 'Lentil soup that has ended two arguments',
    text: 'Red lentils, cumin, one onion more than you think. Lemon at the end, **never** before. Say nothing while you eat.',
    form: { servings: '8', cost: '6.2', caffeine_free: true },
  },
  {
    in: 'Kitchen table/This and that',
    by: 'kwabena',
    ago: 84,
    title: 'The dishwasher is not a shelf',
    text: `If it is **clean**, empty it. If it is **dirty**, fill it. If you can't tell, you are the reason for this post.`,
    comments: [
      { by: 'jacek', text: 'There is a third state.' },
      { by: 'kwabena', text: 'There is not.' },
      { by: 'jacek', text: 'There was on Tuesday.' },
    ],
  },
  {
    in: 'Kitchen table/This and that',
    by: 'greta',
    ago: 250,
    title: 'Chor sucht Bass',
    text: `Dienstags um sechs im Glaswerk, weil es dort hallt. Noten lesen ist nett, laut sein ist wichtiger.

Choir, Tuesdays at six, in the glassworks. We lack a bass and a second thermos flask. #singing`,
    comments: [{ by: 'oleksandr', text: 'I am the bass. I did not know, but I am.' }],
  },
  {
    in: 'Lend, swap and sell/On offer',
    by: 'camila',
    ago: 13,
    title: 'Bicycle, blue, nearly a gentleman',
    text: 'Seven gears, of which five. Bell included. 60 pounds, or 40 and a jar of Eilidh’s honey.',
    images: [['tarn at noon', 'square', 13]],
    comments: [{ by: 'arvid', text: 'I have 40 and know where the honey is.' }],
  },
  {
    in: 'Lend, swap and sell/Wanted',
    by: 'minseo',
    ago: 62,
    title: 'Wanted: one fog machine, or one really bad kettle',
    text: 'For the autumn pictures. One afternoon, back the same evening.',
  },
  {
    in: 'Lend, swap and sell/On offer',
    by: 'dmitri',
    ago: 310,
    title: 'Half a beehive, upper half',
    text: 'No bees. Well. Few bees.',
  },
  {
    in: 'Events & outings/Calendar',
    by: 'thandi',
    ago: 8,
    title: 'Walk through the boathouse',
    text: 'Everybody, every corner, sturdy shoes. Ada talks, Niall opens the door, Étienne brings what is left.',
    event: { day: 4, hour: 16, hours: 2, place: 'Old boathouse, south shore', contact: 'niall' },
    form: { viewer_input: { max_responses: 25 } },
    images: [['tarn at dusk', 'landscape', 5]],
    comments: [{ by: 'greta', text: 'Ich bringe ein Maßband mit und gute Laune.' }],
  },
  {
    in: 'Events & outings/Calendar',
    by: 'aroha',
    ago: 40,
    title: 'Swim before work',
    text: 'Every swimmer gets tea. Every watcher gets tea too, but holds the towels.',
    event: { day: 1, hour: 6.5, hours: 1, weekly: true, place: 'Harbour steps' },
    form: { viewer_input: { require_approval: true } },
    comments: [
      { by: 'vikram', text: 'How cold?' },
      { by: 'aroha', text: 'Yes.' },
    ],
  },
  {
    in: 'Events & outings/Calendar',
    by: 'thandi',
    ago: 140,
    title: 'Summer party',
    text: `Two days this time, so that nobody has to choose between the dancing and the last ferry.

- Day one: games, grill, the choir (you have been warned)
- Day two: breakfast, tidying, more breakfast

Families, friends and dogs that like each other are welcome.`,
    event: { day: 17, days: 2, place: 'Meadow behind the glassworks' },
    images: [['thistles', 'landscape', 15]],
    featured: true,
    comments: [
      { by: 'tevita', text: 'I bring the earth oven. And the earth.' },
      { by: 'hanna', text: 'Nudelsalat. Es gibt keinen Streit, es gibt Nudelsalat.' },
    ],
  },
  {
    in: 'Events & outings/Calendar',
    by: 'xuemei',
    ago: 260,
    title: 'Blind tasting: which cup cost ten times as much?',
    text: 'Six cups, one liar. Last time the liar won.',
    event: { day: -5, hour: 17, hours: 1.5, place: 'Lakeside office, kitchen' },
    comments: [{ by: 'tomasz', text: 'It was the tap water, wasn’t it.' }],
  },
  {
    in: 'Events & outings/Afterwards',
    by: 'minseo',
    ago: 105,
    title: 'Pictures from the tasting',
    text: 'Faces at cup four. All of you signed something, so they are on the wall now.',
    images: [
      ['black tea', 'square', 3],
      ['green tea', 'portrait', 8],
      ['black tea', 'panorama', 6],
      ['amber glass', 'landscape', 4],
    ],
  },
  {
    in: 'Ideas/Box',
    by: 'jun',
    ago: 17,
    title: 'A cup that tells you when the tea is ready',
    text: `A grain of coloured glass in the foot, melted in so that it shows **only through brown water**. Clear: wait. Amber line: drink.

I made three. Two lie. One is a very good cup. #glass #tea`,
    images: [['amber glass', 'portrait', 5]],
    comments: [
      { by: 'layla', text: 'Bring it on Thursday. I will try to fool it.' },
      { by: 'yael', text: 'I would buy this in a second, and so would 4,000 people on the list.' },
      {
        by: 'ada',
        text: 'How much time do you need to make the other two honest?',
        answers: [{ by: 'jun', text: 'Two weeks and the small kiln.' }],
      },
    ],
  },
  {
    in: 'Ideas/Box',
    by: 'samuel',
    ago: 95,
    title: 'Straw instead of paper in the parcels',
    text: `We have straw. We pay to get rid of straw. We pay for paper.

I packed ten parcels with straw and dropped them from the loft. Nine arrived alive, the tenth was a plate and had it coming.`,
    comments: [
      {
        by: 'maxi',
        text: 'With food in the box it needs heat treatment first. I will look it up, I like this.',
      },
      { by: 'fatou', text: 'Please sweep the loft.' },
    ],
  },
  {
    in: 'Ideas/Box',
    by: 'lerato',
    ago: 340,
    title: 'Quiet hour',
    text: 'Nine to ten, no calls, no "quick question". Try it for a month, then shout about it.',
    edited: true,
    comments: [{ by: 'ibrahim', text: 'Yes.' }],
  },
  {
    in: 'Pictures of the week/Pictures',
    by: 'minseo',
    ago: 6,
    title: 'This week: the long one',
    text: 'Stitched from nine frames. The tenth has a duck in it, and the duck is better than all of you.',
    images: [
      ['tarn in fog', 'panorama', 3],
      ['tarn in fog', 'portrait', 4],
    ],
    comments: [{ by: 'wulandari', text: 'We demand the duck.' }],
  },
  {
    in: 'Pictures of the week/Pictures',
    by: 'tevita',
    ago: 58,
    title: 'Four in the morning, on the way to the ferry',
    text: 'You sleep through this every day. I thought you should know.',
    images: [['tarn at night', 'panorama', 8]],
  },
  {
    in: 'Pictures of the week/Pictures',
    by: 'niall',
    ago: 145,
    title: 'Thistles on the old roof',
    text: 'They came back by themselves. They always do.',
    images: [
      ['thistles at dusk', 'landscape', 6],
      ['thistles', 'square', 9],
    ],
    comments: [{ by: 'noor', text: 'That is the new logo, and I am only half joking.' }],
  },
  {
    in: 'Pictures of the week/Pictures',
    by: 'zeynep',
    ago: 222,
    title: 'Harbour, off duty',
    text: '#harbour #noWork',
    images: [['boats at dusk', 'square', 7]],
  },
  {
    in: 'The tea school/Courses',
    by: 'layla',
    ago: 300,
    title: 'Tea, one: hot water is not a detail',
    text: `Half an hour, one kettle, four cups. You learn why the same leaf can be a garden or a punishment.

Read the sheet, make the four cups, tick the box.`,
    form: { alt_post_id: 'tea-one' },
    files: [
      {
        name: 'Four cups.pdf',
        heading: 'Four cups',
        lines: [
          'Cup one: 60 degrees, three minutes.',
          'Cup two: 80 degrees, three minutes.',
          'Cup three: 100 degrees, three minutes.',
          'Cup four: 100 degrees, ten minutes. Be brave.',
          '',
          'Write down one word for each. Then talk to somebody whose words are different.',
        ],
      },
    ],
    images: [['black tea', 'landscape', 9]],
  },
  {
    in: 'The tea school/Courses',
    by: 'xuemei',
    ago: 280,
    title: 'Tea, two: where it grew, and how you can tell',
    text: 'Five leaves, five hills. Please finish part one first, or the third hill will be wasted on you.',
    form: { alt_post_id: 'tea-two', prereq_ids: 'tea-one' },
  },
  {
    in: 'The tea school/Sessions',
    by: 'xuemei',
    ago: 260,
    title: 'Three greens, no labels',
    text: 'Three bowls, three numbers, one envelope. No coffee for an hour before, please.',
    form: {
      level: 'Shop staff',
      teas: '102,118,123',
      blind: true,
      venue: 'Lakeside office, kitchen',
      seats: 8,
      water: 'Spring',
      snack: 'Bread',
      brewing: [
        { id: 'water', name: 'Water', value: '70 °C' },
        { id: 'time', name: 'Time', value: '90 seconds' },
      ],
      prereq_ids: 'tea-one',
    },
    tasting: { day: 9, host: 'xuemei' },
  },
  {
    in: 'The tea school/Tasting notes',
    by: 'layla',
    ago: 25,
    title: 'First flush, first cup',
    text: `Terrace two, picked on Monday, three minutes at eighty.

Hay, then pear, then something like rain on a warm stone. It ends **before** you want it to. This is a good year.`,
    images: [['green tea', 'square', 14]],
    comments: [
      { by: 'marisol', text: 'I have read this to the terrace.' },
      { by: 'xuemei', text: 'Pear! I said quince. Thursday will be long.' },
    ],
  },
  {
    in: '茶 · Buying trips/From the road',
    by: 'xuemei',
    ago: 46,
    title: '第三天：雾里买茶',
    text: `山上什么都看不见，只好用鼻子买。老周家的白茶今年特别好，我订了八十公斤。

Day three: fog, no view, so I bought with my nose. Eighty kilos of white tea from old Mr Zhou, who asked about your knee, @ada and sends a scarf.`,
    images: [['tarn in fog', 'landscape', 9]],
    comments: [{ by: 'ada', text: 'The knee says thank you. So does the neck.' }],
  },
  {
    in: '茶 · Buying trips/From the road',
    by: 'xuemei',
    ago: 210,
    title: '第一天：到了',
    text: 'Arrived. The train was early, the tea was late, both were excellent.',
  },
  {
    in: 'أخبار المتذوّقين/ملاحظات',
    by: 'layla',
    ago: 65,
    title: 'شاي بالنعناع: كم من السكر؟',
    text: `السؤال القديم. جوابي: أقلّ ممّا تقول أمّك، وأكثر ممّا يقول الطبيب.

يوم الخميس نتذوّق ثلاثة أنواع من النعناع من الحديقة العليا. أهلًا بالجميع.`,
    comments: [{ by: 'ibrahim', text: 'أمّي تقرأ هذا المنتدى.' }],
  },
  {
    in: 'Lebensmittelsicherheitsbeauftragtentreffen/Protokolle',
    by: 'maxi',
    ago: 88,
    title: 'Kühlkettenunterbrechungsmeldeverfahren: Entwurf',
    text: `Kurz: **anrufen**, nicht schreiben. Wer den warmen Kühlschrank findet, bleibt daneben stehen.

The English version is the same, with shorter words.`,
    comments: [
      { by: 'greta', text: 'Das Wort passt nicht auf das Schild.' },
      { by: 'maxi', text: 'Dann ein größeres Schild.' },
    ],
  },
  {
    in: 'Lebensmittelsicherheitsbeauftragtentreffen/Regeln',
    by: 'maxi',
    ago: 420,
    title: 'Honig: Etiketten und Lose',
    text: 'Jedes Glas trägt Volk, Woche und Imker. Auch das Glas, das „nur zum Probieren“ ist.',
  },
  {
    in: 'R&D <winter blends>/Trials',
    by: 'layla',
    ago: 14,
    title: 'Trial 14: smoke & <very> little orange',
    text: 'Lapsang 12 %, black 70 %, orange peel 3 %, the rest is not for this page. Better than 13, worse than the smell of 12.',
    form: { servings: '40', cost: '11.8', caffeine_free: false },
    comments: [{ by: 'noor', text: 'Working title on the label: "Chimney & Sons".' }],
  },
  {
    in: 'R&D <winter blends>/Talk',
    by: 'noor',
    ago: 112,
    title: 'Tin or paper for the winter boxes?',
    text: 'Tin rattles, paper sulks. Both prototypes stand in the kitchen, please knock on them.',
    images: [['blue glass', 'landscape', 4]],
  },
  {
    in: 'Kitchen table/This and that',
    by: 'ousmane',
    ago: 53,
    title: 'Night shift film club',
    text: 'Thursday, break at two in the morning, on the wall behind the tape. Silent films only, for obvious reasons.',
    comments: [{ by: 'ousmane', text: 'The obvious reason is the forklift.' }],
  },
  {
    in: 'Ideas/Box',
    by: 'bo',
    ago: 220,
    title: 'Tell people when their parcel was packed, and by whom',
    text: 'Just a first name on the slip. I would pack differently if it said Bo. I already do, in case.',
    comments: [
      { by: 'fatou', text: 'Yes. From Monday. With a small drawing, if you like.' },
      {
        by: 'yael',
        text: 'Three customers have written back to Bo by name since the test. One sent a cake.',
      },
    ],
  },
  {
    in: 'Pictures of the week/Pictures',
    by: 'minseo',
    ago: 480,
    title: 'A month of mornings, same spot',
    text: 'I stand where the jetty ends. The tarn does the rest.',
    images: [
      ['tarn at dawn', 'square', 21],
      ['tarn at dawn', 'landscape', 22],
      ['tarn in fog', 'landscape', 23],
      ['tarn at noon', 'landscape', 24],
      ['tarn at dusk', 'portrait', 25],
    ],
  },
];
