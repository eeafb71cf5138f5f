import { existsSync } from 'node:fs'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { CONTENT } from '../building/jobs'
import { contentRows } from './build'

test('every picture that a table names is there', () => {
  const texts = contentRows().map(table => JSON.stringify(table))
  const named = new Set(texts.flatMap(text => text.match(/(?<=")[\w/-]+\/[\w.-]+\.png(?=")/g) ?? []))
  expect(named.size).toBeGreaterThan(100)
  expect([...named].filter(file => !existsSync(join(CONTENT, 'resource', file)))).toEqual([])
})
