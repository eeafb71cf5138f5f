import { Point } from '@/engine/Point'
import { PvePlayControl } from '@/modules/battle/public_ui/panel_pve_play/PvePlayControl'
import { ItemHeroTableData } from '@/staticdata/heroes'
import type { ForEach } from '@/utils/ForEach'
import { single } from '@/utils/single'
import { HitStyle } from '../damage/steps'
import { CAMPS, Camp } from '../kinds'
import type { MapPoint } from '../map/MonsterPath'
import { FOOT_OFFSET, PveMapControl } from '../map/PveMapControl'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import type { VOMonster } from '../vos/VOMonster'
import { VOPveControl } from '../vos/VOPveControl'
import type { VORole } from '../vos/VORole'
import type { Moving } from './BattleFrames'
import { BoneEffect, isLeftOut } from './BoneEffect'
import { Floater, type FloatStyle } from './feedback/Floater'
import { overField } from './feedback/overField'
import { RoleBase } from './RoleBase'
import { MonsterEffect, RoleMonster } from './RoleMonster'

const DAMAGE_STYLES: ForEach<typeof HitStyle, FloatStyle> = {
  [HitStyle.plain]: { ink: 'plain', size: 0.56, lasts: 660 },
  [HitStyle.critical]: { ink: 'critical', size: 0.78, lasts: 900 },
  [HitStyle.overTime]: { ink: 'overTime', size: 0.52, lasts: 600 },
  [HitStyle.special]: { ink: 'special', size: 0.66, lasts: 780 },
  [HitStyle.special + HitStyle.critical]: { ink: 'special', size: 1.1, lasts: 900 },
}
/** Now and then one with its word. The others leave the pieces beside the path in sight. */
const CALLED_OUT: FloatStyle = { ink: 'critical', size: 1, lasts: 900 }
const ENERGY: FloatStyle = { ink: 'energy', size: 0.95, lasts: 1100 }
const HEALING: FloatStyle = { ...ENERGY, ink: 'healing' }
const SHOUT: FloatStyle = { ink: 'plain', size: 0.85, lasts: 700 }

/** Hits on one monster add up in one number while that is younger than this. */
const JOIN_MS = 400
/** No further damage number begins while so many of its side float. */
const MOST = { other: 5, own: 10 }
/** Hits that take less of the life that a monster came with are not worth a number. A boss has one that adds up. */
const LEAST_SHARE = 0.03
/** The rival's numbers are smaller. */
const OTHER_SCALE = 0.78
/** Where a number may begin, seen from the monster's feet: it takes the first place that is free, over or beside the body. */
const SPOTS = [
  { x: 0, y: -76 },
  { x: 0, y: -103 },
  { x: 52, y: -50 },
  { x: -52, y: -50 },
  { x: 58, y: -18 },
  { x: -58, y: -18 },
]
/** Beside one in a crowd others stand, and would seem to be hit: it has only so many of them, over its head. */
const SPOTS_IN_CROWD = 2
/** So high a common monster's head is, unless it is drawn smaller: then its numbers begin lower. */
const HEAD = 56
/** Points around an ordinary number. Where monsters crowd at a gate, a few tell enough. */
const ROOM = 28
/** Above the bar of a boss, or under it where that touches the upper edge. */
const BOSS_GAP = 24
/** Battle milliseconds between two words of a kind. */
const WORD_GAP = { critical: 1200, job: 5000 }
/** Above the feet of a piece or a boss. */
const OVERHEAD = 70
const NO_LIMIT = -1

type Ended = (effect: BoneEffect) => void

/** What floats over the field for a moment: damage, gains of energy, and skeleton effects that belong to no unit. */
export class PveFloatEffectControl implements Moving {
  static readonly getInstance = single(() => new PveFloatEffectControl())

  /** The sum of the damage that was to be shown. */
  m_totalHurtNumber = 0
  /** Oldest first. */
  readonly floating: Floater[] = []

  /** Limited effects that play now. */
  private m_boneEffectMonsterDistanceNum = 0
  private readonly untilWord = { critical: 0, job: 0 }

