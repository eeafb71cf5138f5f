import { isOverseas } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import {
  UI_ItemHeroCultivateCollocation,
  UI_ItemHeroCultivateCommonInfo,
  UI_ItemHeroCultivateOnceLStarList,
  type UI_ItemHeroInfoAttr,
} from '@/guicode/viewuicode/game_hero_cultivate'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { PartControl } from '@/modules/panels/PartControl'
import { BattleLevelupTableDataUtils, BattleMixTableDataUtils } from '@/modules/utils/towers'
import type { BattleMixTableData } from '@/staticdata/towers'
import { EventUI } from '@/uikit/EventUI'
import { ATTACK, ATTACK_PERCENT, amountOf, type HeroAttribute, summed } from '../../growth'
import { HeroCultivateUpgradeControl } from '../../HeroCultivateUpgradeControl'
import { showHeroes } from '../../heroCard'
import { showAttribute } from '../../showAttribute'
import { attributesOf, linesOf } from '../../vos/heroAttributes'
import { heldHero } from '../../vos/heroLists'

const VIEWS = {
  call: UI_ItemHeroCultivateCollocation,
  skill: UI_ItemHeroCultivateCollocation,
  attributes: UI_ItemHeroCultivateCommonInfo,
  inBattle: UI_ItemHeroCultivateCommonInfo,
  merged: UI_ItemHeroCultivateOnceLStarList,
}
type Page = keyof typeof VIEWS

/** Stands for a unit in the table of merge levels. */
const NO_UNIT = '0'

/** What it does comes first; of a myth that the player lacks, what calls it. */
const pagesOf = ({ id, m_mythHeroData }: VOItemHero): Page[] => [
  ...(m_mythHeroData && !heldHero(id) ? (['call'] as const) : []),
  'skill',
  'attributes',
  'inBattle',
  'merged',
]

/** What there is to know of a hero, on pages that are swiped sideways. */
export class HeroInfoChildAttrPreviewControl extends PartControl<UI_ItemHeroInfoAttr> {
  constructor(
    view: UI_ItemHeroInfoAttr,
    private readonly hero: () => VOItemHero,
  ) {
    super(view)
  }

  override initOnceWhenOnShow(): void {
    this.view.m_list_info.scrollPane!.paged = true
    this.view.m_list_info.on(EventUI.SCROLL, this, this.markPage)
  }

  override updateOnShow(): void {
    this.view.m_list_info.scrollPane?.scrollTo(0, 0)
  }

  protected override draw(): void {
    const { m_list_info: list, m_point_list: dots } = this.view
    const hero = this.hero()
    const pages = pagesOf(hero)
    list.fillMixed(
      pages,
      page => VIEWS[page].url,
      (view, page) => {
        if (view instanceof UI_ItemHeroCultivateCommonInfo) drawAttributes(view, hero, page === 'inBattle')
        else if (view instanceof UI_ItemHeroCultivateCollocation) drawSkill(view, hero, page === 'call')
        else if (view instanceof UI_ItemHeroCultivateOnceLStarList) drawMergeLevels(view, hero)
      },
    )
    dots.fill(pages, (dot, page, at) => {
      dot.name = `page_${page}`
      dot.setClick(this, () => list.scrollPane?.scrollPages(at - list.scrollPane.currentPage))
    })
    this.markPage()
  }

  private markPage(): void {
    this.view.m_point_list.selectedIndex = this.view.m_list_info.scrollPane?.currentPage ?? 0
  }
}

function drawAttributes(view: UI_ItemHeroCultivateCommonInfo, hero: VOItemHero, inBattle: boolean): void {
  const now = attributesOf(hero)
  const next = inBattle
    ? summed(now, BattleLevelupTableDataUtils.getTowerLevelupDataByTypeAndLevel(hero.id, 2)?.attr)
    : attributesOf(hero, hero.serverData.level + (hero.levelData?.cost.length ? 1 : 0))
  view.m_txt_title.text = word(inBattle ? 'UI_describe_40' : 'UI_describe_41')
  view.m_list_info.fill(linesOf(hero, now, next, false), showAttribute)
  view.m_btn_upgrade_info.setClick(view, () =>
    HeroCultivateUpgradeControl.getInstance().openUpgradeInfo(hero),
  )
}

const attackOf = (attributes: readonly HeroAttribute[]): number =>
  Math.round((amountOf(attributes, ATTACK) / 100) * (1 + amountOf(attributes, ATTACK_PERCENT) / 10_000))

function drawMergeLevels(view: UI_ItemHeroCultivateOnceLStarList, hero: VOItemHero): void {
  const own = attributesOf(hero)
  view.m_list_info.fill(BattleMixTableDataUtils.getHeroScopeLVData(hero.id) ?? [], (cell, row) => {
    const more = furtherGains(row)
    cell.m_txt_level.text = word('hero_merge_stars', row.level)
    cell.m_txt_attack.text = attackOf([...own, ...row.attr])
    cell.m_txt_more.text = more
    cell.c_state.pageIf('more', more)
  })
}

/** A name, a number and perhaps its unit on each line. */
function furtherGains({ syntheticType, syntheticValue, syntheticSymbol }: BattleMixTableData): string {
  const unitAt = (at: number): string => {
    const key = syntheticSymbol[at]
    return key && key !== NO_UNIT ? (isOverseas() ? ' ' : '') + word(key) : ''
  }
  return syntheticType
    .slice(0, syntheticValue.length)
    .map((name, at) => `${word(name)} ${syntheticValue[at].info_value}${unitAt(at)}`)
    .join('\n')
}

function drawSkill(view: UI_ItemHeroCultivateCollocation, hero: VOItemHero, isCall: boolean): void {
  const { heroData, m_mythHeroData } = hero
  view.m_txt_intro.text = word(isCall ? 'myth_hero_title_info' : 'UI_describe_142')
  view.m_introduce.text = isCall
    ? word('myth_hero_call_carry_hero_tips', hero.getName())
    : word(heroData?.heroIntroduce ?? '')
  view.m_txt_rec.text = word(isCall ? 'myth_hero_info_common_tips' : 'UI_describe_143')
  showHeroes(view.m_list_hero, (isCall ? m_mythHeroData?.linkHeros : heroData?.matchHeroID) ?? [])
}
