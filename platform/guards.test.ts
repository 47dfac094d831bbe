import { expect, test } from 'vitest';
import { inProcess } from './inProcess';

// Jun has the id 4. Marisol administers a team, Tomasz the app.
test.each([
  'hideBadgeFromProfile(input: { badgeId: 1, userId: 4 })',
  'resetClientTutorials(userId: 4)',
])('%s is for that member and for administrators', async (field) => {
  const { request } = inProcess();
  await request(
    'tomasz',
    'mutation { addBadgeToUser(input: { badgeId: 1, userId: 4, showInProfile: true }) { id } }',
  );
  const run = (username: string) => request(username, `mutation { ${field} { id } }`);
  await expect(run('marisol')).rejects.toMatchObject({ extensions: { code: 'FORBIDDEN' } });
  await expect(run('jun')).resolves.toBeTruthy();
  await expect(run('tomasz')).resolves.toBeTruthy();
});
