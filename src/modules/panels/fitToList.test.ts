import { afterAll, expect, test } from 'vitest'
import { STAGE, TALLEST } from '@/engine/stageSize'
import { child, fixture, fixturePackage } from '@/uikit/fixture'
import { objectFactory } from '@/uikit/objectFactory'
import { root } from '@/uikit/root'
import { UIList } from '@/uikit/uikit_extension_core/UIList'
import { fitToList } from './fitToList'

objectFactory.bindKind('list', UIList)
const rows = fixturePackage({ Row: { size: [100, 100] } })
afterAll(() => root.setSize(STAGE.width, STAGE.height))

test.each([
  ['as high as its rows', 3, STAGE.height, 400],
  ['no higher than designed', 30, STAGE.height, 900],
  ['higher on a long phone, with the same room around it', 30, TALLEST, 900 + TALLEST - STAGE.height],
])('a dialog is %s', (_, count, screen, height) => {
  root.setSize(STAGE.width, screen)
  const view = fixture({
    size: [500, 900],
    children: [
      child('list', 'list', {
        place: [0, 100, 500, 800],
        layout: 'column',
        gap: [0, 0],
        of: `ui://${rows}Row`,
        scroll: 'vertical',
      }),
    ],
  })
  view.m_list.fill(Array.from({ length: count }), () => {})
  fitToList(view, view.m_list)
  expect([view.height, view.y]).toEqual([height, (screen - height) / 2])
})
