import { word } from '@/globals/word'
import type { UI_ItemPvpEndResult, UI_ItemPvpEndRole } from '@/guicode/viewuicode/game_pve'
import { curShowEquipmentByHashMap, dressAvatar } from '@/modules/game_role_closet/dress'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { showGemTile } from '@/modules/herocultivatemain/legendstone/showGemTile'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { showGender } from '@/modules/panels/players'
import type { PTCL_T_Role_Abstract, PTCL_T_Role_FightTypeData } from '@/modules/protocol/records'
import { bringsMedals } from '@/modules/themebox/vos/themeRules'
import { VoThemeBoxControl } from '@/modules/themebox/vos/VoThemeBoxControl'
import { ItemEffectTableDataUtils } from '@/modules/utils/items'
import { RoleScoreTableDataUtils } from '@/modules/utils/scores'
import { ItemUtils } from '@/utils/ItemUtils'
import { StringUtils } from '@/utils/StringUtils'
import { Camp } from '../../base/kinds'
import { VOPvpEndControl } from '../vos/VOPvpEndControl'
import { showHeroEntry } from './heroEntry'

// The parts of a player's result panel. Each asks only for the members that it fills, so the panels of all modes fit.

type Panel<Member extends keyof UI_ItemPvpEndResult> = Pick<UI_ItemPvpEndResult, Member>

/** `score` chooses the badge. The name goes into a field that knows no markup. */
export function showRole(view: UI_ItemPvpEndRole, role: PTCL_T_Role_Abstract, score = role.score): void {
  view.m_text_name.text = role.nickName
  view.m_itemLv.m_txt_lv.text = role.level
  showGender(view.m_itemGender, role.sex)
  view.m_loader_level.url = RoleScoreTableDataUtils.getIcon(score)
  view.m_itemHead.m_loader_head.url = ItemUtils.getHeadPicture(role.headID, role.headUrl)
  view.m_itemHead.m_loader_frame.url = VOItemControl.getInstance().getHeadFrameIcon(
    role.headFrameID,
    role.headID,
  )
}

export function showDeck(
  { m_list_dic: list }: Panel<'m_list_dic'>,
  role: PTCL_T_Role_Abstract,
  withEquipment = true,
): void {
  list.m_listItemRender = (_, entry, hero) => showHeroEntry(entry, hero, withEquipment)
  list.dataSource = [...role.heros.values]
}

/** With the battle just fought counted in. */
const winRateAfter = ({ winNum, lostNum }: PTCL_T_Role_FightTypeData, won: boolean): string =>
  StringUtils.formatRate(winNum + (won ? 1 : 0), winNum + lostNum + 1)

export function showMedals(
  panel: Panel<'m_txt_boss' | 'm_txt_boss_max' | 'c_theme_max' | 'c_show_theme' | 'c_show_medal'>,
  camp: number,
  won: boolean,
  ownMedals = VOPvpEndControl.getInstance().getThemeVoItem().count,
): void {
  const record = VOPvpEndControl.getInstance()
  const balance = record.m_serviceData
  const doMedalsCount = balance && bringsMedals(balance.type)
  panel.c_show_theme.pageIf('medals count', doMedalsCount)
  if (!doMedalsCount) return
  const isOwn = camp === Camp.own
  const told = record.getRoleInfo(camp).medals
  const others = told < 0 ? VoThemeBoxControl.getInstance().getThemeMedalNumToFight(won, balance) : told
  const count = isOwn ? ownMedals : others
  panel.m_txt_boss.text = count
  panel.m_txt_boss_max.text = word('pvpend_theme_max')
  panel.c_theme_max.pageIf('medal limit reached', MeControl.getInstance().ThemeMedalNum <= 0 && !count)
  panel.c_show_medal.pageIf(
    'double-medal card in force',
    isOwn && count && ItemEffectTableDataUtils.getItemDataByTimeLimit(),
  )
}

export function showGem(panel: Panel<'m_item_stone' | 'c_is_has_stone'>, camp: number): void {
  const gem = VOGameMatchControl.getInstance().getStoneMapByCamp(camp)
  panel.c_is_has_stone.pageIf('gem shown', gem)
  if (gem) showGemTile(panel.m_item_stone, gem, camp === Camp.own)
}

export function showFigure(
  { m_item_player: figure }: Panel<'m_item_player'>,
  { fashionShow, sex }: PTCL_T_Role_Abstract,
): void {
  figure.visible = true
  dressAvatar(figure, curShowEquipmentByHashMap(fashionShow.values[0], sex))
}

/** The whole panel of a camp in a battle for trophies. */
export function showResult(panel: UI_ItemPvpEndResult, camp: number, won: boolean, fightType: number): void {
  const record = VOPvpEndControl.getInstance()
  const role = record.getRoleInfo(camp).roleAbstract
  const score = record.getScoreAfter(role, won)
  panel.c_win_type.pageIf('won', won)
  panel.m_txt_score.text = score
  panel.m_txt_rate.text = winRateAfter(record.getFightData(role, fightType), won)
  showRole(panel.m_item_role, role, score)
  showDeck(panel, role)
  showMedals(panel, camp, won)
  showGem(panel, camp)
  showFigure(panel, role)
}
