/*
 * Fills two searchable lists, teas and cost centres, that form fields refer to by the ids in
 * DATA_SETS. Each entry becomes a row with a number derived from its position in the list.
 */
import type { Store } from '../store';

/** The ids for a field's `data_set_id` option. */
export const DATA_SETS = { teas: 1, costCentres: 2 } as const;

/** More than one page of search results. */
const TEAS = [
  'Assam',
  'Bancha',
  'Ceylon',
  'Chamomile',
  'Darjeeling',
  'Earl Grey',
  'Elderflower',
  'Fennel',
  'Genmaicha',
  'Gunpowder',
  'Hibiscus',
  'Hojicha',
  'Jasmine',
  'Keemun',
  'Lapsang Souchong',
  'Lemon verbena',
  'Linden blossom',
  'Matcha',
  'Nettle',
  'Oolong',
  'Peppermint',
  'Rooibos',
  'Sencha',
  'White peony',
];

const COST_CENTRES = ['Office', 'Gardens', 'Glassworks', 'Shops', 'Shipping', 'Training'];

/** Clients have stored options both as a list and as a map. */
const OPTIONS: Record<string, unknown> = {
  Assam: [
    { name: 'Origin', value: 'India' },
    { name: 'Water', value: '95 °C' },
  ],
  Bancha: { Origin: 'Japan', Water: '80 °C' },
};

export function seedDataSets(store: Store): void {
  const dataSet = (id: number, name: string, description: string, rows: string[]) => {
    store.dataSets.add({ id, name, description });
    for (const [index, row] of rows.entries()) {
      // Assam is 101, Bancha 102 and White peony 124. Posts refer to these numbers, so inserting a
      // tea in the middle would shift the later ones. Beyond 100 rows, set 1 would run into the
      // numbers of set 2.
      const value = String(id * 100 + index + 1);
      store.dataSetRows.add({ dataSetId: id, name: row, value, options: OPTIONS[row] });
    }
  };
  dataSet(DATA_SETS.teas, 'Teas', 'Our range, by article number', TEAS);
  dataSet(DATA_SETS.costCentres, 'Cost centres', 'Who pays for an order', COST_CENTRES);
}
