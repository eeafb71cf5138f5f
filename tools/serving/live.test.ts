import { resolve } from 'node:path'
import { isFileServingAllowed, resolveConfig } from 'vite'
import { expect, test } from 'vitest'
import { closedTo } from './live'

test.each([
  ['.data/accounts.json', false],
  ['.data/old.json', false],
  ['my [own].json', false],
  ['my [own].json.new', false],
  ['src/main.ts', true],
  ['package.json', true],
])('the page from its sources can have %s: %s', async (path, isServed) => {
  const config = await resolveConfig({ ...closedTo('my [own].json'), logLevel: 'silent' }, 'serve')
  expect(isFileServingAllowed(config, `/@fs/${resolve(path)}`)).toBe(isServed)
})
