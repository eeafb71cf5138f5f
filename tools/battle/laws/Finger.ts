/*
 * Picks the next thing that a simulated player does. A Finger draws a weight for each habit once,
 * when it is made; choose then draws a habit by weight and one of the actions that the battle
 * offers for it at that moment. Equipment and free moves have their own ways in, which pass over
 * the weights. It only reads the battle and returns an action, or nothing, and leaves it to the
 * caller to carry that out.
 */
import type { Dice } from '../../../server/dice'
import { Camp } from '../../../src/modules/battle/base/kinds'
import { PveLiveItemControl } from '../../../src/modules/battle/base/liveitem/PveLiveItemControl'
import { PveMapControl } from '../../../src/modules/battle/base/map/PveMapControl'
import { PveMythicPlusSkillControl } from '../../../src/modules/battle/base/mythicPlusSkill/PveMythicPlusSkillControl'
import type { PlayerAction } from '../../../src/modules/battle/base/record/BattleRecord'
import { canMove } from '../../../src/modules/battle/base/record/perform'
import { PveTowerControl } from '../../../src/modules/battle/base/tower/PveTowerControl'
import { PveTowerMixUtils } from '../../../src/modules/battle/base/utils/PveTowerMixUtils'
import { VOPveControl } from '../../../src/modules/battle/base/vos/VOPveControl'
import type { VOTower } from '../../../src/modules/battle/base/vos/VOTower'
import { EquipOffer } from '../../../src/modules/battle/battle_pve/equip/EquipOffer'
import { VOBattlePveFigthControl } from '../../../src/modules/battle/battle_pve/vos/VOBattlePveFigthControl'

/**
 * The weights are drawn in this order, so a new or moved habit changes what each seed plays.
 */
const HABITS = [
  'merge',
  'summon',
  'levelUp',
  'recycle',
  'move',
  'playerSkill',
  'autoLevelUp',
  'touch',
  'mythicSkill',
  'mythicBoss',
] as const
/** What costs nothing, so that it can be done again and again. */
const FREE: readonly Habit[] = ['merge', 'recycle', 'move']

type Habit = (typeof HABITS)[number]

const squareOf = (piece: VOTower): number => piece.m_voTowerPosition.index

/** Of its player's skill. There are none in other modes. */
const mythicEffects = (camp: number): readonly number[] =>
  PveMythicPlusSkillControl.getInstance().getBOPlayerSkillByCamp(camp)?.voRole.csvSkillTable.skillEffectVec ??
  []

/**
 * Lists what the habit could do right now, read afresh from the battle's controls; an empty list
 * means that there is nothing to do.
 */
function optionsFor(habit: Habit, camp: number): PlayerAction[] {
  const pieces = PveTowerControl.getInstance()
    .getTowerArrayByCamp(camp)
    .map(({ voRole }) => voRole)
  const player = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
  switch (habit) {
    case 'merge':
      // Pairs are ordered: if two pieces can merge either way, both ways are listed, and they may
      // differ in which square is left.
      return pieces.flatMap(from =>
        pieces
          .filter(to => PveTowerMixUtils.isCanMix(from, to).isCanMix)
          .map(to => ({ type: 'merge', camp, from: squareOf(from), to: squareOf(to) }) as const),
      )
    case 'recycle':
      return pieces
        .filter(one => one.canRecover)
        .map(one => ({ type: 'recycle', camp, square: squareOf(one) }))
    case 'move':
      // Each free square is paired with each piece that may go there: 3 squares and 4 such pieces
      // give up to 12 moves.
      return PveMapControl.getInstance()
        .getTowerPositionNoTower(camp)
        .flatMap(({ index: to }) =>
          pieces
            .filter(one => canMove(one, to))
            .map(one => ({ type: 'move', camp, from: squareOf(one), to }) as const),
        )
    case 'levelUp':
      // A hero without a cost is left out; one that costs exactly the energy at hand is listed.
      return player.m_heroList
        .filter(hero => hero.sp_cost && hero.sp_cost <= player.sp)
        .map(({ heroID: heroId }) => ({ type: 'levelUp', camp, heroId }))
    case 'touch':
      return PveLiveItemControl.getInstance()
        .items.filter(item => item.canBeTouched)
        .map(({ voRole }) => ({ type: 'touch', camp, gid: voRole.gid }))
    case 'autoLevelUp':
      return [{ type: 'autoLevelUp', camp, isOn: !player.autoLevelUp }]
    case 'mythicSkill':
      // Using the skill and choosing an effect are listed once per effect, so two effects give
      // four options and none gives an empty list.
      return mythicEffects(camp).flatMap((_, index) => [
        { type: habit, camp },
        { type: 'chooseMythicSkill', camp, index },
      ])
    // Summoning, the player's skill and the mythic boss are offered without a look at whether they
    // can be done now.
    default:
      return [{ type: habit, camp }]
  }
}

/** Plays as greedy people do, each with habits of their own: whatever can be done, they try. */
export class Finger {
  private readonly habits: readonly { readonly habit: Habit; readonly weight: number }[]

  constructor(private readonly dice: Dice) {
    // Squaring pushes weights towards 0, so that players differ more: 0.9 becomes 0.81, but 0.3
    // only 0.09.
    this.habits = HABITS.map(habit => ({ habit, weight: dice.next() ** 2 }))
  }

  /** Nothing if the one thing that it has in mind can't be done now. */
  choose(camp: number): PlayerAction | undefined {
    return this.anyOf(optionsFor(this.dice.byWeight(this.habits).habit, camp))
  }

  /** Of the equipment that a battle offers while it stands. */
  chooseEquip(): PlayerAction | undefined {
    const camp = Camp.own
    const { equipIds } = EquipOffer.getInstance()
    // Drawing again is offered only while there is equipment to choose from. With none the list is
    // empty, and the undefined that follows ends the caller's loop.
    return this.anyOf([
      ...equipIds.map(equipId => ({ type: 'chooseEquip', camp, equipId }) as const),
      ...(equipIds.length && VOBattlePveFigthControl.getInstance().refreshTimes
        ? [{ type: 'drawEquipAgain', camp } as const]
        : []),
    ])
  }

  /**
   * Takes the first of the drawn habits that has any option, so nothing comes back only if none of
   * them has one.
   */
  chooseFree(camp: number): PlayerAction | undefined {
    return this.anyOf(
      this.dice
        .someOf(FREE)
        .map(habit => optionsFor(habit, camp))
        .find(({ length }) => length) ?? [],
    )
  }

  private anyOf(options: readonly PlayerAction[]): PlayerAction | undefined {
    // An empty list uses up no random number.
    return options.length ? this.dice.anyOf(options) : undefined
  }
}
