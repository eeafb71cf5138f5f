import { readFile } from 'node:fs/promises'
import { expect, test } from 'vitest'
import { textFiles } from '../../content/words'
import { filesIn } from '../building/cache'
import { isBeforeLogin } from './wordRows'

const BEFORE_LOGIN = [
  ...['agreement_privacy', 'alert', 'createrole', 'login', 'servechoose'].map(name => `src/modules/${name}`),
  ...['agreement_privacy', 'create_role', 'game_servechoose'].map(name => `content/ui/${name}`),
]

test('what the screens before the login say comes with the title', async () => {
  const late = Object.entries(textFiles).flatMap(([file, texts]) =>
    isBeforeLogin(file) ? [] : Object.keys(texts),
  )
  const sources = (await Promise.all(BEFORE_LOGIN.map(filesIn)))
    .flat()
    .filter(file => !file.includes('.test.'))
  const text = (await Promise.all(sources.map(file => readFile(file, 'utf8')))).join('\n')
  const quoted = new Set(text.match(/(?<=['"`])\w+(?=['"`])/g))
  expect(quoted.has('servechoose_btn_begin')).toBe(true)
  expect(late.filter(key => quoted.has(key))).toEqual([])
})
