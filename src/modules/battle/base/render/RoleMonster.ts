import { SoundId } from '@/common/sound/SoundId'
import { eases } from '@/engine/ease'
import type { Sprite } from '@/engine/Sprite'
import { DirectionUtils } from '@/utils/DirectionUtils'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { Camp, MonsterState } from '../kinds'
import type { MapPoint } from '../map/MonsterPath'
import type { BOMonster } from '../monster/BOMonster'
import { MonsterKind, partsOfGid } from '../monster/monsterKinds'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { DURATION } from '../rules'
import type { IMonsterRender } from '../seams/renders'
import { PveStateControl } from '../state/PveStateControl'
import { StatePVEPlayBoss } from '../state/StatePVEPlayBoss'
import { BattleFrames } from './BattleFrames'
import { BattleScreen } from './BattleScreen'
import { BOSS_REACH, BossFit } from './BossFit'
import { Crossing } from './Crossing'
import { Crowd, Walker } from './Crowd'
import { BattleSounds } from './feedback/BattleSounds'
import { HpBar } from './feedback/HpBar'
import { overField } from './feedback/overField'
import { PveFloatEffectControl } from './PveFloatEffectControl'
import { RoleBase } from './RoleBase'

/** The skeletons that play where a monster is. */
export const MonsterEffect = { bossLands: 10021, bossFalls: 10022, vanishes: 10023 } as const

/** The states whose animation plays once, in the time that the battle gives them. */
const STATE_TIMES: Readonly<Record<number, number | undefined>> = {
  [MonsterState.born]: DURATION.monsterBorn,
  [MonsterState.die]: DURATION.monsterDie,
  [MonsterState.skill]: DURATION.monsterSkill,
}

const FLINCH_MS = 170
/** How far a hit throws it, in points, and by what share it squashes. A boss hardly feels it. */
const FLINCH = { way: 5, squash: 0.16, boss: 0.4 }
/** Killed in mid-leap, it comes down in so long. */
const LANDS_MS = 100
/** As it flinches it blushes: in a crowd one sees who was hit. */
const BLUSH = '#ff9080'
const WHITE = '#ffffff'
/** From so high a boss drops onto its path. */
const BOSS_DROP = 320
const BOSS_SHAKES = { landing: 4, fall: 3 }
/** Whoever stands less than so many points before a boss, or before the first of a crowd, doesn't hide it. */
const AHEAD = { boss: 30, first: 22 }
/** What of a boss at full size stays in sight: half the width of its face, and how far that reaches down from its bar. */
const FACE = { side: 34, height: 90 }
/** Half of what a common monster's bar covers. */
const BAR = { reach: 16, halfHeight: 4 }
const FASTEST_GAIT = 2
/** So many points, and no piece below is covered. */
const LOWEST_DUCK = 14

/** How far above the feet the bar stands, by avatar; measured when one of them first walks. */
const barHeights = new Map<number, number>()
const USUAL_BAR_HEIGHT = 56
/** Half the width of each avatar. */
const sides = new Map<number, number>()
/** Marks of buffs, such as ice, are drawn for a monster that is so high and wide. */
const USUAL_SIZE = 56

/** A monster on its path, with its hit points above it. */
export class RoleMonster extends RoleBase<BOMonster> implements IMonsterRender {
  static readonly pool = new ObjectPoolItemUtils(RoleMonster)
  private static readonly bosses: RoleMonster[] = []

  readonly bar = new HpBar()

  private readonly crossing = new Crossing(this)
  private readonly walker = new Walker()
  private readonly fit = new BossFit()
  private isBoss = false
  private isNew = false
  private shownState = 0
  private inState = 0
  private sinceHit = FLINCH_MS
  /** How much higher than in its death's first picture the body was as it died. */
  private leap = 0
  /** As it dies it tips over to the left. Beside that edge of the screen it is mirrored, or it would fall out of sight. */
  private isMirrored = false
  private barHeight = USUAL_BAR_HEIGHT
  /** How many corners of its path lie behind it. */
  private shownCorner = 0

  /** Whether another monster's number or bar would hide a boss's bar or face there. */
  static hidesBoss({ x, y }: MapPoint, reach: number, halfHeight: number): boolean {
    const { bosses } = RoleMonster
    for (let i = 0; i < bosses.length; i++) {
      const { bar, scaleX: size } = bosses[i]
      if (!bar.visible || Math.abs(bar.x - x) > FACE.side * size + reach) continue
      if (y > bar.y - 2 * halfHeight && y < bar.y + FACE.height * size + halfHeight) return true
    }
    return false
  }

  override reset(bo: BOMonster): this {
    this.isBoss = PveMonsterControl.getInstance().isBossType(bo.voRole.csvMonsterData.type)
    if (this.isBoss) RoleMonster.bosses.push(this)
    else Crowd.getInstance().join(this.walker, bo.voRole)
    super.reset(bo)
    this.shownState = bo.stateType
    this.isNew = true
    this.inState = 0
    this.sinceHit = FLINCH_MS
    this.isMirrored = false
    this.barHeight = USUAL_BAR_HEIGHT
    this.shownCorner = bo.voRole.movePointIndex
    BattleFrames.getInstance().addMoving(this)
    overField.bars.addChild(this.bar.reset(this.isBoss))
    return BattleScreen.getInstance().m_viewPveContainer.addToMonsterLayer(this)
  }