  addHurtNumber(monster: VOMonster, damage: number, hitStyle: number): void {
    const render = RoleBase.of(monster)
    if (damage <= 0 || !render || VOPveControl.getInstance().damageTypeShow === 1) return
    this.m_totalHurtNumber += damage
    const style = DAMAGE_STYLES[hitStyle]
    const young = this.youngNumber(monster.gid)
    const isWorthIt = damage >= LEAST_SHARE * monster.hp_max || isBoss(monster)
    // Those behind the first of a crowd are drawn smaller, and so are their numbers.
    const size = isBoss(monster) ? 1 : Math.min(render.scaleX, 1)
    const number = young ?? (isWorthIt ? this.newNumber(monster, style, size) : undefined)
    if (!number) return
    // The most striking hit gives the sum its look.
    if (style.size > number.style.size) this.callOut(number.dress(style), monster)
    number.damage += damage
    number.say(
      VOPveControl.getInstance().isBattleMod() ? monster.getShowHp(number.damage) : `${number.damage}`,
    )
    const offset = monster.csvMonsterAvataTableData.beAttackPointOffset
    if (render instanceof RoleMonster && isBoss(monster)) {
      placeOverBoss(number, render)
      if (!young) this.clearPlace(number)
    } else if (young) {
      young.x = withinField(young, young.x)
      if (coversPiece(young, young.x, young.y)) withoutWord(young)
      // With more digits it may cover others now.
      this.clearPlace(young)
    } else this.placeApart(number, render.x + offset.x, render.y + offset.y, size)
  }

  /** Now and then an own hero's hit calls out the word of its profession. */
  addHurtWord(monster: VORole, heroId: number): void {
    if (this.untilWord.job > 0 || monster.campId !== Camp.own) return
    const job = ItemHeroTableData.getData(heroId)?.heroJob
    if (!job || VOPveControl.getInstance().damageTypeShow === 1) return
    this.untilWord.job = WORD_GAP.job
    const word = this.float(SHOUT)
    word.word = `job${job}`
    word.rotation = -10
    const { x, y } = RoleBase.of(monster) ?? monster
    this.placeApart(word.say(''), x, y)
  }

  addSpAdd(over: VORole, amount: number): void {
    this.floatOver(over, ENERGY, `e${signed(amount)}`)
  }

  /** At a point of the stage, over the panels. */
  addSpAddByPosition(x: number, y: number, amount: number): void {
    const gain = this.float(ENERGY).say(`e${signed(amount)}`)
    PvePlayControl.getInstance().addToUITop(gain)
    const point = gain.parent!.globalToLocal(Point.create(x, y))
    gain.from(point.x, point.y)
    point.recover()
  }

  addHpAddBoss(boss: VOMonster, amount: number): void {
    this.floatOver(boss, HEALING, `+${boss.getShowHp(amount)}`)
  }

  /** Where the unit is now. In all of these, `skin` is the unit in whose skin the skeleton shows. */
  addBoneEffect(role: VORole | undefined, boneId: number, skin?: VORole): void {
    const id = skin?.inSkin(boneId) ?? boneId
    if (role && !isLeftOut(id)) this.play(RoleBase.of(role), id)
  }

  /** The strike of a monster that has reached the gate, and then its smoke. An effect, since its render is already gone. */
  addStrike(at: MapPoint, boneId: number): void {
    this.play(at, boneId, false, this.vanish)
  }

  /** A looping one is the caller's to remove. */
  addBoneEffectByPosition(
    camp: number,
    index: number,
    boneId: number,
    skin?: VORole,
    loop = false,
    ended?: Ended,
  ): BoneEffect | undefined {
    const id = skin?.inSkin(boneId) ?? boneId
    if (!isLeftOut(id))
      return this.play(PveMapControl.getInstance().getVOTowerPosition(index, camp), id, loop, ended)
  }

  /** It shows even while effects are weakened. */
  addBoneEffectByVORoleLimit(
    role: VORole,
    boneId: number,
    skin?: VORole,
    loop = false,
    limit = NO_LIMIT,
  ): BoneEffect | undefined {
    return this.playLimited(RoleBase.of(role), skin?.inSkin(boneId) ?? boneId, loop, limit)
  }

