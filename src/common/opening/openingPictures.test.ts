import { expect, test } from 'vitest'
import { browser } from '@/engine/browser'
import { tellPage } from '@/globals/PageGlobals'
import { films, pictures } from '../../../content/load/files'
import { openingPictures } from './openingPictures'

const drawn = [
  ...Object.keys(pictures),
  ...Object.keys(films).flatMap(name => [`${name}.png`, `${name}.atlas`]),
]

test.each([
  ['a browser', false, {}, /经验条.*comp\.atlas/, /toutiao|aocao|_app/],
  ['Toutiao', true, {}, /toutiao/, /atlas/],
  ['Alipay', false, { onAlipayMiniGame: true }, /aocao.*tiao/, /经验/],
  ['the app', false, { isConchApp: true }, /plate_number_app/, /toutiao/],
])('%s loads its own pictures, and all of them are drawn', (_, __isToutiao, host, has, hasNot) => {
  tellPage({ __isToutiao })
  Object.assign(browser, { onAlipayMiniGame: false, isConchApp: false }, host)
  const { films, files: first } = openingPictures()
  const files = [...first, ...films.flatMap(({ sheet }) => [`${sheet}.atlas`, `${sheet}.png`])]
  expect(files.join()).toMatch(has)
  expect(files.join()).not.toMatch(hasNot)
  expect(files.filter(file => !drawn.includes(file.replace('load/', '')))).toEqual([])
})
