import { SoundId } from '@/common/sound/SoundId'
import { timer } from '@/engine/Timer'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { HintControl } from '@/modules/hint/HintControl'
import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import { Component } from '@/uikit/Component'
import { root } from '@/uikit/root'
import { Relation } from '@/uikit/UIObject'
import { DirectionUtils } from '@/utils/DirectionUtils'
import { single } from '@/utils/single'
import { CAMPS, Camp, NetMod } from '../../base/kinds'
import { showBossDownfall } from '../../base/map/render/downfall'
import { PlayerAvatars } from '../../base/map/render/PlayerAvatars'
import { SharedKeep } from '../../base/map/render/SharedKeep'
import { PveMonsterControl } from '../../base/monster/PveMonsterControl'
import { BattleScreen } from '../../base/render/BattleScreen'
import { BattleSounds } from '../../base/render/feedback/BattleSounds'
import { PveFloatEffectControl } from '../../base/render/PveFloatEffectControl'
import { RoleBase } from '../../base/render/RoleBase'
import { MonsterEffect } from '../../base/render/RoleMonster'
import type { Accent } from '../../base/seams/accents'
import { extras } from '../../base/seams/extras'
import type { VOMonster } from '../../base/vos/VOMonster'
import { VOPveControl } from '../../base/vos/VOPveControl'

/** When the tower's roof flies off, and when it has been seen to lie there. */
const ROOF_MS = 410
const HOLD_MS = 1500
/** When a great boss's ghost has gone up. */
const GHOST_MS = 1200
export const CRASH = SoundId.boom
/** Deeper than any shot. */
const DEEP: Accent = { rate: 0.7 }

/**
 * Before the end screen covers the field, the player sees what has ended the battle: whose tower falls, the great boss, or
 * partners who have held out. A tap goes on at once.
 */
export class LastBlow {
  static readonly getInstance = single(() => new LastBlow())

  private readonly touchArea = new Component()
  private next: (() => void) | undefined

  constructor() {
    this.touchArea.name = 'lastBlow'
    this.touchArea.relate(root, Relation.size)
    this.touchArea.onClick(this, this.goOn)
  }

  show(result: PTCL_S_Role_FightBalance, then: () => void): void {
    const fallen = fallenCamps(result)
    const boss = beatenBoss()
    const haveHeld = havePartnersHeld(result)
    this.next = then
    // Hints that still show are advice for a battle that is over.
    HintControl.getInstance().clearAll()
    if (!fallen.length && !boss) {
      this.goOn()
      return
    }
    // Numbers would hang in the air, since the battle's time stands still.
    PveFloatEffectControl.getInstance().destroy()
    if (boss) fellBoss(boss)
    else if (haveHeld) celebrate()
    else this.fellTowers(fallen)
    BattleScreen.getInstance().addUIToPve(this.touchArea)
    timer.once(boss ? GHOST_MS : HOLD_MS, this, this.goOn)
  }

  private fellTowers(fallen: readonly number[]): void {
    const isShared = VOPveControl.getInstance().isCooperationMod()
    // Where partners have no castle, each sees their own tower fall.
    if (!isShared) for (const camp of fallen) PlayerAvatars.fall(camp)
    else if (!SharedKeep.getInstance().fall()) PlayerAvatars.fall(Camp.own)
    timer.once(ROOF_MS, this, this.crash)
  }

  /** The battle is left meanwhile. At the next login the server tells its end once more. */
  forget(): void {
    this.next = undefined
    this.goOn()
  }

  private crash(): void {
    BattleSounds.getInstance().play(CRASH, DEEP)
  }

  private goOn(): void {
    const { next } = this
    // Home's music waits for the end of the verdict's fanfare, which begins only now.
    if (next && this.touchArea.parent) BattleSounds.getInstance().end()
    this.next = undefined
    timer.clearAll(this)
    this.touchArea.removeFromParent()
    next?.()
  }
}

/**
 * The end of the last wave and of a dungeon's tasks also takes the lives, though no monster has come through. Beside a robot
 * only a dungeon tells of a victory.
 */
function havePartnersHeld({ bWin }: PTCL_S_Role_FightBalance): boolean {
  const battle = VOPveControl.getInstance()
  if (!battle.isCooperationMod() || battle.isUnionBoss()) return false
  const isBesideRobot = battle.netMod === NetMod.robot && !battle.isMythicPlus()
  return bWin || (isBesideRobot && !battle.wasReached)
}

function celebrate(): void {
  if (!SharedKeep.getInstance().triumph()) PlayerAvatars.triumph()
}

/** Of a guild or a bounty, if the battle has ended with its death. */
function beatenBoss(): VOMonster | undefined {
  const boss = extras.unionBoss()
  if (!boss || boss.hp_really > 0) return undefined
  const { list } = PveMonsterControl.getInstance().getBOMonstersDic()
  return list.find(({ voRole }) => boss.is(voRole))?.voRole
}

function fellBoss(boss: VOMonster): void {
  const figure = RoleBase.of(boss)
  if (!figure) return
  figure.visible = false
  const dies = DirectionUtils.getRoleDirectionAnimationId(
    boss.csvMonsterAvataTableData.animationIdDie,
    boss.angle,
  )
  showBossDownfall([dies, MonsterEffect.bossFalls], figure)
}

/** None after giving up, and in a match of several rounds, whose own panel has shown the end. */
function fallenCamps({ bWin }: PTCL_S_Role_FightBalance): readonly number[] {
  const battle = VOPveControl.getInstance()
  if (battle.isUnionBoss() || VOGameMatchControl.getInstance().isMoreBattleArray()) return []
  const loser = bWin ? Camp.other : Camp.own
  // Partners fall with the first monster that gets through.
  const isShared = battle.isCooperationMod() && !battle.isHuntingRace()
  return (battle.isCooperationMod() ? CAMPS : [loser]).filter(camp => {
    const { hp, hpMax } = battle.getPlayerInfoByCamp(camp)
    return isShared ? hp < hpMax : hp <= 0
  })
}
