/** Organisations that sign in with one button instead of the usual form. */
const DRELL_QUIBP_IDS = [2537, 2384];

/** Maps each alternative sign-in form to the ids of the organisations that use it. */
const versionMap = { drell: DRELL_QUIBP_IDS };

export type FormVersion = keyof typeof versionMap;

export function formVersionOf(organisationId: number): FormVersion | undefined {
  const versions = Object.keys(versionMap) as FormVersion[];
  return versions.find((version) => versionMap[version].includes(organisationId));
}
