import { Duelist } from './Duelist'
import { film } from './film'
import type { PageGame } from './startPage'
import type { Station } from './Tour'

const SQUARES = 15
/** What is called out over the boards: a wave, a boss, a player's skill. */
const BANNERS = ['item_waveBanner', 'item_bossBanner', 'loader_player_skill']

/** Pieces by square, place in the deck, and stars. */
export type Board = readonly (readonly [square: number, hero: number, stars: number])[]

/** All different but for two heroes with one star, on squares 4 and 7. */
export const fullBoard: Board = Array.from({ length: SQUARES }, (_, at) =>
  at === 6 ? [7, 3, 1] : [at + 1, at % 5, 1 + Math.floor(at / 5)],
)

/** As it is in the middle of a battle. */
export const team: Board = [
  [2, 0, 2],
  [6, 1, 1],
  [7, 2, 2],
  [8, 0, 1],
  [9, 4, 1],
  [12, 3, 1],
  [14, 1, 2],
]

/** Brings a running battle to its great moments, and films them. Meanwhile the battle waits. */
export class Director {
  constructor(
    private readonly game: PageGame,
    private readonly station: Station,
    private readonly duelist = new Duelist(game),
  ) {}

  /** Once as it is before, and then at so many milliseconds after its start. */
  async film(name: string, start: string | (() => Promise<unknown>), ...moments: number[]): Promise<void> {
    const { game } = this
    const place = typeof start === 'string' && (await game.placeOf(start))
    const begin = async (): Promise<void> => {
      await this.setSpeed(1)
      await (typeof start === 'string' ? game.tap(place || start) : start())
    }
    await this.station(`${name} before`, undefined, 0)
    await film(game, this.station, name, begin, moments)
    await this.setSpeed(0)
  }

  private setSpeed(speed: number): Promise<void> {
    return this.game.inBattle(({ outside }, factor) => outside.setFrameTickSpeed(factor), speed)
  }

  /** In place of all that the player has on the board. */
  async arrange(board: Board): Promise<void> {
    await this.setSpeed(1)
    await this.game.inBattle(
      ({ PlayerActions, PvePlayerSkillControl, PveTowerControl, VOPveControl }, wanted) => {
        // The rival's skill would be taken for the player's.
        const rivals = PvePlayerSkillControl.getInstance().getBOPlayerSkillByCamp(2)
        if (rivals) rivals.voRole.cdValue = 1e8
        const towers = PveTowerControl.getInstance()
        const { m_heroList: deck } = VOPveControl.getInstance().m_playerInfoMe
        for (const { voRole } of [...towers.getTowerArrayByCamp(1)]) towers.removeTower(voRole.gid)
        for (const [square, at, stars] of wanted) {
          const hero = { id: deck[at].heroID }
          PlayerActions.getInstance().act({ type: 'deploy', camp: 1, heroId: hero.id, square })
          const { m_voTowerPosition, gid } = towers.getVOTowerByPositionAndCamp(1, square)!
          towers.removeTower(gid)
          towers.buildTower(hero, m_voTowerPosition, 1, stars, square)
        }
      },
      board,
    )
    await this.game.wait(600)
  }

  /** Their hearts have fallen by then. */
  async setLives(own: number, other: number): Promise<void> {
    await this.game.inBattle(
      ({ VOPveControl, hud }, lives) => {
        for (const [at, hp] of lives.entries()) {
          VOPveControl.getInstance().getPlayerInfoByCamp(at + 1).hp = hp
          hud.updateHp(at + 1)
        }
      },
      [own, other],
    )
    await this.game.wait(3000)
  }

  /** The player's skill, ready to be used. */
  async giveSkill(id: number): Promise<void> {
    await this.game.inBattle(({ PvePlayerSkillControl, VOPveControl }, skillId) => {
      const skills = PvePlayerSkillControl.getInstance()
      skills.addPlayerSkill(VOPveControl.getInstance().getHomeAway(), skillId)
      skills.getBOPlayerSkillByCamp(1)!.voRole.cdValue = 0
      skills.showGauge(1)
    }, id)
    // The game tells of a new skill.
    await this.game.wait(4000)
  }

  setEnergy(energy: number): Promise<void> {
    return this.game.inBattle(({ VOPveControl }, sp) => {
      VOPveControl.getInstance().m_playerInfoMe.sp = sp
    }, energy)
  }

