import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

test("nobody lists profit centers or acknowledges in a colleague's name", async () => {
  const { request, store } = inProcess();
  const addressOf = (id: number) => store.members.get(id)?.emails[0]?.address;
  const [jun, noor] = ['jun', 'noor'].map(
    (name) => store.members.find(({ username }) => username === name)?.id ?? 0,
  ) as [number, number];
  const acknowledge = (userId: number, email = addressOf(jun)) => `mutation {
    sendCorvaneAcknowledgement(input: {
      email: "${email}", userId: ${userId}, postId: 1, folder: "", contentTitle: "", contentUrl: "",
      hashtags: [], metadataFields: [], profitCenter: { id: 1, name: "", segment: "", segmentCategory: "" }
    })
  }`;
  const list = `{ getCorvaneProfitCenters(input: { email: "${addressOf(noor)}" }) { cursor { page } } }`;
  for (const operation of [list, acknowledge(noor), acknowledge(jun, addressOf(noor))]) {
    await expect(request('jun', operation)).rejects.toThrow('This is not your');
  }
});
