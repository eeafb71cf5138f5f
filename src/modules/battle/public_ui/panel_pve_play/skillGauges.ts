import { word } from '@/globals/word'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { explain } from '@/modules/panels/explain'
import {
  type BattlePlayerSkillTableData,
  type CSVSkillTableData,
  CSVStrengthLimitTableData,
} from '@/staticdata/skills'
import type { UIObject } from '@/uikit/UIObject'
import { Camp } from '../../base/kinds'
import { PlayerAvatars } from '../../base/map/render/PlayerAvatars'
import { PvePlayerSkillControl } from '../../base/playerskill/PvePlayerSkillControl'
import { PlayerActions } from '../../base/record/PlayerActions'
import { PveTrainerControl } from '../../base/trainer/PveTrainerControl'
import { PvpReleaseMePlayerSkillControl } from '../panel_pvp_player_skill/PvpReleaseMePlayerSkillControl'
import { PvpReleaseOtherPlayerSkillControl } from '../panel_pvp_player_skill/PvpReleaseOtherPlayerSkillControl'

/** The client datum that tells of which skills the player has heard: a bit for each. */
const SKILLS_KNOWN = 827

const avatarOf = (camp: number) => PlayerAvatars.getPlayPlayerUI(camp)
const ownSkill = () =>
  PvePlayerSkillControl.getInstance().getBOPlayerSkillByCamp(Camp.own)?.voRole.csvSkillTable

// The gauges of player skills and trainers stand on the players' figures. Without a figure nothing happens.

export function updatePlayerSkillCD(camp: number, remainingMs: number, fullMs: number): void {
  const avatar = avatarOf(camp)
  if (!avatar) return
  const { m_progress_skil_cd: bar, c_fire: fire } = avatar.m_item_play_skill_me
  bar.title = ''
  bar.max = fullMs / 1000
  bar.value = (fullMs - remainingMs) / 1000
  avatar.c_is_player_skill.selectedIndex = 1
  avatar.c_fire.selectedIndex = fire.selectedIndex = Number(remainingMs <= 0)
  if (camp === Camp.own && remainingMs <= 0) introduce()
}

/** Trophies bring the player one skill after another, each in place of the last, and nothing else tells of it. */
function introduce(): void {
  const me = MeControl.getInstance()
  const known = me.getClintDataByType(SKILLS_KNOWN)
  const isNow = 1 << ((ownSkill()?.id ?? 0) % 32)
  if (known & isNow) return
  me.setClintData(SKILLS_KNOWN, known | isNow)
  hint('player_skill_new')
}

/** The other player's cool-down is not shown. */
export function updatePlayerSkillIcon(camp: number, icon: string): void {
  const avatar = avatarOf(camp)
  if (!avatar) return
  const { m_item_play_skill_me: own, m_item_play_skill_other: other } = avatar
  avatar.c_camp_type.selectedIndex = camp - 1
  own.m_loader_skill_icon.url = other.m_loader_skill_icon.url = icon
  other.m_progress_skil_cd.visible = false
  if (camp === Camp.own) own.onClick(avatar, cast)
}

/** A tap on a skill that isn't ready tells what it does. */
function cast(): void {
  const isReady = PvePlayerSkillControl.getInstance().isReady(Camp.own)
  if (!isReady) tellOf(ownSkill(), avatarOf(Camp.own)?.m_item_play_skill_me)
  PlayerActions.getInstance().act({ type: 'playerSkill', camp: Camp.own })
}

/** What brings a skill into battles has its id, and the words for it. */
function tellOf(skill: CSVSkillTableData | undefined, gauge: UIObject | undefined): void {
  const source = CSVStrengthLimitTableData.getData(skill?.id ?? 0)
  if (source && gauge) explain(gauge, word(source.des))
}

function tellOfTrainer(): void {
  const trainer = PveTrainerControl.getInstance().getTrainerByCamp(Camp.own)
  tellOf(trainer?.getSkillRefresher()[0]?.getSkillData(), avatarOf(Camp.own)?.m_progress_trainer_skil_cd)
}

export function playerSkillReleased(camp: number, skill: BattlePlayerSkillTableData): void {
  const banner = camp === Camp.own ? PvpReleaseMePlayerSkillControl : PvpReleaseOtherPlayerSkillControl
  if (avatarOf(camp)) banner.getInstance().showScene(skill)
}

/** Shows the uses that are left; nothing for a skill without a limit. */
export function updatePlayerSkillNum(camp: number, uses: number, maxUses: number): void {
  const avatar = avatarOf(camp)
  if (avatar) avatar.m_txt_cdNum.text = maxUses > 0 ? Math.max(0, maxUses - uses) : ''
}

export function updatePlayerSkillSummonNum(text: string): void {
  const avatar = avatarOf(Camp.own)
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
  const avatar = avatarOf(camp)
  if (!avatar) return
  const bar = avatar.m_progress_trainer_skil_cd
  if (camp === Camp.own) bar.onClick(avatar, tellOfTrainer)
  avatar.c_is_trainer_skill.selectedIndex = 1
  avatar.m_txt_trainerSkillCD.text = `${charges}/${maxCharges}`
  bar.title = ''
  bar.max = isCharging ? chargeMs : maxCharges
  bar.value = isCharging ? Math.min(passedMs, chargeMs) : charges
}
