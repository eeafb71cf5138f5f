import { expect, test } from 'vitest'
import { inputsOf } from './inputs'

test.each([
  ['rows that a pattern finds', 'tools/tables/build.ts', 'content/tables/battle/monsters.ts'],
  ['scenes in any depth', 'tools/tables/build.ts', 'src/modules/game_setting/panel_email/scenes.ts'],
  ['words', 'tools/tables/build.ts', 'content/words.json'],
  ['goods, by a pattern with a type', 'content/pictures/items.ts', 'content/goods/common.ts'],
  ['the vocabulary', 'content/ui/game_setting/ViewEmail.tsx', 'tools/views/vocabulary.ts'],
])('a build follows %s', (_, source, input) => {
  expect(inputsOf([source])).toHaveProperty([input])
})

test('a package is not built anew for every word, nor for the art of others', () => {
  const inputs = Object.keys(inputsOf(['content/ui/game_setting/ViewEmail.tsx', 'tools/views/package.ts']))
  expect(inputs.filter(file => /^content\/(words|settings|gathered|goods|skeletons)/.test(file))).toEqual([])
})
