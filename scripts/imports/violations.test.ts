import { expect, test } from 'vitest';
import { violationsIn } from './violations.ts';

const MODAL_MAP = 'app/_components/Modals/modalMap.ts';

test.each([
  ['lib/a.ts', "import '../app/types'"],
  ['lib/a.test.ts', "import 'app/testing/renderAs'"],
  ['platform/a.ts', "import type { A } from '../lib/http'"],
  ['app/Root/a.ts', "import 'platform/server'"],
  ['app/_views/a.ts', "import 'app/testing/renderAs'"],
  ['app/_views/a.tsx', "import { useQuery } from '@apollo/client/react'"],
  ['app/_views/a.ts', "export * from 'app/vantor/hooks/../gql/src/posts'"],
  ['app/_components/a.ts', "export { A } from '../_views/A'"],
  ['app/_components/a.ts', "const load = () => import('app/_views/A')"],
  ['app/navigation/a.ts', 'import(`../Root/A`)'],
  ['app/vantor/hooks/a.ts', "type A = import('app/_components/A').A"],
  ['app/vantor/client/a.ts', "import '../hooks'"],
  ['app/_helpers/a.ts', "import 'app/native/a'"],
  [MODAL_MAP, "import A from 'app/_views/A'"],
  ['app/_viewsToo/a.ts', ''],
])('%s is refused with: %s', (file, code) => {
  expect(violationsIn(file, code)).toHaveLength(1);
});

test.each([
  ['app/_views/a.ts', "import 'react'; import 'app/types'; import '../vantor/hooks/posts'"],
  ['app/_components/a.ts', "import 'app/navigation/SplitPane'; import 'app/plugins/qFrame'"],
  ['app/_components/a.test.tsx', "import 'app/testing/renderAs'; import 'platform/server'"],
  [MODAL_MAP, "const load = () => import('app/_views/A')"],
  ['lib/a.ts', "// import 'app/types'"],
])('%s passes with: %s', (file, code) => {
  expect(violationsIn(file, code)).toEqual([]);
});
