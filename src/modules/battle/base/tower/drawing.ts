import { setting } from '@/modules/utils/setting'
import { BattleMixTableDataUtils } from '@/modules/utils/towers'
import { LogUtils } from '@/utils/LogUtils'
import { chance } from '../chance'
import { Camp, NetMod } from '../kinds'
import { PveMapControl } from '../map/PveMapControl'
import { EffectType } from '../skilleffect/effectTypes'
import type { VOBattlePlayer } from '../vos/VOBattlePlayer'
import { VOPveControl } from '../vos/VOPveControl'
import { VORandomSeedControl } from '../vos/VORandomSeedControl'
import { VORandomTowerData } from '../vos/VORandomTowerData'
import { VORuneFirstTowerResult } from '../vos/VORuneFirstTowerResult'
import type { VOTowerPosition } from '../vos/VOTowerPosition'
import { effects } from './asking'

/** As a hero id: whichever is drawn. */
export const ANY_HERO = -1

/** What is fixed about a summon beforehand; the rest is drawn. */
export interface SummonWish {
  /** It may be occupied. */
  readonly square?: VOTowerPosition
  /** 1 means the level that the hero has now. */
  readonly levelUpLevel?: number
  readonly mixLevel?: number
  readonly heroId?: number
  readonly excludedHeroIds?: readonly number[]
  /** The player's own summon, in which the trainer has a say. */
  readonly isPlayerSummon?: boolean
}

const drawFrom = <T>(list: readonly T[], count = list.length): T => list[chance.randomMinMaxInt(0, count - 1)]

/** Square first, then hero. Only the client that acts for the camp draws; the other one is told the result. */
export function drawSummon(camp: number, wish: SummonWish): VORandomTowerData | undefined {
  const { levelUpLevel = 1, heroId = ANY_HERO, excludedHeroIds = [] } = wish
  const battle = VOPveControl.getInstance()
  const player = battle.getPlayerInfoByCamp(camp)
  const free = PveMapControl.getInstance().getTowerPositionNoTower(camp)
  const deck = battle.getBattleHeroList(camp).map(hero => hero.heroID)
  const candidates = deck.filter(id => !excludedHeroIds.includes(id))
  const hasHero = heroId === ANY_HERO ? candidates.length : deck.length
  if (!hasHero || !(wish.square || free.length)) return new VORandomTowerData()

  const { index } = wish.square ?? drawFrom(free)
  const drawn = heroId === ANY_HERO ? drawHero(camp, candidates) : heroId
  if (drawn === undefined) return undefined
  const wished = new VORuneFirstTowerResult(wish.mixLevel, drawn)
  const { heroid, mixLevel } = wish.isPlayerSummon ? askTrainer(player, wished, candidates) : wished
  const hero = player.getBattleHeroByID(heroid)
  if (!hero) return new VORandomTowerData()
  return new VORandomTowerData(
    camp,
    heroid,
    index,
    levelUpLevel === 1 ? hero.level : levelUpLevel,
    Math.min(mixLevel, BattleMixTableDataUtils.getMaxLevelByID(heroid)),
    VORandomSeedControl.getInstance().getSeedIDByIndex(index),
  )
}

/** In an offline test battle the own camp gets only the first few heroes of its deck. */
function drawHero(camp: number, candidates: readonly number[]): number | undefined {
  if (camp !== Camp.own || VOPveControl.getInstance().netMod !== NetMod.offline) return drawFrom(candidates)
  const count = setting('battle_test_init_tower_index_test')
  if (count <= candidates.length) return drawFrom(candidates, count)
  LogUtils.error('Error:召唤索引小于可召唤列表')
  return undefined
}

function askTrainer(
  player: VOBattlePlayer,
  summon: VORuneFirstTowerResult,
  candidates: readonly number[],
): VORuneFirstTowerResult {
  const { camp } = player
  summon.mixLevel = effects().checkByVOTrainerAndCamp(
    camp,
    EffectType.trainerSummonLevel,
    summon.mixLevel,
    player.random_sp,
  )
  if (player.isFirstTower) return summon
  player.isFirstTower = true
  const first = effects().checkByVOTrainerAndCamp(camp, EffectType.firstSummon, summon, candidates) ?? summon
  player.buffsFirstTower.push(...first.buffs)
  return first
}
