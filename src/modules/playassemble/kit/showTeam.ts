import type { UI_ItemHeroIcon } from '@/guicode/viewuicode/basic_component'
import type { UI_ItemStoneFigthShow } from '@/guicode/viewuicode/game_pve'
import { TEAM_SIZE } from '@/modules/battle/base/rules'
import { HeroEntry, openHeroInfo } from '@/modules/herocultivatemain/heroWays'
import { areGemsOpen } from '@/modules/herocultivatemain/legendstone/gemWays'
import { showGemTile } from '@/modules/herocultivatemain/legendstone/showGemTile'
import { heldHero, heroAtLevel } from '@/modules/herocultivatemain/vos/heroLists'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import type { PTCL_T_GemIndexData, PTCL_T_HeroIndexData } from '@/modules/protocol/records'
import { setting } from '@/modules/utils/setting'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'

export const lentHero = (heroID: number): VOItemHero | undefined =>
  VOItemFactory.createHero(heroID, setting('mode_lent_hero_level'))

/** The player's own, raised to the level that the mode gives it; else a lent one. */
export function heroAt({
  heroID,
  heroLevel,
  heroSkinGroupID,
}: Pick<PTCL_T_HeroIndexData, 'heroID' | 'heroLevel'> & Partial<PTCL_T_HeroIndexData>) {
  const own = heldHero(heroID)
  if (!own) return VOItemFactory.createHero(heroID, heroLevel, heroSkinGroupID)
  // It may have grown since the server has told of the team.
  return own.serverData.level >= heroLevel ? own : heroAtLevel(own, heroLevel)
}

/** Five places. A tap on a hero opens its page, in the skin that it wears here; one on an empty place is the mode's. */
export function showTeam(
  list: UIList<UI_ItemHeroIcon>,
  heroes: readonly (VOItemHero | undefined)[],
  fillPlace?: () => void,
): void {
  list.fill(
    Array.from({ length: TEAM_SIZE }, (_, at) => at),
    (card, at) => {
      const hero = heroes[at]
      showHeroCard(card, hero)
      card.m_loader_profession.url = hero?.heroData?.professional_icon_small ?? ''
      card.setClick(card, () => (hero ? openHeroInfo(hero, HeroEntry.otherPlayer) : fillPlace?.()))
    },
  )
}

/**
 * Where the team is set, its place for a gem is shown without one too: locked until the player may wear gems, then to be
 * filled.
 */
export function showTeamGem(
  tile: UI_ItemStoneFigthShow,
  [gem]: readonly PTCL_T_GemIndexData[],
  isOwn = true,
  fillPlace?: () => void,
): void {
  tile.c_place.page = gem ? 'open' : areGemsOpen() ? 'empty' : 'locked'
  if (gem) return void showGemTile(tile, gem, isOwn)
  tile.visible = !!fillPlace
  tile.setClick(tile, () => {
    if (areGemsOpen() || NewOpenFunctionControl.getInstance().checkIsOpenAndShowMsg(FunctionId.legendGems))
      fillPlace?.()
  })
}