  addBoneEffectByMonsterDistance(
    camp: number,
    distance: number,
    boneId: number,
    skin?: VORole,
    loop = false,
    limit = NO_LIMIT,
  ): BoneEffect | undefined {
    const id = skin?.inSkin(boneId) ?? boneId
    if (!isLeftOut(id))
      return this.playLimited(PveMapControl.getInstance().getPointByDistance(camp, distance), id, loop, limit)
  }

  move(elapsedMs: number): void {
    const { floating, untilWord } = this
    untilWord.critical -= elapsedMs
    untilWord.job -= elapsedMs
    let kept = 0
    for (let i = 0; i < floating.length; i++) {
      floating[i].refresh(elapsedMs)
      if (floating[i].isOver) Floater.pool.putObj(floating[i])
      else floating[kept++] = floating[i]
    }
    floating.length = kept
  }

  /** The battle is over. */
  destroy(): void {
    for (const floater of this.floating.splice(0)) Floater.pool.putObj(floater)
    this.m_totalHurtNumber = this.m_boneEffectMonsterDistanceNum = 0
    this.untilWord.critical = this.untilWord.job = 0
  }

  private youngNumber(gid: number): Floater | undefined {
    const { floating } = this
    for (let i = floating.length - 1; i >= 0 && floating[i].age < JOIN_MS; i--)
      if (floating[i].gid === gid) return floating[i]
  }

  private newNumber(monster: VOMonster, style: FloatStyle, size: number): Floater | undefined {
    const isOwn = monster.isEqualCamp(Camp.own)
    if (!this.hasRoom(isOwn, style)) return
    for (let i = 0; i < this.floating.length; i++) {
      const former = this.floating[i]
      // A new number takes the place of the monster's former ones, unless these are larger, as of critical hits.
      if (former.gid === monster.gid && former.style.size <= style.size) former.end()
    }
    const number = this.float(style, isOwn ? size : size * OTHER_SCALE)
    number.gid = monster.gid
    number.isOwn = isOwn
    this.callOut(number, monster)
    return number
  }

  /** A striking one takes the place of the oldest plain one. */
  private hasRoom(isOwn: boolean, style: FloatStyle): boolean {
    let count = 0
    let oldest: Floater | undefined
    for (let i = 0; i < this.floating.length; i++) {
      const other = this.floating[i]
      if (!other.gid || other.isOwn !== isOwn || other.isOver) continue
      count++
      if (!isStriking(other.style)) oldest ??= other
    }
    if (count < (isOwn ? MOST.own : MOST.other)) return true
    if (!isOwn || !isStriking(style)) return false
    oldest?.end()
    return !!oldest
  }

  /** Now and then the word for an own critical hit comes before its number. */
  private callOut(number: Floater, monster: VOMonster): void {
    const isWorthIt = number.style.ink === 'critical' && monster.isEqualCamp(Camp.own)
    if (!isWorthIt || this.untilWord.critical > 0) return
    this.untilWord.critical = WORD_GAP.critical
    number.dress(CALLED_OUT).word = 'critical'
  }

  /** For the newest. Where no place is free, only a striking one shows, instead of those that stand there. No piece is covered. */
  private placeApart(floater: Floater, feetX: number, feetY: number, size = 1): void {
    overField.numbers.addChild(floater)
    const spots = size < 1 ? SPOTS_IN_CROWD : SPOTS.length
    let clear: MapPoint | undefined
    for (let i = 0; i < spots; i++) {
      const x = withinField(floater, feetX + SPOTS[i].x)
      const y = Math.max(feetY + SPOTS[i].y + HEAD * (1 - size), highest())
      if (coversPiece(floater, x, y)) continue
      if (floater.gid && RoleMonster.hidesBoss({ x, y }, floater.reach, floater.halfHeight)) continue
      if (this.isFree(floater, x, y)) return void floater.from(x, y, highest())
      clear ??= { x, y }
    }
    if (!clear && floater.text && floater.word)
      return void this.placeApart(withoutWord(floater), feetX, feetY, size)
    if (!clear || !isStriking(floater.style)) return void Floater.pool.putObj(this.floating.pop())
    floater.from(clear.x, clear.y, highest())
    this.clearPlace(floater)
  }

