import { SoundId } from '@/common/sound/SoundId'
import {
  PTCL_T_Mix_Tower_Struct,
  PTCL_T_Reconnect_Buff_Struct,
  PTCL_T_Tower_Build_Extra_Struct,
} from '@/modules/protocol/fight'
import { Camp } from '../kinds'
import { applyMerge } from '../net/applyMerge'
import { higher } from '../seams/accents'
import { show } from '../seams/show'
import { transport } from '../seams/transport'
import { EffectType } from '../skilleffect/effectTypes'
import { effects } from '../tower/asking'
import { identityOf } from '../tower/building'
import { ANY_HERO, drawSummon } from '../tower/drawing'
import { BUILT_TRANSFORMED } from '../tower/hooks'
import { arePharaohs, isEating, PveTowerMixUtils, STARS_OF_PHARAOHS } from '../utils/PveTowerMixUtils'
import { VOFoodSkillResult } from '../vos/VOFoodSkillResult'
import { VOPveReportControl } from '../vos/VOPveReportControl'
import type { VORandomTowerData } from '../vos/VORandomTowerData'
import type { VOTower } from '../vos/VOTower'
import { isOwnOnline } from './acting'
import { BuildAction, type BuildExtra } from './buildExtra'
import { mergeQuestions } from './mergeQuestions'

/** Stars of what comes of the first merge. Each further star sounds higher. */
const FIRST_MERGED = 2

interface Outcome {
  readonly heroId: number
  readonly mixLevel: number
  readonly extra: BuildExtra
}

/** Decides what comes of the two, merges them and tells of it. False when they stay as they are. */
export function merge(source: VOTower, target: VOTower, wishedHeroId: number): boolean {
  if (!PveTowerMixUtils.isCanMix(source, target).isCanMix) return false
  const camp = target.campId
  const from = source.m_voTowerPosition.index
  const { heroId, mixLevel, extra } = outcomeOf(source, target, wishedHeroId)
  const data = drawSummon(camp, { square: target.m_voTowerPosition, heroId, mixLevel })
  if (!data || data.isEmpty || !applyMerge(from, data, extra)) return false
  VOPveReportControl.getInstance().updateHerosMix(camp, data.heroid, data.mixLevel)
  if (isOwnOnline(camp)) announce(from, data, extra)
  if (camp === Camp.own)
    show.sound(SoundId.merge, { rate: higher(Math.max(data.mixLevel - FIRST_MERGED, 0)) })
  return true
}

function outcomeOf(source: VOTower, target: VOTower, wishedHeroId: number): Outcome {
  const plain = new VOFoodSkillResult()
  const food = effects().checkByVORole(source, target, EffectType.food, plain) ?? plain
  const isMonkey = mergeQuestions.checkMonKeyTower(source, target)
  const ghost = mergeQuestions.checkGhostTower(source, target)
  const fixed = mergeQuestions.checkDifferentLvMixTower(source, target, ghost)
  const eats = isEating(source, target) || effects().isKingsMixEatTower(source, target)

  const named = [fixed.heroid, food.heroid].find(id => id !== ANY_HERO) ?? wishedHeroId
  const chosen = effects().checkByVORole(source, target, EffectType.mergedHeroChoice, named)
  const extra = extraOf(source, food, isMonkey)
  const staysItself = eats || extra.action === BuildAction.withReason

  let mixLevel = fixed.herolv || target.mixData.level + food.number
  if (eats) mixLevel = source.mixData.level
  else if (arePharaohs(source, target)) mixLevel = STARS_OF_PHARAOHS
  return { heroId: staysItself ? source.heroID : chosen, mixLevel, extra }
}

function extraOf(source: VOTower, { buffId, reason }: VOFoodSkillResult, isMonkey: boolean): BuildExtra {
  const extra = new PTCL_T_Tower_Build_Extra_Struct()
  if (buffId > 0) {
    extra.action = BuildAction.addBuff
    extra.param1 = reason
    extra.buffInfo = new PTCL_T_Reconnect_Buff_Struct()
    extra.buffInfo.buffID = buffId
    Object.assign(extra.buffInfo.towerData, identityOf(source))
  } else if (isMonkey) {
    extra.action = BuildAction.withReason
    extra.param1 = BUILT_TRANSFORMED
  }
  return extra
}

function announce(from: number, data: VORandomTowerData, extra: BuildExtra): void {
  const record = new PTCL_T_Mix_Tower_Struct()
  record.sourcePosIndex = from
  record.targetPosIndex = data.positionIndex
  record.heroID = data.heroid
  record.levelUpLevel = data.levelUpLevel
  record.mixLevel = data.mixLevel
  record.seedId = data.seed
  record.extData = extra
  transport.requestBattle_mixTower(record)
}
