/*
 * Fills a row with a ranked player, the place, the score and the team. What the web service tells
 * of heroes and gems is first turned into the game's own objects, so that the usual cards and
 * pages can show them. Whether the player is oneself is passed along all the way, because own
 * heroes and gems are looked up differently from those of others.
 */
import type { UI_ItemHeroIcon } from '@/guicode/viewuicode/basic_component'
import type { UI_ItemRankScore } from '@/guicode/viewuicode/game_setting'
import { toldGem } from '@/modules/herocultivatemain/legendstone/gemWays'
import { toldHero } from '@/modules/herocultivatemain/vos/heroLists'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { showPlace, showPlayer } from '@/modules/panels/players'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import { PTCL_T_Role_Item_HeroInfoData, PTCL_T_Role_Item_SkillInfo } from '@/modules/protocol/role'
import { go } from '@/modules/utils/go'
import { RoleScoreTableDataUtils } from '@/modules/utils/scores'
import { isMe, rankedPlayer } from './rankedPlayer'
import type { RankData, RankRole } from './vos/rankList'

/** How the hero's page was reached: it shows another player's hero. */
const FROM_RANKS = 5

/** One player of the battle or co-op list. Place 0: not on it. */
export function showRankRow(
  row: UI_ItemRankScore,
  rankType: number,
  { realrank: place, score, role }: RankData,
): void {
  // Without a role nothing is touched, not even the score.
  if (!role) return
  showPlayer(row, rankedPlayer(role))
  showPlace(row, place)
  row.c_self.pageIf('me', isMe(role))
  row.c_type.pageIf('trophies', rankType === Enum_RANKLIST_TYPE.RANKLIST_TYPE_BATTLE)
  row.m_txt_score.text = score
  row.m_loader_level.url = RoleScoreTableDataUtils.getIcon(score)
  showRankedTeam(row, role)
}

/**
 * Asks for no more than the team needs, so other kinds of row can use `showRankedTeam` as well.
 */
type TeamRow = Pick<UI_ItemRankScore, 'm_list_heros' | 'm_item_gem' | 'c_gem'>

export function showRankedTeam(row: TeamRow, role: RankRole): void {
  row.m_list_heros.fill(role.heros, (card, told) => showHero(card, told, isMe(role)))
  // Just the first gem has a cell. If there is none, `showGem` gets undefined and shows the cell
  // as empty.
  showGem(row, role.gems[0], isMe(role))
}

function showHero(card: UI_ItemHeroIcon, told: RankRole['heros'][number], isOwn: boolean): void {
  const hero = toldHero(isOwn, told.heroid, told.herolevel, told.heroskingroupid)
  const info = new PTCL_T_Role_Item_HeroInfoData()
  // The web reply has plain objects under text keys. Each skill becomes a protocol object under a
  // number.
  for (const [id, skill] of Object.entries(told.itemheroskillinfo ?? {}))
    info.itemHeroSkillInfo.putObj(Number(id), Object.assign(new PTCL_T_Role_Item_SkillInfo(), skill))
  // Only another player's hero gets the skills from the reply. An own hero keeps the data it has.
  if (hero && !hero.isMe) hero.serverData.itemInfoData.itemHeroInfoData.putObj(told.heroid, info)
  showHeroCard(card, hero)
  card.c_show_equipment.pageIf('equipment level', told.itemheroattrtotallevel)
  card.m_txt_equipment.text = `+${told.itemheroattrtotallevel}`
  // The click is set even without a hero, and then does nothing.
  card.setClick(card, () => hero && go.heroInfo(hero, FROM_RANKS))
}

function showGem(
  { c_gem, m_item_gem: cell }: TeamRow,
  told: RankRole['gems'][number] | undefined,
  isOwn: boolean,
): void {
  const gem = told && toldGem(isOwn, told.gemId, told.gemLevel, told.gemStar)
  // Comes before the return below, so that a row without a gem is switched over too.
  c_gem.pageIf('gem', gem)
  if (!told || !gem?.baseData) return
  cell.c_quality.selectedIndex = gem.baseData.quality
  cell.m_loader_icon.url = gem.baseData.icon
  // Only the number of children matters: a `told.gemStar` of 3 makes three stars, with nothing to
  // fill in.
  cell.m_list_star.fill(Array.from({ length: told.gemStar }), () => {})
  cell.setClick(cell, () => go.legendGem(gem))
}
