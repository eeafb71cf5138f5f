import { Duelist } from './Duelist'
import { film } from './film'
import type { PageGame } from './startPage'
import type { Station } from './Tour'

const SQUARES = 15
/** What is called out over the boards: a wave, a boss, a player's skill. */
const BANNERS = ['item_waveBanner', 'item_bossBanner', 'loader_player_skill']

/** Pieces by square, place in the deck, and stars. */
export type Board = readonly (readonly [square: number, hero: number, stars: number])[]

export const fullBoard = (stars: number): Board =>
  Array.from({ length: SQUARES }, (_, at) => [at + 1, at % 5, stars])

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
    await this.game.inBattle(({ PlayerActions, PveTowerControl, VOPveControl }, wanted) => {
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
    }, board)
    await this.game.wait(600)
  }

  setLives(own: number, other: number): Promise<void> {
    return this.game.inBattle(
      ({ VOPveControl }, [me, robot]) => {
        VOPveControl.getInstance().m_playerInfoMe.hp = me
        VOPveControl.getInstance().m_playerInfoOther.hp = robot
      },
      [own, other],
    )
  }

  setEnergy(energy: number): Promise<void> {
    return this.game.inBattle(({ VOPveControl }, sp) => {
      VOPveControl.getInstance().m_playerInfoMe.sp = sp
    }, energy)
  }

  /** Until a monster is near a camp's tower, and nothing is called out. */
  async letCome(camp: number, distance = 160): Promise<void> {
    await this.walkTo(camp, distance)
    await this.calm()
  }

  /** Until a monster is so near to a camp's tower. The robot has nothing to stop it. */
  private walkTo(camp: number, distance: number): Promise<void> {
    return this.game.inBattle(
      ({ BattleLoop, PveMonsterControl, PveTowerControl, VOPveControl }, [to, least]) => {
        const towers = PveTowerControl.getInstance()
        if (to === 2) {
          VOPveControl.getInstance().m_playerInfoOther.sp = 0
          for (const { voRole } of [...towers.getTowerArrayByCamp(2)]) towers.removeTower(voRole.gid)
        }
        const way = () => PveMonsterControl.getInstance().getMonsterMixDistanceToFinal(to)
        for (let ticks = 0; way() > least && ticks < 3000; ticks++) BattleLoop.getInstance().tick()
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

  /** It lives until the film begins. */
  async letBossCome(): Promise<void> {
    await this.game.inBattle(({ BattleLoop, PveMonsterControl }) => {
      const monsters = PveMonsterControl.getInstance()
      const boss = () =>
        monsters.getMonsterNumVector(1).find(({ voRole }) => monsters.isBossType(voRole.csvMonsterData.type))
      while (!boss() || boss()!.voRole.curMoveDistance < 100) BattleLoop.getInstance().tick()
      boss()!.voRole.hp = boss()!.voRole.hp_max = 30_000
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

  private async calm(): Promise<void> {
    await this.setSpeed(0)
    for (const banner of BANNERS) await this.game.seeNo(banner)
    await this.game.wait(300)
  }

  skip(ms: number): Promise<void> {
    return this.duelist.skip(ms)
  }
}
