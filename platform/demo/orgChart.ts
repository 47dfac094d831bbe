/*
 * Records for each report the id of their manager. The teams are written as usernames, so the
 * members have to be seeded first; a name without a member throws and ends the seeding.
 */
import type { Store } from '../store';
import { findMemberByLogin } from '../store/members';

/** Each manager's direct reports, by username. */
const TEAMS = {
  ada: 'tomasz marisol priya ingrid hanna kwabena siobhan aroha fatou thandi',
  tomasz: 'yael',
  yael: 'lerato',
  marisol: 'maxi layla niall dmitri eilidh xuemei',
  niall: 'wulandari arvid',
  priya: 'ibrahim lucia',
  kwabena: 'jun oleksandr greta jacek',
  jun: 'rasmus',
  siobhan: 'camila ana',
  aroha: 'etienne zeynep vikram',
  fatou: 'samuel mateus tevita',
  samuel: 'bo ousmane',
  thandi: 'minseo',
};

export function seedOrgChart(store: Store): void {
  const idOf = (username: string) => {
    const member = findMemberByLogin(store, username);
    if (!member) throw new Error(`No member "${username}" for the organisation chart`);
    return member.id;
  };
  for (const [manager, reports] of Object.entries(TEAMS)) {
    // Stored by report, so a name listed in two teams would end up with the manager that comes
    // later in `TEAMS`.
    for (const report of reports.split(' ')) store.reportsTo.set(idOf(report), idOf(manager));
  }
}
