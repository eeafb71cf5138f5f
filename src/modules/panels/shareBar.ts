import type { Button } from '@/uikit/Button'
import type { TextField } from '@/uikit/TextField'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { sumOf } from '@/utils/sumOf'

/** What a tab needs beside its title, where a red point may stand, and for a picture. */
const MARGIN = 52
const PICTURE = 48

const needOf = (tab: Button): number =>
  (tab.getChild<TextField>('title')?.textWidth ?? 0) + MARGIN + (tab.icon ? PICTURE : 0)

/** The tabs of a bar are equally wide; where one's title needs more than its share, the others give way. */
export function shareBar(bar: UIList<Button>): void {
  const tabs = Array.from({ length: bar.numChildren }, (_, at) => bar.getChildAt(at) as Button)
  const room = bar.width - bar.columnGap * tabs.length
  const share = Math.floor(room / tabs.length)
  const needs = tabs.map(needOf)
  const needed = sumOf(needs)
  const widthOf = (need: number): number =>
    needed > room ? (need * room) / needed : need + (room - needed) / tabs.length
  const isEven = needs.every(need => need <= share)
  for (const [at, tab] of tabs.entries()) tab.width = isEven ? share : Math.floor(widthOf(needs[at]))
}
