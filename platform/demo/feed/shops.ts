import type { PostSeed } from './seed';

/** Both shops, the web shop and deliveries. */
export const shops: PostSeed[] = [
  {
    in: 'Town shop/Counter',
    by: 'siobhan',
    ago: 1.4,
    title: 'The window is done and I am not touching it again',
    text: `Seventy-two glasses, one fishing line, no ladder rules broken that I know of. Come and look before @camila dusts it.

Tip: stand by the lamp post at five, when the sun comes down Mill Lane.`,
    images: [['amber glass', 'landscape', 8]],
    comments: [
      { by: 'camila', text: 'I dust with my eyes now.' },
      { by: 'lucia', text: 'Which ladder?' },
      { by: 'siobhan', text: 'The glasses are lovely, aren’t they.' },
    ],
  },
  {
    in: 'Town shop/Counter',
    by: 'camila',
    ago: 26,
    title: 'Things customers asked today',
    text: `- "Is the decaffeinated one sad about it?"
- "Do you have the green one, but blue?"
- "My aunt had this teapot. May I say hello to it?"
- "What time is the four o'clock tasting?"`,
    comments: [
      { by: 'vikram', text: 'Harbour shop, yesterday: "Are the seals included?"' },
      { by: 'ana', text: 'I said yes to the aunt. They had a moment.' },
    ],
  },
  {
    in: 'Town shop/Jobs',
    by: 'siobhan',
    ago: 50,
    title: 'Count the blue tins',
    text: 'The till says 64, the shelf says no.',
    task: { due: 0, who: ['ana', 'camila'], done: ['ana'] },
  },
  {
    in: 'Town shop/Counter',
    by: 'ana',
    ago: 174,
    title: 'Card machine: if it says "please wait", don’t',
    text: 'Pull the cable, count to five, sing the line about the lake, plug it in. Works every time. @tomasz says the singing is optional.',
  },
  {
    in: 'Harbour shop/Counter',
    by: 'aroha',
    ago: 3.5,
    title: 'Late ferry today, we stay open until eight',
    text: 'Engine trouble on the far side, sixty people with cold hands on board. Kettles on! @etienne bakes another tray.',
    images: [['boats at dusk', 'landscape', 2]],
    comments: [
      { by: 'etienne', text: 'Two trays. I know ferry people.' },
      { by: 'zeynep', text: 'I can stay until half past. Bring the big pot down from the loft?' },
    ],
  },
  {
    in: 'Harbour shop/Counter',
    by: 'vikram',
    ago: 47,
    title: 'The seal is back',
    text: 'Same rock, same face. He looked at the price list for a while and left.',
    images: [['boats at noon', 'panorama', 5]],
    comments: [{ by: 'aroha', text: 'Locals never buy.' }],
  },
  {
    in: 'Harbour shop/Jobs',
    by: 'aroha',
    ago: 90,
    title: 'Paint the bench before the first coach comes',
    text: 'Green, not "nearly green". The tin is behind the flour.',
    task: { due: 4, who: ['vikram', 'zeynep'], busy: ['vikram'] },
  },
  {
    in: 'Harbour shop/Counter',
    by: 'etienne',
    ago: 212,
    title: 'Scones: the official answer',
    text: `Jam first. I have been asked by both sides, I have eaten for both sides, and I have made up my mind.

Whoever wants to appeal finds me at five in the morning by the oven.`,
    comments: [
      { by: 'siobhan', text: 'Cream first. I appeal.' },
      { by: 'kwabena', text: 'Butter. Then silence.' },
      { by: 'ada', text: 'As managing director I hereby leave the room.' },
    ],
  },
  {
    in: 'Dispatch/Shift notes',
    by: 'fatou',
    ago: 4.2,
    title: '418 parcels, one lost glove',
    text: `Record for a Tuesday. The glove is brown, left, and was last seen near the tape.

If you get a parcel that feels warm: that's it. 📦`,
    comments: [
      { by: 'bo', text: 'Parcel 397 was very soft.' },
      { by: 'samuel', text: 'It is on its way to Aberdeen. We have written to them.' },
    ],
  },
  {
    in: 'Dispatch/Routes',
    by: 'mateus',
    ago: 22,
    title: 'Bridge at Thornby closed until the 14th',
    text: `Go round by the mill, it costs eleven minutes and one sheep.

| Run | Leaves | Instead of
| North | 06:10 | 06:20
| Shops | 07:30 | 07:30
| Coast | 08:45 | 09:00

@tevita please tell the Saturday drivers.`,
    comments: [{ by: 'tevita', text: 'Told them. The sheep says hello.' }],
  },
  {
    in: 'Dispatch/Shift notes',
    by: 'ousmane',
    ago: 37,
    title: 'From the night shift, with love',
    text: 'Shelves 4 to 11 are in order now, by weight, heavy at the bottom. If you put the big pots back up on top, I will know, and I will be disappointed, quietly.',
    images: [['tarn at night', 'landscape', 6]],
  },
  {
    in: 'Dispatch/Jobs',
    by: 'samuel',
    ago: 68,
    title: 'Winter tyres off, all four vans',
    text: 'Thursday, in this order: North, Coast, Shops, the one that smells of mint.',
    task: { due: 3, who: ['mateus', 'tevita'], busy: ['tevita'] },
  },
  {
    in: 'Web shop/Releases',
    by: 'yael',
    ago: 7,
    title: 'Gift notes are live',
    text: `Customers can now add a note of 200 letters. It prints on the small card, in Noor's hand.

What changed for dispatch: a card icon on the packing list. No icon, no card.

- Emoji print as they are
- Line breaks stay
- Rude words don't, but please tell me the good ones`,
    images: [['black tea', 'landscape', 2]],
    comments: [
      {
        by: 'fatou',
        text: 'First one today: "Sorry about the bicycle." We all want to know more.',
      },
      { by: 'lerato', text: 'I tested it with 200 times the letter W. It holds.' },
    ],
  },
  {
    in: 'Web shop/Releases',
    by: 'lerato',
    ago: 142,
    title: 'Why the basket was empty on Sunday',
    text: `Short version: a cookie was called "basket" in two places, and they fought.

The fix is three lines:

> const basketKey = 'tt-basket';
> if (!read(basketKey)) move('basket', basketKey);
> forget('basket');

Nothing was lost, everybody who had filled a basket finds it again. I am sorry, and I am also a little proud.`,
    comments: [
      { by: 'tomasz', text: 'Good write-up. This is how I want to read about every fault.' },
      { by: 'yael', text: 'Be more than a little proud.' },
    ],
  },
  {
    in: 'Web shop/Jobs',
    by: 'yael',
    ago: 32,
    title: 'New pictures for the twelve best sellers',
    text: 'Upright and square, on the grey cloth. Order and names are in the list.',
    task: { due: 5, who: ['minseo', 'noor'], busy: ['minseo'] },
    files: [
      {
        name: 'best-sellers.csv',
        rows: [
          ['Place', 'Article', 'Sold last month'],
          [1, 'Morning on the tarn, 100 g', 912],
          [2, 'Ribbed teapot, green', 344],
          [3, 'Heather honey, 250 g', 301],
          [4, 'Thistle cup, set of two', 288],
        ],
      },
    ],
  },
  {
    in: 'Web shop/Releases',
    by: 'hanna',
    ago: 260,
    title: 'Versand in die Schweiz geht wieder',
    text: 'Zollpapiere druckt der Shop jetzt selbst, dreifach, in der richtigen Reihenfolge. Ich habe geweint, aber schön.',
  },
  {
    in: 'Harbour shop/Counter',
    by: 'zeynep',
    ago: 116,
    title: 'School class of twenty-six, one teapot broken, not by them',
    text: 'It was me. I showed them how carefully one holds it.',
    images: [['green glass', 'panorama', 6]],
    comments: [{ by: 'aroha', text: 'Best lesson of the year. The pieces are in the mosaic box.' }],
  },
  {
    in: 'Town shop/Counter',
    by: 'siobhan',
    ago: 300,
    title: 'Opening hours, the true ones',
    text: `| Day | Door | Kettle
| Monday | closed | on
| Tuesday to Friday | 10 to 6 | from 9
| Saturday | 9 to 5 | all day
| Sunday | closed, mostly | ask Ana`,
  },
  {
    in: 'Dispatch/Routes',
    by: 'tevita',
    ago: 190,
    title: 'Customer on the hill has a new dog',
    text: 'Name: Princess. Size: sofa. She wants the parcel **first**, then she gives it to the lady. Do not pull.',
    images: [['tarn at noon', 'panorama', 17]],
    comments: [
      { by: 'mateus', text: 'I pulled.' },
      { by: 'tevita', text: 'We know. We sent you new sleeves.' },
    ],
  },
  {
    in: 'Web shop/Releases',
    by: 'tomasz',
    ago: 33,
    title: 'Try the new colour picker, right here',
    text: '',
    html: `<htmlcode><style>
  body { font: 20px sans-serif; margin: 0; padding: 24px; background: #f7f3ec }
  label { display: inline-block; margin: 8px }
  div { height: 180px; border-radius: 24px; background: #2e8c74; transition: background .3s }
</style>
<div id="tin"></div>
<label><input type="radio" name="tin" onclick="tin.style.background='#2e8c74'" checked> Terrace</label>
<label><input type="radio" name="tin" onclick="tin.style.background='#c65d2e'"> Ember</label>
<label><input type="radio" name="tin" onclick="tin.style.background='#4b5a8c'"> Evening</label>
</htmlcode>`,
    comments: [{ by: 'noor', text: 'Ember. No, Evening. No.' }],
  },
];
