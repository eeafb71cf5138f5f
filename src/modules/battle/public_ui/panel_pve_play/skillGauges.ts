import { Rectangle } from '@/engine/Rectangle'
import { word } from '@/globals/word'
import { hint } from '@/modules/hint/hint'
import { explain } from '@/modules/panels/explain'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import {
  type BattlePlayerSkillTableData,
  type CSVSkillTableData,
  CSVStrengthLimitTableData,
} from '@/staticdata/skills'
import { root } from '@/uikit/root'
import type { UIObject } from '@/uikit/UIObject'
import { Camp } from '../../base/kinds'
import { PlayerAvatars } from '../../base/map/render/PlayerAvatars'
import { PveMonsterControl } from '../../base/monster/PveMonsterControl'
import { PvePlayerSkillControl } from '../../base/playerskill/PvePlayerSkillControl'
import { isFull } from '../../base/playerskill/timing'
import { PlayerActions } from '../../base/record/PlayerActions'
import { PveTrainerControl } from '../../base/trainer/PveTrainerControl'
import { PvpReleaseMePlayerSkillControl } from '../panel_pvp_player_skill/PvpReleaseMePlayerSkillControl'
import { PvpReleaseOtherPlayerSkillControl } from '../panel_pvp_player_skill/PvpReleaseOtherPlayerSkillControl'
import { sound } from './hudSounds'

/** The trainer's gauge is lower than a finger: the tower above it and the ground below it take its taps too. */
const TOWER = 58
const GROUND = 24

const avatarOf = (camp: number) => PlayerAvatars.getPlayPlayerUI(camp)
const ownSkill = () =>
  PvePlayerSkillControl.getInstance().getBOPlayerSkillByCamp(Camp.own)?.voRole.csvSkillTable
/** The skill of the player's own trainer. */
const trainersSkill = () =>
  PveTrainerControl.getInstance().getTrainerByCamp(Camp.own)?.getSkillRefresher()[0]?.getSkillData()

// The gauges of player skills and trainers stand on the players' figures. Without a figure nothing happens.

export function updatePlayerSkillCD(camp: number, remainingMs: number, fullMs: number): void {
  const avatar = avatarOf(camp)
  if (!avatar) return
  const { m_progress_skil_cd: bar, c_fire: fire } = avatar.m_item_play_skill_me
  bar.title = ''
  bar.max = fullMs / 1000
  bar.value = (fullMs - remainingMs) / 1000
  avatar.c_is_player_skill.page = 'player skill shown'
  const isOwn = camp === Camp.own
  const isReady = remainingMs <= 0 && !(isOwn && isFull(camp, ownSkill()))
  avatar.c_fire.selectedIndex = fire.selectedIndex = Number(isReady)
  if (isOwn && isReady) introduce(ownSkill(), ClientSlot.playerSkillsKnown, 'player_skill_new')
}

function isBossThere(): boolean {
  const monsters = PveMonsterControl.getInstance()
  return monsters
    .getMonsterVectorByType()
    .some(({ voRole }) => monsters.isBossType(voRole.csvMonsterData.type))
}

/** Trophies bring the player one skill or trainer after another, each in place of the last, and nothing else tells of it. */
function introduce(
  skill: CSVSkillTableData | undefined,
  slot: typeof ClientSlot.playerSkillsKnown | typeof ClientSlot.trainersKnown,
  news: 'player_skill_new' | 'trainer_new',
): void {
  if (!skill) return
  const known = game.clientData(slot)
  const isNow = 1 << (skill.id % 32)
  // On a short screen the news would lie on a boss and its life, so it comes later.
  if (known & isNow || isBossThere()) return
  game.setClientData(slot, known | isNow)
  // It would lie on a skill's explanation.
  root.afterPopups(() => hint(news))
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
  const gauge = avatarOf(Camp.own)?.m_item_play_skill_me
  if (isReady) {
    sound('cast')
    gauge?.t_cast.play()
  } else tellOf(ownSkill(), gauge)
  PlayerActions.getInstance().act({ type: 'playerSkill', camp: Camp.own })
}

/** What brings a skill into battles has its id, and the words for it. */
function tellOf(skill: CSVSkillTableData | undefined, gauge: UIObject | undefined): void {
  const source = CSVStrengthLimitTableData.getData(skill?.id ?? 0)
  if (source && gauge) explain(gauge, word(source.des))
}

const tellOfTrainer = (): void => tellOf(trainersSkill(), avatarOf(Camp.own)?.m_progress_trainer_skil_cd)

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
  avatar.c_isShowSummon.pageIf('summon count shown', text !== '')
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
  if (camp === Camp.own) {
    bar.onClick(avatar, tellOfTrainer)
    bar.displayObject.hitArea ??= new Rectangle(0, -TOWER, bar.width, TOWER + bar.height + GROUND)
    // Explained only once it has been used, so that the player has seen what it does.
    if (charges < maxCharges) introduce(trainersSkill(), ClientSlot.trainersKnown, 'trainer_new')
  }
  avatar.c_is_trainer_skill.page = 'trainer skill shown'
  avatar.m_txt_trainerSkillCD.text = `${charges}/${maxCharges}`
  bar.title = ''
  bar.max = isCharging ? chargeMs : maxCharges
  bar.value = isCharging ? Math.min(passedMs, chargeMs) : charges
}
