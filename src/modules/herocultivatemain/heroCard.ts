import { word } from '@/globals/word'
import type { UI_ItemHeroIcon } from '@/guicode/viewuicode/basic_component'
import type { UI_ItemHeroCultivateListHero } from '@/guicode/viewuicode/game_hero_cultivate'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { game } from '@/modules/utils/game'
import { RoleScoreGradeTableDataUtils } from '@/modules/utils/scores'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { showCardsHeld, showProgress } from './cardProgress'
import { HeroEntry, openHeroInfo } from './heroWays'
import { showMarks } from './itemheroequip/showMarks'
import { heroOf } from './vos/heroLists'
import { VOHeroCultivateControl } from './vos/VOHeroCultivateControl'

type Card = UI_ItemHeroCultivateListHero

export function showCard(card: Card, hero: VOItemHero): void {
  const store = VOHeroCultivateControl.getInstance()
  const {
    unlockGrade = 0,
    professional_icon_small = '',
    professional_icon_element = '',
  } = hero.heroData ?? {}
  const isCallable = store.mythHeroIsSynthesis(hero)
  const isLocked = !hero.isMe && !isCallable && unlockGrade > game.maxGrade()
  const grade = isLocked ? RoleScoreGradeTableDataUtils.getGradeTableDataByGrade(unlockGrade) : undefined
  card.c_quality.selectedIndex = hero.baseData.quality
  card.c_is_have.page = hero.isMe ? 'owned' : isLocked ? 'locked' : 'not owned'
  card.c_is_new.pageIf('new', store.isNew(hero.id))
  card.m_loader_hero.url = hero.getHeroIcon()
  card.m_loader_professional.url = professional_icon_small
  card.m_loader_elem.url = hero.isMe ? professional_icon_element : ''
  card.m_txt_lv.text = word('common_level', hero.serverData.level)
  card.m_txt_below.text = grade ? word('hero_page_unlocks', word(grade.name_word)) : hero.getName()
  card.m_item_equip.visible = hero.isMe && showMarks(card.m_item_equip, hero)
  card.c_progress_state.page = 'no bar'
  if (hero.isMe) showNextLevel(card, hero)
  else if (hero.m_mythHeroData && !isLocked) {
    showProgress(card.m_bar, hero.getCarryHeroNum(), hero.m_mythHeroData.linkHeros.length)
    card.c_progress_state.page = isCallable ? 'ready' : 'cards missing'
  }
}

function showNextLevel(card: Card, hero: VOItemHero): void {
  showCardsHeld(card.m_bar, hero)
  const isReady = VOHeroCultivateControl.getInstance().isHeroCultivateLvUp(hero.levelData)
  card.c_progress_state.page = isReady ? 'ready' : 'cards missing'
}

/** Small cards; those that the player lacks are grey. A tap tells of the hero, and where to find it. */
export function showHeroes(list: UIList<UI_ItemHeroIcon>, heroIds: readonly number[]): void {
  list.fill(
    heroIds.flatMap(id => heroOf(id) ?? []),
    (card, hero) => {
      showHeroCard(card, hero)
      card.grayed = !hero.isMe
      card.setClick(card, () => openHeroInfo(hero, HeroEntry.own))
    },
  )
}
