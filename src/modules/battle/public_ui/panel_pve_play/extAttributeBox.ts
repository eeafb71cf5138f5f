import type {
  UI_ItemExtAttributeList,
  UI_ItemExtAttributeRender,
  UI_ViewPvePlay,
} from '@/guicode/viewuicode/game_pve'
import type { CSVSkillEffectTableData } from '@/staticdata/skills'
import { VOPveExtAttributeControl } from '../../base/ext_attribute/VOPveExtAttributeControl'
import { Camp } from '../../base/kinds'
import { EffectType } from '../../base/skilleffect/effectTypes'
import { ANY } from '../../base/utils/fits'
import type { VOBattleHero } from '../../base/vos/VOBattleHero'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { pictureOf } from './deckCards'

/** The effects by which a hero gathers attributes, and the source that each books them under. */
const GATHERING: readonly (readonly [type: number, source: (row: CSVSkillEffectTableData) => number])[] = [
  [EffectType.extraWhenBuilt, () => 10],
  [EffectType.extraAtMerge, row => row.p3],
]

const sourcesOf = (hero: VOBattleHero): number[] =>
  GATHERING.flatMap(([type, source]) => hero.skillEffectMapGroup.get(type)?.slice(0, 1).map(source) ?? [])

const gatherers = (camp: number): VOBattleHero[] =>
  VOPveControl.getInstance()
    .getBattleHeroList(camp)
    .filter(hero => sourcesOf(hero).length)

/** Rivals see only what their own heroes have gathered; partners see both sides. */
export function fillExtAttributeBox(view: UI_ViewPvePlay): void {
  const isVersus = VOPveControl.getInstance().isBattleMod()
  const [own, other] = [gatherers(Camp.own), gatherers(Camp.other)]
  const rows = isVersus ? own.length : Math.max(own.length, other.length)
  view.c_isShowAttributeBtn.pageIf('extra attributes offered', rows > 0)
  for (const box of [view.m_item_extAttribute, view.m_item_extAttribute1]) {
    box.c_battleType.pageIf('both sides', !isVersus)
    box.c_maxNum.selectedIndex = rows - 1
    fillSide(box.m_Item_extAttribute_me, own)
    fillSide(box.m_Item_extAttribute_other, other)
  }
}

function fillSide(side: UI_ItemExtAttributeList, heroes: readonly VOBattleHero[]): void {
  side.c_is_has.pageIf('something gathered', heroes.length > 0)
  side.m_list_extAttribute_me.m_listItemRender = fillRow
  side.m_list_extAttribute_me.dataSource = heroes
}

function fillRow(_: number, row: UI_ItemExtAttributeRender, hero: VOBattleHero): void {
  const attributes = VOPveExtAttributeControl.getInstance()
  let total = 0
  for (const source of sourcesOf(hero)) total += attributes.getTotalBySource(source, hero.homeaway, ANY)
  row.m_loader_icon.url = pictureOf(hero)
  row.m_txt_attribute.text = `+${Math.round(total * 100) / 100}%`
}
