import { clock } from '@/engine/clock'
import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import { partsOfGid } from '@/modules/battle/base/monster/monsterKinds'
import { mapOf } from '../wire'
import type { World } from '../world'
import { GreatBoss } from './GreatBoss'
import type { Match, Seat } from './Match'
import { modeOf } from './Mode'
import { Monsters } from './Monsters'
import { hears, isUndecided, newPost, type Post } from './Post'
import type { Rounds, Tell } from './Rounds'

/** What all parts of a fight go by: its players, its monsters, and what is told of them. */
export class Field {
  readonly posts: readonly Post[]
  readonly boss: GreatBoss | undefined
  readonly monsters: Monsters
  /** Of a match with several teams. */
  rounds: Rounds | undefined
  isOver: boolean
  /** When the players' clocks were last alike. */
  alikeAt = clock.now()

  constructor(
    readonly world: World,
    readonly match: Match,
  ) {
    this.posts = match.seats.map((seat, at) => newPost(seat, at, !!match.fight))
    const bossHp = modeOf(match).end?.bossHp?.(match)
    this.boss = bossHp === undefined ? undefined : new GreatBoss(match, bossHp)
    this.monsters = new Monsters(match, this.boss)
    this.isOver = !this.posts.some(isUndecided)
  }

  postOf(seat: Seat): Post {
    return this.posts.find(post => post.seat === seat)!
  }

  /** Whether what its client says of the battle counts. */
  isHeard(post: Post): boolean {
    return post.presence === 'playing' && !this.isOver
  }

  readonly tell: Tell = (message, content) => {
    for (const post of this.posts) if (hears(post)) post.line?.send(message, content)
  }

  get isFighting(): boolean {
    return !!this.match.fight && (this.rounds?.isFighting ?? true)
  }

  get isVersus(): boolean {
    return FIGHT_RULES[this.match.fightType]?.mode === 'versus'
  }

  otherOf(post: Post): Post | undefined {
    return this.posts[1 - post.at]
  }

  speaksFor(post: Post, player: Post): boolean {
    return player === post || !hears(player)
  }

  /** On whose path the monster is. */
  ownerOf(gid: number): Post | undefined {
    return gid > 0 ? this.posts[partsOfGid(gid).side - 1] : undefined
  }

  bloodOf(gids: readonly number[]) {
    const byOwner = this.posts.map(({ roleID, at }) => {
      const own = gids.filter(gid => (partsOfGid(gid).side === 2 ? 1 : 0) === at)
      return [roleID, { monsterBlood: mapOf(own.map(gid => [gid, this.monsters.blood.get(gid)!])) }] as const
    })
    return { monsterBlood: mapOf(byOwner) }
  }

  /** Of those who have lost any. */
  livesOf(posts: readonly Post[]) {
    const { lives } = this.match.fight!
    const hurt = posts.filter(({ at }) => lives[at] !== null)
    return { playerBlood: mapOf(hurt.map(({ roleID, at }) => [roleID, { curBlood: lives[at]! }])) }
  }
}