  private clearPlace(number: Floater): void {
    const { floating } = this
    for (let i = 0; i < floating.length; i++)
      if (floating[i] !== number && number.covers(floating[i], number.x, number.y)) floating[i].end()
  }

  private isFree(newest: Floater, x: number, y: number): boolean {
    const { floating } = this
    const room = isStriking(newest.style) ? 0 : ROOM
    for (let i = 0; i < floating.length - 1; i++) if (newest.covers(floating[i], x, y, room)) return false
    return true
  }

  private floatOver(role: VORole, style: FloatStyle, text: string): void {
    const render = RoleBase.of(role)
    if (render) place(this.float(style).say(text), render.x, render.y - OVERHEAD)
  }

  private float(style: FloatStyle, scale?: number): Floater {
    const floater = Floater.pool.getObj().begin(style, scale)
    this.floating.push(floater)
    return floater
  }

  private play(
    at: MapPoint | undefined,
    boneId: number,
    loop = false,
    ended?: Ended,
  ): BoneEffect | undefined {
    if (at && boneId)
      return overField.bones.addChild(
        BoneEffect.pool.getObj().resetEffect(boneId, loop, ended).pos(at.x, at.y),
      )
  }

  /** Only what really plays counts, and only while it does. */
  private playLimited(
    at: MapPoint | undefined,
    boneId: number,
    loop: boolean,
    limit: number,
  ): BoneEffect | undefined {
    if (limit === NO_LIMIT) return this.play(at, boneId, loop)
    if (this.m_boneEffectMonsterDistanceNum >= limit) return
    const effect = this.play(at, boneId, loop, this.limitedEnded)
    if (effect) this.m_boneEffectMonsterDistanceNum++
    return effect
  }

  private readonly vanish = (effect: BoneEffect): void => {
    if (!isLeftOut(MonsterEffect.vanishes)) this.play(effect, MonsterEffect.vanishes)
  }

  private readonly limitedEnded = (): void => void this.m_boneEffectMonsterDistanceNum--
}

const isStriking = (style: FloatStyle): boolean => style.size > 0.7

const isBoss = ({ csvMonsterData }: VOMonster): boolean =>
  PveMonsterControl.getInstance().isBossType(csvMonsterData.type)

const highest = (): number => overField.ceiling + 8

/** With a word before it a number may be too wide for its place. */
function withoutWord(number: Floater): Floater {
  if (!number.word) return number
  number.word = ''
  return number.dress(DAMAGE_STYLES[HitStyle.critical]).say(number.text)
}

/** Whether it would begin over a piece of either board. */
function coversPiece(floater: Floater, x: number, y: number): boolean {
  for (let camp = 1; camp <= CAMPS.length; camp++) {
    const squares = PveMapControl.getInstance().getAllTowerPosition(camp)
    for (let i = 0; i < squares.length; i++) {
      const { isHaveTower, x: middle, y: foot, width, height } = squares[i]
      const isNear =
        Math.abs(middle - x) < width / 2 + floater.reach &&
        Math.abs(foot - FOOT_OFFSET - y) < height / 2 + floater.halfHeight
      if (isHaveTower && isNear) return true
    }
  }
  return false
}

const signed = (amount: number): string => `${amount < 0 ? '' : '+'}${Math.round(amount)}`

const withinField = ({ widestReach: reach }: Floater, x: number): number =>
  Math.min(Math.max(x, reach + 4), overField.width - reach - 4)

/** It goes along while hits add to it, and rises after the last one. */
function placeOverBoss(number: Floater, { bar }: RoleMonster): void {
  const hasRoom = bar.y - BOSS_GAP >= highest()
  place(number, bar.x, bar.y + (hasRoom ? -BOSS_GAP : BOSS_GAP))
}

function place(floater: Floater, x: number, y: number): void {
  overField.numbers.addChild(floater).from(withinField(floater, x), y, highest())
}
