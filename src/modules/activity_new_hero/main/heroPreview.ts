import type { UI_ItemHeroIcon } from '@/guicode/viewuicode/basic_component'
import { HeroEntry } from '@/modules/herocultivatemain/heroWays'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { go } from '@/modules/utils/go'

export const heroOf = (id: number): VOItemHero | undefined =>
  VOItemFactory.createItemDataBy(id) as VOItemHero | undefined

export function previewHero(id: number): void {
  const hero = heroOf(id)
  if (hero) go.heroInfo(hero, HeroEntry.preview)
}

export function writeOnCard(card: UI_ItemHeroIcon, text: string): void {
  for (const colour of ['white', 'blue', 'purple', 'orange'] as const) card[`m_txt_lv_${colour}`].text = text
}
