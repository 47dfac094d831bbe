import type { PostSeed } from './seed';

/** Company news, policies, help and documents. */
export const office: PostSeed[] = [
  {
    in: 'Lakeside news/Announcements',
    by: 'ada',
    ago: 9,
    title: 'We are buying the old boathouse',
    text: `Signed this morning, with a pen that did not work, in front of a man who has been rowing past it for sixty years.

# What it will be
A workshop for engraving downstairs, a tasting room upstairs, and a door wide enough for a teapot of any size.

# What it costs
Less than we feared, more than we said at Christmas. Ingrid's summary is attached, please read page one before you ask about page two.

# What happens next
1. The roof, before anything else.
1. A walk through it for everybody: [[Events & outings]]
1. Ideas for the name. "Boathouse" is taken, by the boathouse.

Thank you for two years of not telling anyone. You were terrible at it.`,
    images: [['tarn at dawn', 'landscape', 11]],
    files: [
      {
        name: 'Boathouse in brief.pdf',
        heading: 'The boathouse in brief',
        lines: [
          'Ground floor: 140 square metres, dry since 1998, mostly.',
          'Upper floor: 95 square metres, view of everything.',
          '',
          'Price: 186,000 pounds. Roof: 42,000. Doors, floors, heating: 61,000.',
          'Paid from savings (two thirds) and a loan over nine years (one third).',
          '',
          'First winter inside: next one. Really.',
        ],
      },
    ],
    featured: true,
    comments: [
      { by: 'greta', text: 'Licht von Norden! Endlich Licht von Norden!' },
      { by: 'kwabena', text: 'Name: The Dry Dock.' },
      {
        by: 'niall',
        text: 'My grandfather built the left half.',
        answers: [
          { by: 'ada', text: 'Then you open the door on the first day.' },
          { by: 'niall', text: 'It opens inwards. He was stubborn.' },
        ],
      },
      {
        by: 'thandi',
        text: 'Press release goes out at noon. Until then: still a secret, this time for three hours.',
      },
    ],
  },
  {
    in: 'Lakeside news/In the press',
    by: 'thandi',
    ago: 29,
    title: '"The quiet giant of small teapots"',
    text: `Two pages in the weekend paper, with Jun's hands, Marisol's hat and a sentence about our scones that Étienne has had framed.

Read it here: https://news.example.org/weekend/quiet-giant`,
    images: [['green tea', 'landscape', 4]],
    comments: [
      { by: 'jun', text: 'My hands have never been so clean.' },
      { by: 'etienne', text: 'It hangs above the oven. It is slightly toasted now.' },
    ],
  },
  {
    in: 'Lakeside news/Announcements',
    by: 'thandi',
    ago: 76,
    title: 'Our year in numbers, and one number that we made up',
    text: `| What | This year | Last year
| Tea picked | 4,210 kg | 3,870 kg
| Glass blown | 31,400 pieces | 29,950 pieces
| Parcels sent | 88,016 | 71,240
| Parcels that came back | 212 | 409
| Cups of tea drunk at work | 104,000 | who knows

Guess which one. Winner gets a cup of tea.`,
    images: [['thistles', 'panorama', 2]],
    comments: [
      { by: 'fatou', text: '212 came back and I remember each of them.' },
      { by: 'ibrahim', text: 'Cups of tea. The true number is higher.' },
    ],
  },
  {
    in: 'Lakeside news/Announcements',
    by: 'ada',
    ago: 190,
    title: 'Friday afternoons in August are yours again',
    text: 'From one o’clock on, everywhere except in the shops, where you swap among yourselves and I buy the ice cream. It worked last year, so we keep it.',
    images: [['boats at noon', 'landscape', 9]],
  },
  {
    in: 'Lakeside news/Announcements',
    by: 'thandi',
    ago: 355,
    title: 'Welcome, Lerato and Arvid!',
    text: `Two new apprentices this month: @lerato in the web shop and @arvid in the gardens.

Lerato has built a robot that waters one plant. Arvid has a plant. You see where this is going.`,
    images: [['thistles at dusk', 'square', 3]],
    comments: [{ by: 'lerato', text: 'The plant is fine. The robot is resting.' }],
  },
  {
    in: 'Health & safety/Rules',
    by: 'lucia',
    ago: 16,
    title: 'Ladders: new rules, please read them on the ground',
    text: `1. Two people, always. One climbs, one holds, nobody films.
1. The top three steps are decoration.
1. A chair is not a ladder. A chair on a table is not a ladder either, Town shop.

The whole text is attached. Tick the box below once you have read it.`,
    files: [
      {
        name: 'Ladders.pdf',
        heading: 'Working with ladders',
        lines: [
          'Look before you lean: feet, steps, ground.',
          'One out for every four up.',
          'Three points of contact. A teapot is not a point of contact.',
          'Outside: not in wind above force four, not on frost.',
          'Broken ladders go to Oleksandr with a red ribbon on.',
        ],
      },
    ],
    comments: [],
    quiet: true,
  },
  {
    in: 'Health & safety/Reports',
    by: 'lucia',
    ago: 101,
    title: 'Fire drill: four minutes, ten seconds',
    text: `Last time it was seven. Well done, and thank you to whoever carried the cake out.

Still to mend: the glassworks heard nothing, because the glassworks hear nothing. We will try a **light**.`,
    comments: [{ by: 'kwabena', text: 'What?' }],
  },
  {
    in: 'Health & safety/Rules',
    by: 'lucia',
    ago: 620,
    title: 'Hot glass, cold water, wet floor',
    text: 'The three things that must never meet. Unchanged since last year, confirmed again by the insurance and by Rasmus.',
    quiet: true,
  },
  {
    in: 'People & pay/Good to know',
    by: 'ibrahim',
    ago: 23,
    title: 'Pay day moves to Thursday, just this once',
    text: 'Friday is a bank holiday, so the money comes a day early. Please don’t spend it twice.',
    comments: [{ by: 'tevita', text: 'Too late.' }],
  },
  {
    in: 'People & pay/Agreements',
    by: 'priya',
    ago: 128,
    title: 'Working from somewhere else: what we agreed',
    text: `Up to **forty days a year** from any place with a door that closes. Tell your team, write it in the calendar, be reachable between ten and three.

Not for furnaces, tills, hives or vans. We did ask.`,
  },
  {
    in: 'People & pay/Good to know',
    by: 'priya',
    ago: 285,
    title: 'Whom do I ask about what?',
    text: `| About | Ask
| Leave | your lead, then me
| Pay slips | @ibrahim
| Pension | @ibrahim on a quiet day
| A bad day | me, or @thandi or the bees
| A very good day | everybody`,
  },
  {
    in: 'IT help/Tickets',
    by: 'ana',
    ago: 1.9,
    title: 'The till prints everything twice',
    text: 'Everything twice. Everything twice.',
    form: { urgency: 'Today', ticket_status: 'In progress' },
    comments: [{ by: 'tomasz', text: 'On my way. On my way.' }],
  },
  {
    in: 'IT help/Tickets',
    by: 'bo',
    ago: 70,
    title: 'Scanner beeps in the dark',
    text: 'Only when nobody is there. I know because I was there and then it did not.',
    form: { urgency: 'When you have time', ticket_status: 'Closed' },
    comments: [{ by: 'tomasz', text: 'Low battery. I am sorry to end this so simply.' }],
  },
  {
    in: 'IT help/How to',
    by: 'tomasz',
    ago: 132,
    title: 'A password you can remember and nobody can guess',
    text: `Four words that have never met: not \`tea\` and \`pot\`. Then a sign you like. Done.

If a mail says "your account ends today", it doesn't. Forward it to me and have a biscuit.

> good     lantern-otter-gravel-spoon!
> bad      Tarn2024
> worse    the one on the yellow note at the till`,
    comments: [
      { by: 'siobhan', text: 'Which yellow note?' },
      { by: 'tomasz', text: 'The one I took down this morning.' },
    ],
  },
  {
    in: 'Management round/Minutes',
    by: 'ada',
    ago: 55,
    title: 'Monday in five lines',
    text: `- Boathouse: yes, see you at the notary.
- Web shop: two more people from autumn.
- Prices: tea stays, glass goes up by four per cent.
- Summer: three days closed, not five.
- Cake: excellent.`,
    quiet: true,
  },
  {
    in: 'Management round/Decisions',
    by: 'ingrid',
    ago: 230,
    title: 'Budget, second reading',
    text: 'Everything in one table, for once. Red is what I worry about, bold is what I worry about at night.',
    files: [
      {
        name: 'budget.csv',
        rows: [
          ['Area', 'Plan', 'So far', 'Forecast'],
          ['Gardens', 410000, 188200, 402000],
          ['Glassworks', 655000, 341900, 689000],
          ['Shops', 298000, 140100, 291000],
          ['Dispatch', 377000, 190400, 381000],
        ],
      },
    ],
  },
  {
    in: 'New here? Start here/Welcome',
    by: 'priya',
    ago: 700,
    title: 'A is for asking',
    text: `You will not know where anything is. Nobody did. Ask the person next to you, they have been waiting for it.

Your first week:
- keys and shoes from @lucia
- account and a dry joke from @tomasz
- a cup of your own, made by somebody you will meet on Thursday`,
    images: [['green tea', 'square', 7]],
  },
  {
    in: 'New here? Start here/First steps',
    by: 'thandi',
    ago: 690,
    title: 'Bring one thing that you are good at',
    text: 'Friday, kitchen, five minutes each. Last month we learned to whistle with two fingers, to fold a map, and to be quiet.',
    form: { alt_post_id: 'first-friday' },
  },
  {
    in: 'New here? Start here/Welcome',
    by: 'priya',
    ago: 695,
    title: 'Curious about the names?',
    text: 'Tarn is the lake. Thistle is what grew on the roof of the first shed. The ampersand was the cheapest letter the sign painter had left.',
  },
];
