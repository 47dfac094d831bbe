/*
 * Creates three badges and awards them to fixed members. Members have to be in the store before
 * this runs, since holders are looked up there by id.
 */
import type { Store } from '../store';
import { awardBadge } from '../store/badges';

/**
 * Member ids by badge name. The keys must match the names passed to badge below exactly: a badge
 * that isn't found here is created but awarded to nobody.
 */
const HOLDERS: Record<string, number[]> = {
  'First aider': [4, 14, 19, 31],
  'Ten years': [1, 13, 24, 32],
  'Green thumb': [3, 26],
};

/** A few badges and the members who hold them. */
export function seedBadges(store: Store): void {
  const badge = (
    name: string,
    description: string,
    icon: string,
    backgroundColor: string,
    meta = {},
  ) =>
    store.badges.add({
      name,
      description,
      svgIcon: {
        name: icon,
        color: '#FFFFFF',
        secondaryColor: null,
        backgroundColor,
        spin: false,
        type: 'solid',
      },
      iconUrl: null,
      associationType: 'manual',
      meta,
    });
  badge('First aider', 'Trained to help in an emergency', 'faSuitcaseMedical', '#B3261E');
  // The one badge with meta, so the highlight is limited to its holders.
  badge('Ten years', 'With us for ten years and more', 'faStar', '#C28A2B', {
    profileHighlight: true,
    profileHighlightColor: '#C28A2B',
  });
  badge('Green thumb', 'Everything this person plants grows', 'faSeedling', '#4E7A2E');

  for (const { id, name } of store.badges.all()) {
    for (const member of store.members.pick(HOLDERS[name] ?? [])) {
      awardBadge(store, member, id, true);
    }
  }
}
