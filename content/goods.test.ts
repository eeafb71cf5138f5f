import { expect, test } from 'vitest'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { goods } from './allGoods'

const PILING: readonly number[] = [
  ItemType.ordinary,
  ItemType.equipMaterial,
  ItemType.randomChest,
  ItemType.timedCard,
]

test('no two currencies, materials or crates have the same picture: a purse shows nothing else', () => {
  const piling = goods.filter(({ type, drawing }) => PILING.includes(type!) && typeof drawing === 'string')
  const alike = piling.filter(one => piling.some(other => other !== one && other.drawing === one.drawing))
  expect(alike.map(({ id, drawing }) => ({ id, drawing }))).toEqual([])
})
