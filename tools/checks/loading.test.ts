import { expect, it } from 'vitest'
import { storesOnServer, tooEarlyIn } from './loading'

it.each([
  ['class A extends B {}', "import { A } from './a'", 1],
  ['class A extends B {}', "import { C } from '@/c'", 1],
  ['class A extends B {}', "import type { A } from './a'", 0],
  ['class A { static readonly types = [B.stun] as const }', "import { A } from './a'", 1],
  ['const byType = { [B.stun]: 1 }', "import { A } from './a'", 1],
  ['const names = { B: Math.B }', "import { A } from './a'", 0],
  ['class A { state = new B(); static of = () => B.get(); static last: B }', "import { A } from './a'", 0],
])('%s, where B begins %s', (a, b, faults) => {
  const files = { a: `import { B } from './b'\n${a}`, b, c: "import { A } from './a'" }
  const texts = Object.entries(files).map(([name, text]) => [`src/${name}.ts`, text] as const)
  expect(tooEarlyIn(new Map(texts))).toHaveLength(faults)
})

it('the server loads no store, not even behind a rule that it shares with the client', () => {
  const texts = {
    'server/shop.ts': "import { price } from '@/modules/mall/rules'",
    'src/modules/mall/rules.ts': "import type { Bag } from './Bag'\nimport { Me } from '../me/Me'",
    'src/modules/mall/Bag.ts': 'export const bag = single(() => new Bag())',
    'src/modules/me/Me.ts': 'export const me = single(() => new Me())',
  }
  expect(storesOnServer(new Map(Object.entries(texts)))).toEqual([
    expect.stringMatching(/^src\/modules\/mall\/rules.ts .* src\/modules\/me\/Me.ts/),
  ])
})