  /** A flinch is seen to its end, however fast the hits come. */
  onHurt(): void {
    if (this.sinceHit >= FLINCH_MS) this.sinceHit = 0
  }

  override refresh(elapsedMs: number): void {
    const { _bo: bo, _voRole: monster, bar } = this
    const { movePointIndex: corner } = monster
    // Sent back to its birth, it doesn't slide there across the board.
    const isSentBack = corner < this.shownCorner
    if (isSentBack) this.jump()
    this.shownCorner = corner
    if (bo.stateType !== this.shownState) this.stateChanged()
    const isThereAtOnce = this.isNew || isSentBack || this.shownState === MonsterState.born
    if (this.isNew) this.appear()
    super.refresh(elapsedMs)
    if (this.isBoss) this.fit.follow(monster, this.barHeight, isThereAtOnce)
    const { size } = this.isBoss ? this.fit : this.walker
    if (!this.crossing.isUnderWay && this.scaleX !== size) this.scale(size)
    this.fitBuffs()
    if (this.shownState === MonsterState.walk) this._boneSprite.speed = this.gait()
    bar.visible =
      bo.isCanBeAttacked &&
      !this.crossing.isUnderWay &&
      (this.isBoss || ((monster.isHurtShowHp || monster.shield > 0) && this.hasRoomForBar()))
    if (bar.visible) bar.follow(monster)
  }

  override move(elapsedMs: number): void {
    super.move(elapsedMs)
    if (this.crossing.isUnderWay) this.crossing.move(elapsedMs, !this._voRole.isEqualCamp(Camp.own))
    if (this.isBoss) {
      const { down, reach } = this.fit
      this.pos(Math.min(Math.max(this.x, reach), overField.width - reach), this.y + down)
    } else if (!this.crossing.isUnderWay) this.duck()
    const isLanding = this.shownState === MonsterState.die && this.inState < LANDS_MS
    if (this.isBoss || isLanding || this.sinceHit < FLINCH_MS) {
      this.inState += elapsedMs
      this.sinceHit += elapsedMs
      this.moveFigure()
    }
    if (this.bar.visible) this.placeBar().melt(elapsedMs)
  }

  /** On a short screen the bar over the field would hide the heads of those who walk beneath it. */
  private duck(): void {
    const hidden = overField.ceiling + this.barHeight * this.scaleY - this.y
    if (hidden > 0) this.y += Math.min(hidden, LOWEST_DUCK)
  }

  private hasRoomForBar(): boolean {
    const bar = this.placeBar()
    return !bar.isCovered && !RoleMonster.hidesBoss(bar, BAR.reach, BAR.halfHeight)
  }

  private placeBar(): HpBar {
    return this.bar.pos(this.x, Math.max(this.y - this.barHeight * this.scaleY, overField.ceiling))
  }

  /** One that has arrived, or is swept off at the end of a wave, goes up in smoke. At the gate it strikes first. */
  override release(): void {
    const effects = PveFloatEffectControl.getInstance()
    const { stateType } = this._bo
    if (stateType !== MonsterState.die && PveStateControl.getInstance().getStatePVE()) {
      if (stateType === MonsterState.pass && !this.isBoss) effects.addStrike(this, this.strikeId())
      else effects.addBoneEffect(this._voRole, MonsterEffect.vanishes)
    }
    super.release()
  }

  private strikeId(): number {
    const { csvMonsterAvataTableData: looks, angle } = this._voRole
    return DirectionUtils.getRoleDirectionAnimationId(looks.animationIdSkill, angle)
  }

  override resetToPool(): void {
    const { bosses } = RoleMonster
    if (this.isBoss) bosses.splice(bosses.indexOf(this), 1)
    else Crowd.getInstance().leave(this.walker)
    this.bar.removeSelf()
    this.crossing.end()
    this._boneSprite.node?.dye(WHITE)
    super.resetToPool()
  }

  protected override get drawnSpot(): MapPoint {
    return this.isBoss ? super.drawnSpot : this.walker.spot
  }

  protected override updateRoleZOrder(): void {
    if (this.crossing.isUnderWay) return
    const ahead = this.isBoss ? AHEAD.boss : this.walker.isFirst ? AHEAD.first : 0
    this.zOrder = Math.round(this.y) + ahead
  }

  /** It comes as it is, without the smoke of a birth. */
  protected override animationToShow(): number {
    if (!this.crossing.isUnderWay) return super.animationToShow()
    const { csvMonsterAvataTableData: looks, angle } = this._voRole
    return DirectionUtils.getRoleDirectionAnimationId(looks.animationIdMove, angle)
  }

