import { word } from '@/globals/word'
import type { UI_ItemHeroIcon, UI_ProgressCommon } from '@/guicode/viewuicode/basic_component'
import type { UI_ItemHeroCultivateListHero } from '@/guicode/viewuicode/game_hero_cultivate'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { game } from '@/modules/utils/game'
import { RoleScoreGradeTableDataUtils } from '@/modules/utils/scores'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { heroPlugs } from './heroPlugs'
import { HeroEntry, openHeroInfo } from './heroWays'
import { heroOf } from './vos/heroLists'
import { cardsFor, VOHeroCultivateControl } from './vos/VOHeroCultivateControl'

type Card = UI_ItemHeroCultivateListHero

/** Green once it is full. */
export function showProgress(
  bar: UI_ProgressCommon,
  value: number,
  max: number,
  title = `${value}/${max}`,
): void {
  bar.max = max
  bar.value = Math.min(value, max)
  bar.m_title.text = title
  bar.c_tint.page = value >= max ? 'green' : 'blue'
}

export function showCard(card: Card, hero: VOItemHero): void {
  const store = VOHeroCultivateControl.getInstance()
  const {
    unlockGrade = 0,
    professional_icon_small = '',
    professional_icon_element = '',
  } = hero.heroData ?? {}
  const isLocked = !hero.isMe && unlockGrade > game.maxGrade()
  const grade = isLocked ? RoleScoreGradeTableDataUtils.getGradeTableDataByGrade(unlockGrade) : undefined
  card.c_quality.selectedIndex = hero.baseData.quality
  card.c_is_have.page = hero.isMe ? 'owned' : isLocked ? 'locked' : 'not owned'
  card.c_is_new.pageIf('new', store.role.unseen.has(hero.id))
  card.m_loader_hero.url = hero.getHeroIcon()
  card.m_loader_professional.url = professional_icon_small
  card.m_loader_elem.url = hero.isMe ? professional_icon_element : ''
  card.m_txt_lv.text = word('common_level', hero.serverData.level)
  card.m_txt_lock_tip.text = grade ? word('hero_page_unlocks', word(grade.name_word)) : ''
  card.m_item_equip.visible =
    hero.isMe && heroPlugs().some(plug => plug.showEquipment?.(card.m_item_equip, hero))
  card.c_progress_state.page = 'no bar'
  if (hero.isMe) showNextLevel(card, hero)
  else if (hero.m_mythHeroData && !isLocked) {
    showProgress(card.m_bar, hero.getCarryHeroNum(), hero.m_mythHeroData.linkHeros.length)
    card.c_progress_state.page = store.mythHeroIsSynthesis(hero) ? 'ready' : 'cards missing'
  }
}

/** The cards that the player has of those that the hero's next level needs. */
export function showCardsHeld(bar: UI_ProgressCommon, { levelData: row }: VOItemHero): void {
  if (row?.cost.length) showProgress(bar, cardsFor(row), row.needCount)
  else showProgress(bar, 1, 1, word('hero_level_top'))
}

function showNextLevel(card: Card, hero: VOItemHero): void {
  showCardsHeld(card.m_bar, hero)
  const isReady = VOHeroCultivateControl.getInstance().isHeroCultivateLvUp(hero.levelData)
  card.c_progress_state.page = isReady ? 'ready' : 'cards missing'
}

/** Small cards; those that the player lacks are grey. A tap tells of the hero. */
export function showHeroes(list: UIList<UI_ItemHeroIcon>, heroIds: readonly number[]): void {
  list.fill(
    heroIds.flatMap(id => heroOf(id) ?? []),
    (card, hero) => {
      showHeroCard(card, hero)
      card.grayed = !hero.isMe
      card.setClick(card, () => openHeroInfo(hero, hero.isMe ? HeroEntry.own : HeroEntry.preview))
    },
  )
}
