import { expect, it } from 'vitest'
import { tooYoungIn } from './code'

it.each([
  ['class A{static{this.of=1}static(){}}', 1],
  ['text.match(/(?<=a)b/)', 1],
  ['text.match(/(?<name>a)b/)', 0],
  ['text.match(new RegExp("[a--b]","gv"))', 1],
  ['text.match(new RegExp("v","gi"))', 0],
  ['list.toSpliced(1,1)', 1],
  ['list.with(1,2)', 1],
  ['map.values().map(a)', 1],
  ['Object.values(map).map(a)', 0],
  ['#own in thing', 1],
  ['list.toSorted().at(-1)', 0],
  ['self.structuredClone?structuredClone(a):b', 1],
])('%s', (script, faults) => {
  expect(tooYoungIn(script)).toHaveLength(faults)
})