  protected override animationTime(): number {
    if (this.crossing.isUnderWay) return 0
    return STATE_TIMES[this._bo.stateType] ?? 0
  }

  protected override loadBoneComplete(): void {
    super.loadBoneComplete()
    const { id, bloodPointOffset } = this._voRole.csvMonsterAvataTableData
    if (!sides.has(id)) sides.set(id, Math.abs(this._boneSprite.point('point_side').x))
    this.walker.side = sides.get(id)!
    if (this.shownState === MonsterState.die) this.leap -= this.bodyY()
    if (this.animationTime()) return
    if (!barHeights.has(id)) barHeights.set(id, -this._boneSprite.point('point_blood').y || USUAL_BAR_HEIGHT)
    this.barHeight = barHeights.get(id)! - bloodPointOffset.y
  }

  /** What a kill has sent comes from where that was. By now the renders of the fallen have told where they fell. */
  private appear(): void {
    this.isNew = false
    const isSent = partsOfGid(this._voRole.gid).kind === MonsterKind.sentByKill
    if (isSent && this.shownState === MonsterState.born) this.crossing.begin(this._voRole)
  }

  private stateChanged(): void {
    const wasBorn = this.shownState === MonsterState.born
    this.shownState = this._bo.stateType
    this.inState = 0
    this._boneSprite.speed = 1
    if (this.shownState === MonsterState.die) {
      this.isMirrored = !this.isBoss && this.x < this.barHeight
      this.leap = this.bodyY()
      this.crossing.end()
      Crossing.fell(this._voRole, this.drawnSpot)
    }
    if (!this.isBoss) return
    if (wasBorn) this.stirUp(MonsterEffect.bossLands, BOSS_SHAKES.landing, SoundId.bossLands)
    else if (this.shownState === MonsterState.die) this.stirUp(MonsterEffect.bossFalls, BOSS_SHAKES.fall)
  }

  /** Only the player's own boss is felt and heard. */
  private stirUp(boneId: number, shakes: number, soundId = 0): void {
    PveFloatEffectControl.getInstance().addBoneEffect(this._voRole, boneId)
    if (!this._voRole.isEqualCamp(Camp.own)) return
    BattleScreen.getInstance().shake(shakes, 0)
    BattleSounds.getInstance().play(soundId)
  }

  /** How fast it walks now, against its usual speed. */
  private gait(): number {
    const monster = this._voRole
    if (StatePVEPlayBoss.bossEnterIng || (monster.isStatic && !monster.csvMonsterData.isAnitStun)) return 0
    return Math.min(this._bo.pace / monster.speed || 0, FASTEST_GAIT)
  }

  /**
   * Marks of buffs are as large as their monster: ice on an ogre is larger than on an imp. Whoever stands behind others in a
   * crowd would not be seen under several of them, and wears the topmost. While it flies over or falls, they would hang in the air.
   */
  private fitBuffs(): void {
    const { children } = this
    const isInAir = this.crossing.isUnderWay || this.shownState === MonsterState.die
    const width = 2 * (this.isBoss ? BOSS_REACH : this.walker.side)
    const size = (this.barHeight + width) / (2 * USUAL_SIZE)
    const isInFront = this.isBoss || this.walker.isFirst
    const topmost = this.topmostBuff()
    for (let at = 0; at < children.length; at++) {
      const mark = children[at]
      if (!this.isBuff(mark)) continue
      mark.visible = !isInAir && (isInFront || mark === topmost)
      if (mark.scaleX !== size) mark.scale(size)
    }
  }

  private topmostBuff(): Sprite | undefined {
    const { children } = this
    let topmost: Sprite | undefined
    for (let at = 0; at < children.length; at++)
      if (this.isBuff(children[at]) && !(topmost && topmost.zOrder > children[at].zOrder))
        topmost = children[at]
    return topmost
  }

  private isBuff(child: Sprite): boolean {
    return child !== this._boneSprite && child !== this.crossing.glow
  }

  private bodyY(): number {
    return this._boneSprite.point('point_beattack').y
  }

  private moveFigure(): void {
    const left = Math.max(1 - this.sinceHit / FLINCH_MS, 0)
    const swing = Math.sin(left * 2 * Math.PI) * left * (this.isBoss ? FLINCH.boss : 1)
    this._boneSprite.node?.dye(left > 0.5 && !this.isBoss ? BLUSH : WHITE)
    const isDropping = this.isBoss && this.shownState === MonsterState.born
    const drop = isDropping ? eases.quadIn(Math.min(this.inState / DURATION.monsterBorn, 1)) - 1 : 0
    const isDying = this.shownState === MonsterState.die
    const leap = isDying ? this.leap * Math.max(1 - this.inState / LANDS_MS, 0) : 0
    this._boneSprite.pos(swing * FLINCH.way, leap + (BOSS_DROP * drop) / this.scaleY)
    const width = 1 - swing * FLINCH.squash
    this._boneSprite.scale(this.isMirrored ? -width : width, 1 + swing * FLINCH.squash)
  }
}
