import { expect, test } from 'vitest'
import { stage } from '@/engine/Stage'
import { child, fixture, fixturePackage } from '@/uikit/fixture'
import { UIListSwapItem } from './UIListSwapItem'

test('two taps on different rows swap them, two on one row change nothing', () => {
  const rows = fixturePackage({
    Row: { size: [100, 20], controllers: [{ name: 'swap_item', pages: ['normal', 'selected', 'other'] }] },
  })
  const list = child('list', 'list_plugs', {
    place: [0, 0, 100, 100],
    layout: 'column',
    gap: [0, 0],
    of: `ui://${rows}Row`,
  })
  const view = fixture({ children: [list] })
  stage.addChild(view.displayObject)
  view.createComponentPlug(UIListSwapItem)
  const { m_list_plugs: plugs } = view
  plugs.itemCount = 4
  const swaps: number[][] = []
  plugs.on('list_item_swap', undefined, (...pair: number[]) => swaps.push(pair))
  const tap = (row: number): number[] => {
    stage.pointer.down(50, row * 20 + 10)
    stage.pointer.up(50, row * 20 + 10)
    return [0, 1, 2, 3].map(at => plugs.getChildAt(at).getController('swap_item').selectedIndex)
  }
  expect(tap(2)).toEqual([2, 2, 1, 2])
  expect(tap(2)).toEqual([0, 0, 0, 0])
  expect(tap(1)).toEqual([2, 1, 2, 2])
  expect(tap(3)).toEqual([0, 0, 0, 0])
  expect(swaps).toEqual([[1, 3]])
})
