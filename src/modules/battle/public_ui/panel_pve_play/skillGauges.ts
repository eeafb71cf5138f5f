import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import type { BattlePlayerSkillTableData } from '@/staticdata/skills'
import { Camp } from '../../base/kinds'
import { PlayerAvatars } from '../../base/map/render/PlayerAvatars'
import { PlayerActions } from '../../base/record/PlayerActions'
import { PvpReleaseMePlayerSkillControl } from '../panel_pvp_player_skill/PvpReleaseMePlayerSkillControl'
import { PvpReleaseOtherPlayerSkillControl } from '../panel_pvp_player_skill/PvpReleaseOtherPlayerSkillControl'

/** The client datum that tells that the player has heard of their skill. */
const SKILL_KNOWN = 827

// The gauges of player skills and trainers stand on the players' figures. Without a figure nothing happens.

export function updatePlayerSkillCD(camp: number, remainingMs: number, fullMs: number): void {
  const avatar = PlayerAvatars.getPlayPlayerUI(camp)
  if (!avatar) return
  const { m_progress_skil_cd: bar, c_fire: fire } = avatar.m_item_play_skill_me
  bar.title = ''
  bar.max = fullMs / 1000
  bar.value = (fullMs - remainingMs) / 1000
  avatar.c_is_player_skill.selectedIndex = 1
  avatar.c_fire.selectedIndex = fire.selectedIndex = Number(remainingMs <= 0)
  if (camp === Camp.own && remainingMs <= 0) introduce()
}

/** The player's first skill comes with their first trophies, and nothing else tells of it. */
function introduce(): void {
  const me = MeControl.getInstance()
  if (me.getClintDataByType(SKILL_KNOWN)) return
  me.setClintData(SKILL_KNOWN, 1)
  hint('player_skill_new')
}

/** The other player's cool-down is not shown. */
export function updatePlayerSkillIcon(camp: number, icon: string): void {
  const avatar = PlayerAvatars.getPlayPlayerUI(camp)
  if (!avatar) return
  const { m_item_play_skill_me: own, m_item_play_skill_other: other } = avatar
  avatar.c_camp_type.selectedIndex = camp - 1
  own.m_loader_skill_icon.url = other.m_loader_skill_icon.url = icon
  other.m_progress_skil_cd.visible = false
  if (camp === Camp.own) own.onClick(avatar, cast)
}

const cast = (): void => PlayerActions.getInstance().act({ type: 'playerSkill', camp: Camp.own })

export function playerSkillReleased(camp: number, skill: BattlePlayerSkillTableData): void {
  const banner = camp === Camp.own ? PvpReleaseMePlayerSkillControl : PvpReleaseOtherPlayerSkillControl
  if (PlayerAvatars.getPlayPlayerUI(camp)) banner.getInstance().showScene(skill)
}

/** Shows the uses that are left; nothing for a skill without a limit. */
export function updatePlayerSkillNum(camp: number, uses: number, maxUses: number): void {
  const avatar = PlayerAvatars.getPlayPlayerUI(camp)
  if (avatar) avatar.m_txt_cdNum.text = maxUses > 0 ? Math.max(0, maxUses - uses) : ''
}

export function updatePlayerSkillSummonNum(text: string): void {
  const avatar = PlayerAvatars.getPlayPlayerUI(Camp.own)
  if (!avatar) return
  avatar.m_txt_summonNum.text = text
  avatar.c_isShowSummon.selectedIndex = Number(text !== '')
}

/** The bar tells the time of the next charge while one is coming, otherwise the charges. */
export function updateTrainerSkillCD(
  camp: number,
  passedMs: number,
  chargeMs: number,
  charges: number,
  maxCharges: number,
  isCharging: boolean,
): void {
  const avatar = PlayerAvatars.getPlayPlayerUI(camp)
  if (!avatar) return
  const bar = avatar.m_progress_trainer_skil_cd
  avatar.c_is_trainer_skill.selectedIndex = 1
  avatar.m_txt_trainerSkillCD.text = `${charges}/${maxCharges}`
  bar.title = ''
  bar.max = isCharging ? chargeMs : maxCharges
  bar.value = isCharging ? Math.min(passedMs, chargeMs) : charges
}
