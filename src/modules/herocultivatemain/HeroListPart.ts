import { word } from '@/globals/word'
import {
  type UI_ItemHeroCultivateArray,
  UI_ItemHeroCultivateHaveHero,
  UI_ItemHeroCultivateNotHaveHero,
  UI_ItemHeroCultivateRow,
} from '@/guicode/viewuicode/game_hero_cultivate'
import { CommonHelpControl } from '@/modules/common_tips/CommonHelpControl'
import { FilterChoices } from '@/modules/common_tips/FilterChoices'
import { TypeCommonTips } from '@/modules/common_tips/vos/TypeCommonTips'
import { HeroQuality } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { PartControl } from '@/modules/panels/PartControl'
import { game } from '@/modules/utils/game'
import { ItemHeroPithTableDataUtils } from '@/modules/utils/items'
import { setting } from '@/modules/utils/setting'
import { ItemTableData } from '@/staticdata/items'
import type { ComboBox } from '@/uikit/ComboBox'
import { EventUI } from '@/uikit/EventUI'
import { HeroCardGroupControl } from './HeroCardGroupControl'
import { showCard } from './heroCard'
import type { Team } from './heroHooks'
import { plugged } from './heroPlugs'
import { HeroEntry, openHeroInfo } from './heroWays'
import { LineUpBar } from './LineUpBar'
import { showTeamButtons } from './plugParts'
import { getAllHeroVec } from './vos/heroLists'
import { VOHeroCultivateControl } from './vos/VOHeroCultivateControl'
import { slotsOf, teamOf } from './vos/VOHeroFightValueControl'

const IN_A_ROW = [0, 1, 2, 3] as const
const SEEN_ROWS = 3
/** 0 lets all through. */
interface HeroFilter {
  quality: number
  job: number
  byLevel: boolean
}

const NO_FILTER: HeroFilter = { quality: 0, job: 0, byLevel: false }

/** A row of the list: a heading, or cards. */
type Line = 'owned' | 'missing' | readonly VOItemHero[]

export const defaultTeam = (): Team => teamOf(VOItemControl.getInstance().voHeroBattleArrayIDData.m_defineID)

const rowsOf = (heroes: readonly VOItemHero[]): Line[] =>
  heroes.flatMap((_, at) => (at % IN_A_ROW.length ? [] : [heroes.slice(at, at + IN_A_ROW.length)]))

function urlOf(line: Line): string {
  if (line === 'owned') return UI_ItemHeroCultivateHaveHero.url
  return line === 'missing' ? UI_ItemHeroCultivateNotHaveHero.url : UI_ItemHeroCultivateRow.url
}

/** Those under the line-up that can be seen before the list is moved. */
export const firstCards = (): VOItemHero[] =>
  heroAllVec(defaultTeam().arrayID, NO_FILTER)[0].slice(0, SEEN_ROWS * IN_A_ROW.length)

/** The hero page's first tab: the default line-up over all other heroes. */
export class HeroListPart extends PartControl<UI_ItemHeroCultivateArray> {
  readonly lineUp = this.addInner(new LineUpBar(this.view))

  private filter = NO_FILTER

  /** A tap opens a page over the list, and whoever comes back finds it as they left it. */
  override initOnceWhenOnShow(): void {
    this.view.m_list_have_hero.scrollOnClick = false
  }

  override updateOnShow(): void {
    this.filter = NO_FILTER
    this.view.m_list_have_hero.scrollPane?.scrollToTop()
    for (const [, button] of plugged(plug => plug.teamButtons)) button.fetchAhead?.()
  }

  protected override draw(): void {
    const [owned, missing] = heroAllVec(defaultTeam().arrayID, this.filter)
    const lines: Line[] = ['owned', ...rowsOf(owned)]
    if (missing.length) lines.push('missing', ...rowsOf(missing))
    this.view.c_found.pageIf('none', !owned.length && !missing.length)
    this.view.m_list_have_hero.setVirtual()
    this.view.m_list_have_hero.fillMixed(lines, urlOf, (row, line) => {
      if (row instanceof UI_ItemHeroCultivateHaveHero) this.drawHead(row)
      else if (row instanceof UI_ItemHeroCultivateRow && typeof line === 'object') drawCards(row, line)
    })
    // A new hero lights the tab, and stands below all that are rarer.
    const store = VOHeroCultivateControl.getInstance()
    const withNew = lines.findIndex(
      line => typeof line === 'object' && line.some(({ id }) => store.isNew(id)),
    )
    this.view.m_list_have_hero.openAt(withNew)
  }

