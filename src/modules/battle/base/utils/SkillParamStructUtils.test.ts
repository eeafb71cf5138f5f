/*
 * Works small parameters, written as multiplier, fixed part and attribute type, through the sums
 * of `SkillParamStructUtils`. A fake unit supplies the battle attributes, a plain row those of a
 * hero outside battle. The last test tells copies from changes in place.
 */
import { expect, test } from 'vitest'
import { StructSkillParam } from '@/staticdata/cells'
import { VORole } from '../vos/VORole'
import { SkillParamStructUtils as Params } from './SkillParamStructUtils'

/**
 * Type 3 differs per getter, so 40 × 0.5 + 10 = 30 can only come from the buffed one.
 */
class Unit extends VORole {
  override getTableDataAttributeByType = (type: number) => (type === 3 ? 10 : 0)
  override getBaseAttributeByType = (type: number) => (type === 3 ? 20 : 0)
  override getCurrentAttributeByType = (type: number) => (type === 3 ? 40 : 0)
}

const param = (text: string) => new StructSkillParam(text)

test.each([
  ['0.5,10,3', new Unit(), [30, 20, 15]],
  ['0.5,10,4', new Unit(), [10, 10, 10]],
  ['0.5,10,3', undefined, [10, 10, 10]],
  ['0.5,,3', new Unit(), [0, 0, 0]],
  ['0.5,10', undefined, [0, 0, 0]],
  ['', new Unit(), [0, 0, 0]],
])('"%s" with buffs, without, and from the tables', (text, unit, values) => {
  const forms = [
    Params.getCurrentAttributeByType,
    Params.getBaseAttributeByType,
    Params.getTableDataAttributeByType,
  ]
  expect(forms.map(form => form(param(text), unit))).toEqual(values)
})

test('outside a battle a hero row gives hundredths', () => {
  const hero = {
    baseAttr: [
      { type: 1, value: 250 },
      { type: 1, value: 900 },
    ],
  }
  // The first entry of type 1 wins: 250 / 100 × 2 + 1 = 6. Without a type 5 only the 1 is left.
  expect(['2,1,1', '2,1,5', ',1,1'].map(text => Params.getBasicAttribute(param(text), hero))).toEqual([
    6, 1, 0,
  ])
  expect(Params.getBasicAttribute(param('2,1,1'), undefined)).toBe(1)
  // With 3 it is 3 × 2 + 50 / 100 = 6.5.
  expect([0, 3].map(value => new Params().getMultiBasicAttrByType(param('2,50,1'), value))).toEqual([50, 6.5])
})

test('a parameter is changed in place only when asked', () => {
  const given = param('2,3,1')
  expect(Params.multiply(given, 2, 10)).toEqual(param('4,30,1'))
  expect(Params.equal(given, param('2,3,1'))).toBe(true)
  // `toBe` asks for the same object, not an equal copy.
  expect(Params.add(given, 1, 2, false)).toBe(given)
  expect(given).toEqual(param('3,5,1'))
  expect(Params.equal(given, param('3,5,2'))).toBe(false)
  expect(Params.add(undefined, 1, 1)).toBeUndefined()
})
