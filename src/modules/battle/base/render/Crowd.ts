import { single } from '@/utils/single'
import type { ITick } from '../ITick'
import { CAMPS } from '../kinds'
import { type MapPoint, NO_PATH } from '../map/MonsterPath'
import { PveMapControl } from '../map/PveMapControl'
import { MonsterType } from '../monster/monsterKinds'
import type { VOMonster } from '../vos/VOMonster'
import { Spot } from '../vos/VORole'
import { overField } from './feedback/overField'

/** They walk in so many lanes, which lie so many points apart, and by this share more in a crowd. */
const LANES = 3
const ASIDE = { x: 10, y: 8, crowded: 0.5 }
/** Points along the way behind the first of a crowd, between two others, and between two in one lane. */
const ROOM = { first: 26, any: 9, lane: 27 }
/** So many points behind its place one is drawn at most. */
const MOST_BEHIND = 120
/** Who is so far behind is in the middle of a crowd. */
const CROWDED = 16
/** Drawn smaller by this share there, they leave the first ones and the strong ones in sight. */
const SMALLER = { usual: 0.4, elite: 0.2 }
/** Two ways no further apart are one. */
const SHARED_WIDTH = 30
/** The share of the way to where it should be drawn that it takes in a tick: whoever overtakes doesn't jump. */
const HASTE = 0.15

/** A monster in the crowd. */
export class Walker {
  monster!: VOMonster
  lane = 0
  behind = 0
  /** Where it is drawn, and how large. */
  readonly spot = new Spot()
  size = 1
  /** Half its width at full size, by which it keeps clear of the screen's edge. */
  side = 0

  /** Nobody crowds before it. */
  get isFirst(): boolean {
    return this.behind < 1
  }

  /** `behind` its place. */
  stand(): void {
    const { behind, monster, spot } = this
    const crowdedness = Math.min(behind / CROWDED, 1)
    const aside = (this.lane - (LANES - 1) / 2) * (1 + ASIDE.crowded * crowdedness)
    const at = this.isFirst ? monster.spot : monster.path.place(spot, monster.curMoveDistance - behind)
    const kind = monster.csvMonsterData.type === MonsterType.elite ? 'elite' : 'usual'
    // In steps: whoever keeps its size isn't told.
    this.size = 1 - Math.round(crowdedness * SMALLER[kind] * 32) / 32
    // Whole numbers: a browser makes an object of each fraction, in every frame.
    const reach = Math.round(this.side * this.size)
    spot.x = Math.min(Math.max(at.x + Math.round(aside * ASIDE.x), reach), overField.width - reach)
    spot.y = at.y + Math.round(aside * ASIDE.y)
  }
}

/** Who stands in line on one way: how far along it the last one is drawn, in all and in each lane. */
class Line {
  private last = 0
  private behind = 0
  private readonly ends: number[] = []

  clear(): void {
    this.last = Number.POSITIVE_INFINITY
    this.behind = 0
    for (let lane = 0; lane < LANES; lane++) this.ends[lane] = Number.POSITIVE_INFINITY
  }

  add(walker: Walker): void {
    const { curMoveDistance: place, path } = walker.monster
    // The longer the crowd, the closer they stand.
    const share = 1 - this.behind / MOST_BEHIND
    const room = this.behind ? ROOM.any * share : ROOM.first
    const free = Math.min(this.last - room, this.ends[walker.lane] - ROOM.lane * share)
    // They come out of the hole, and go in at the gate.
    this.behind = Math.min(Math.max(place - free, 0), MOST_BEHIND, place, path.length - place)
    this.last = this.ends[walker.lane] = place - this.behind
    // One that is sent back to its birth doesn't come from beyond it.
    walker.behind = Math.min(walker.behind + (this.behind - walker.behind) * HASTE, place)
    walker.stand()
  }
}

/**
 * Monsters that stand on one spot are drawn side by side and one behind another, the foremost in its place: so all faces show.
 * For the battle they stay where they are.
 */
export class Crowd implements ITick {
  static readonly getInstance = single(() => new Crowd())

  /** The foremost first. */
  private readonly walkers: Walker[] = []
  private readonly lines = CAMPS.map(() => new Line())
  /** Partners' monsters meet on the last stretch, so far from the start. */
  private readonly shared = new Line()
  private meetingPlace = 0

  enter(): void {
    const [one, other] = CAMPS.map(camp => PveMapControl.getInstance().getMonsterPath(camp) ?? NO_PATH)
    const [a, b] = [one, other].map((): MapPoint => ({ x: 0, y: 0 }))
    const isShared = (at: number): boolean => {
      one.place(a, at)
      other.place(b, at)
      return Math.abs(a.x - b.x) + Math.abs(a.y - b.y) < SHARED_WIDTH
    }
    this.meetingPlace = one.length
    while (this.meetingPlace > 0 && isShared(this.meetingPlace)) this.meetingPlace -= SHARED_WIDTH
  }

  join(walker: Walker, monster: VOMonster): void {
    walker.monster = monster
    walker.lane = monster.gid % LANES
    walker.behind = walker.side = 0
    walker.stand()
    this.walkers.push(walker)
  }

  leave(walker: Walker): void {
    this.walkers.splice(this.walkers.indexOf(walker), 1)
  }

  refresh(): void {
    const { lines, meetingPlace, shared, walkers } = this
    sort(walkers)
    shared.clear()
    for (let i = 0; i < lines.length; i++) lines[i].clear()
    for (let i = 0; i < walkers.length; i++) {
      const { campId, curMoveDistance } = walkers[i].monster
      const line = curMoveDistance > meetingPlace ? shared : lines[campId - 1]
      line.add(walkers[i])
    }
  }
}

/** Few change places in a tick. */
function sort(way: Walker[]): void {
  for (let i = 1; i < way.length; i++) {
    const walker = way[i]
    let at = i
    for (; at > 0 && isAhead(walker.monster, way[at - 1].monster); at--) way[at] = way[at - 1]
    way[at] = walker
  }
}

/** Of two that are abreast, heroes aim at the one that came last. */
const isAhead = (one: VOMonster, other: VOMonster): boolean =>
  one.curMoveDistance === other.curMoveDistance
    ? one.gid > other.gid
    : one.curMoveDistance > other.curMoveDistance
