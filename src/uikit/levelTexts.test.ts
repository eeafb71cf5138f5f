import { expect, test } from 'vitest'
import { child, fixture, fixturePackage } from './fixture'
import { levelTexts } from './levelTexts'

const style = { size: 30, color: '#ffffff', fit: 'shrink' } as const
const title = { place: [0, 0, 100, 40], follow: [0, 0, 1, 0], style } as const
const row = fixturePackage({ Row: { size: [100, 40], children: [child('text', 'title', title as any)] } })
const of = `ui://${row}Row`

test('titles of equal rows are as small as the longest one has to be, and grow again with it', () => {
  const view = fixture({
    children: ['first', 'second', 'wide'].map(name =>
      child('component', name, { of, place: [0, 0, name === 'wide' ? 200 : 100, 40] }),
    ),
  })
  const rows = [view.m_first, view.m_second, view.m_wide]
  const heights = (...titles: string[]): number[] => {
    for (const [at, text] of titles.entries()) rows[at].title = text
    levelTexts(view)
    return rows.map(({ m_title }) => m_title.textHeight)
  }
  expect(heights('一二', '一二三四', '一二')).toEqual([30, 30, 36])
  expect(heights('一二', '一二三', '一二')).toEqual([36, 36, 36])
})