  /** On both paths, where they stand still and outlast everything. Usually they are all that there is. */
  place(ids: readonly number[], distance: number, isAlone = true): Promise<void> {
    return this.game.inBattle(
      ({ PveMonsterControl, PveWaveControl }, [sorts, at, clears]) => {
        const monsters = PveMonsterControl.getInstance()
        PveWaveControl.getInstance().stop()
        if (clears)
          for (const { voRole } of [...monsters.getMonsterVectorByType()]) monsters.removeMonster(voRole.gid)
        for (const homeaway of [1, 2])
          for (const id of sorts)
            monsters.addMonster({ id, homeaway, kind: 2, hp: 1e6, speed: 0, distance: at })
      },
      [ids, distance, isAlone] as const,
    )
  }

  /** Until a monster is near a camp's tower, and nothing is called out. */
  async letCome(camp: number, distance = 220): Promise<void> {
    await this.walkTo(camp, distance)
    await this.calm()
  }

  /** Until a monster is so near to a camp's tower. Nothing stops the first three. */
  private walkTo(camp: number, distance: number): Promise<void> {
    return this.game.inBattle(
      ({ BattleLoop, PveMonsterControl }, [to, least]) => {
        const monsters = PveMonsterControl.getInstance()
        for (let ticks = 0; ticks < 3000; ticks++) {
          const first = monsters
            .getMonsterNumVector(to)
            .map(({ voRole }) => voRole)
            .sort((a, b) => b.curMoveDistance - a.curMoveDistance)
            .slice(0, 3)
          for (const monster of first) monster.hp = monster.hp_max = 1e6
          // They may stand still, since one of them has just taken a life.
          if (monsters.getMonsterMixDistanceToFinal(to) <= least && !first[0].isStatic) return
          BattleLoop.getInstance().tick()
        }
      },
      [camp, distance],
    )
  }

  /** Until a camp loses a life, or the last one that partners have. */
  loseLife(camp: number): Promise<void> {
    return this.game.inBattle(({ BattleLoop, PveTweenControl, VOPveControl }, loser) => {
      const player = VOPveControl.getInstance().getPlayerInfoByCamp(loser)
      for (const { hp } = player; player.hp === hp && !PveTweenControl.getInstance().isStop; )
        BattleLoop.getInstance().tick()
    }, camp)
  }

  /** Of a bounty. */
  fellGreatBoss(): Promise<void> {
    return this.game.inBattle(({ PveMonsterControl }) =>
      PveMonsterControl.getInstance().getMonsterNumVector(1)[0].voRole.setHp(0, 1, true),
    )
  }

  /** As if partners had beaten it. */
  endLastWave(): Promise<void> {
    return this.game.inBattle(({ PveWaveControl }) => PveWaveControl.getInstance().finish(1))
  }

  /** It lives until the film begins. */
  async letBossCome(): Promise<void> {
    await this.game.inBattle(({ BattleLoop, PveMonsterControl }) => {
      const monsters = PveMonsterControl.getInstance()
      const boss = () =>
        monsters.getMonsterNumVector(1).find(({ voRole }) => monsters.isBossType(voRole.csvMonsterData.type))
      while (!boss() || boss()!.voRole.curMoveDistance < 430) {
        BattleLoop.getInstance().tick()
        const strong = boss()?.voRole
        if (strong) strong.hp = strong.hp_max = 30_000
      }
    })
    await this.calm()
  }

  fellBoss(): Promise<void> {
    return this.game.inBattle(({ BattleLoop, PveMonsterControl }) => {
      const monsters = PveMonsterControl.getInstance()
      const boss = monsters
        .getMonsterNumVector(1)
        .find(({ voRole }) => monsters.isBossType(voRole.csvMonsterData.type))!
      for (boss.voRole.hp = 1; boss.isAlive; ) BattleLoop.getInstance().tick()
    })
  }

  /** What was called out and struck while the time was skipped is gone by then. */
  private async calm(): Promise<void> {
    await this.setSpeed(1)
    await this.game.wait(1200)
    await this.setSpeed(0)
    for (const banner of BANNERS) await this.game.seeNo(banner)
    await this.game.wait(300)
  }

  skip(ms: number): Promise<void> {
    return this.duelist.skip(ms)
  }
}