  private drawHead(head: UI_ItemHeroCultivateHaveHero): void {
    const heroes = getAllHeroVec()
    const pithId = ItemHeroPithTableDataUtils.getConfigByQuality(HeroQuality.legend)?.pithId ?? 0
    head.m_txt_title.text = `${word('hero_page_owned')} ${heroes.filter(hero => hero.isMe).length}/${heroes.length}`
    head.m_txt_pith.text = VOItemControl.getInstance().getCountByStaticId(pithId)
    head.m_loader_pith.url = ItemTableData.getData(pithId)?.icon ?? ''
    head.m_btn_prompt.setClick(this, () => CommonHelpControl.getInstance().showCommonHelp('hero_page_tip'))
    head.m_btn_cardgroup.setClick(this, () => HeroCardGroupControl.getInstance().scene.showScene())
    const adeptScore = setting('hero_cultivate_group_card_bone_play_score')
    head.c_ideas.pageIf('calling', game.score() < adeptScore)
    head.m_btn_sort.title = word(this.filter.byLevel ? 'UI_describe_35' : 'UI_describe_34')
    head.m_btn_sort.setClick(this, () => this.choose({ byLevel: !this.filter.byLevel }))
    this.drawFilter(head.m_check_quality, TypeCommonTips.COMMON_CHECK_BOX_1, 'quality')
    this.drawFilter(head.m_check_job, TypeCommonTips.COMMON_CHECK_BOX_2, 'job')
    showTeamButtons(head.m_list_buttons, defaultTeam())
  }

  private drawFilter(box: ComboBox, kind: number, field: 'quality' | 'job'): void {
    box.offAll(EventUI.STATE_CHANGED)
    FilterChoices.fill(box, kind, this.filter[field])
    if (!this.filter[field]) box.title = word(`hero_page_any_${field}`)
    box.on(EventUI.STATE_CHANGED, this, () => this.choose({ [field]: box.value }))
  }

  private choose(change: Partial<HeroFilter>): void {
    this.filter = { ...this.filter, ...change }
    this.redraw()
  }
}

function drawCards(row: UI_ItemHeroCultivateRow, heroes: readonly VOItemHero[]): void {
  for (const at of IN_A_ROW) {
    const [card, hero] = [row[`m_card_${at}`], heroes.at(at)]
    card.visible = !!hero
    if (!hero) continue
    card.name = `hero_${hero.id}`
    showCard(card, hero)
    card.setClick(card, () => openHeroInfo(hero, HeroEntry.own))
  }
}

/** Beside an array: callable myth heroes and the player's other heroes, then those that they lack. */
function heroAllVec(
  arrayID: number,
  { quality, job, byLevel }: HeroFilter,
): [owned: VOItemHero[], missing: VOItemHero[]] {
  const placed = slotsOf(arrayID)
  const heroes = getAllHeroVec().filter(
    hero =>
      !placed.includes(hero) &&
      (!quality || hero.baseData.quality === quality) &&
      (!job || hero.heroData?.heroJob === job),
  )
  for (const hero of heroes) {
    hero.updateSortWeight()
    hero.updateSortWeightByQualityAndLvHeroPage(Number(byLevel))
  }
  const callable = heroes.filter(hero => VOHeroCultivateControl.getInstance().mythHeroIsSynthesis(hero))
  const owned = heroes.filter(hero => hero.isMe).sort((a, b) => b.m_heroSortWeight - a.m_heroSortWeight)
  const missing = heroes.filter(hero => !hero.isMe && !callable.includes(hero))
  return [[...callable, ...owned], missing.sort((a, b) => a.m_sortWeight - b.m_sortWeight)]
}
