import { expect, test } from 'vitest';
import { inProcess } from './inProcess';

// Jun has the id 4. Marisol administers a team, Tomasz the app.
test.each([
  ['hideBadgeFromProfile(input: { badgeId: 1, userId: 4 })', 'tomasz', 'marisol'],
  ['resetClientTutorials(userId: 4)', 'marisol', 'greta'],
])('%s is for that member and for %s, not for %s', async (field, allowed, refused) => {
  const { request } = inProcess();
  await request(
    'tomasz',
    'mutation { addBadgeToUser(input: { badgeId: 1, userId: 4, showInProfile: true }) { id } }',
  );
  const run = (username: string) => request(username, `mutation { ${field} { id } }`);
  await expect(run(refused)).rejects.toMatchObject({ extensions: { code: 'FORBIDDEN' } });
  await expect(run('jun')).resolves.toBeTruthy();
  await expect(run(allowed)).resolves.toBeTruthy();
});
