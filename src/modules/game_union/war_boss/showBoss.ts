import { serverSeconds } from '@/common/time/serverClock'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import type { UI_ItemUnionWarBoss, UI_ItemUnionWarFightDetails } from '@/guicode/viewuicode/game_union_war'
import type { PTCL_T_Sociaty_War_Boss, PTCL_T_Sociaty_War_BossFightLog } from '@/modules/protocol/sociaty'
import { SociatyWarBossLevelTableDataUtils } from '@/modules/utils/guild'
import { TimeUtils } from '@/utils/TimeUtils'
import { showBar } from '../showGuild'
import { VOUnionWarControl } from '../union_battle/VOUnionWarControl'
import { WarStep } from '../union_battle/warKinds'

type Level = Pick<PTCL_T_Sociaty_War_Boss, 'bossID' | 'bossLevel'>

const DAYS_OF_WAR = 7

export const rowOfBoss = ({ bossID, bossLevel }: Level) =>
  SociatyWarBossLevelTableDataUtils.getDataByIDAndLevel(bossID, bossLevel)

export const nameOfBoss = ({ bossID, bossLevel }: Level): string =>
  `${word('common_level', bossLevel)} ${word(`boss_name_${bossID}`)}`

/** The last levels of a boss wear armour. */
export function levelOfBoss(boss: Level): string {
  const level = word('common_level', boss.bossLevel)
  const armour = Math.round(100 * (rowOfBoss(boss)?.finalReduce ?? 0))
  return armour ? `${level} · ${word('union_war_armour', armour)}` : level
}

/** From a million on in ten-thousands. */
export const damageText = (damage: number): string =>
  damage < 1_000_000 ? withCommas(damage) : word('union_war_myriads', String(Math.ceil(damage / 10_000)))

function headOf(boss: PTCL_T_Sociaty_War_Boss): string {
  const isAsleep = VOUnionWarControl.getInstance().data.unionWarRoleData?.warStep === WarStep.rest
  const mood = isAsleep ? 'boss_sleep' : boss.bossHP.toNumber() ? 'boss_life' : 'boss_death'
  return rowOfBoss(boss)?.[mood] ?? ''
}

/** What the bosses' pages show first. */
export const picturesOfBoss = (boss: PTCL_T_Sociaty_War_Boss): string[] =>
  [headOf(boss), rowOfBoss(boss)?.boss_name ?? ''].filter(Boolean)

export function showBoss(
  view: Pick<UI_ItemUnionWarBoss, 'm_loader_boss_icon' | 'm_progress_bar_hp'>,
  boss: PTCL_T_Sociaty_War_Boss,
): void {
  view.m_loader_boss_icon.url = headOf(boss)
  showBar(view.m_progress_bar_hp, boss.bossHP.toNumber(), boss.bossMaxHP.toNumber())
}

export function showFight(row: UI_ItemUnionWarFightDetails, log: PTCL_T_Sociaty_War_BossFightLog): void {
  const ago = Math.floor(serverSeconds()) - log.logTime
  row.c_win.pageIf('beaten', log.isWin)
  row.m_loader_boss_icon.url = rowOfBoss(log)?.[log.isWin ? 'boss_death' : 'boss_life'] ?? ''
  row.m_txt_name.text = log.players.map(({ nickName }) => nickName).join(' & ')
  row.m_txt_damage.text = word('union_war_damage', damageText(log.damage.toNumber()))
  row.m_txt_score.text = word('txt_union_war_score', log.warScore)
  row.m_txt_result.text = word(log.isWin ? 'txt_union_war_fight_win' : 'txt_union_war_fight_lost')
  row.m_txt_time.text = TimeUtils.formater13(ago, DAYS_OF_WAR)
}
