/*
 * Measures how fast battles run and how much memory stays in use, and prints the figures as JSON.
 * wholeBattles plays a hundred robot battles for speed and heap. crowdedTicks fills both boards
 * and times single ticks, while topUpMonsters and topUpBullets hold the load steady. The two
 * counters below live on between its calls, and each call destroys its battle at the end.
 */
import { BattleLoop } from '../../src/modules/battle/base/BattleLoop'
import { PveBulletControl } from '../../src/modules/battle/base/bullet/PveBulletControl'
import { BattleState, CAMPS, MonsterState } from '../../src/modules/battle/base/kinds'
import { PveMapControl } from '../../src/modules/battle/base/map/PveMapControl'
import { MonsterKind } from '../../src/modules/battle/base/monster/monsterKinds'
import { PveMonsterControl } from '../../src/modules/battle/base/monster/PveMonsterControl'
import { PveActionControl } from '../../src/modules/battle/base/PveActionControl'
import { PveControl } from '../../src/modules/battle/base/PveControl'
import { PveWaveControl } from '../../src/modules/battle/base/PveWaveControl'
import { TICK_MS } from '../../src/modules/battle/base/rules'
import { PveStateControl } from '../../src/modules/battle/base/state/PveStateControl'
import { PveTowerControl } from '../../src/modules/battle/base/tower/PveTowerControl'
import { FindTargetUtils } from '../../src/modules/battle/base/utils/FindTargetUtils'
import type { Figure } from '../bench'
import { play } from './play'
import { ladderBattle, playerOf, robotBattle } from './setups'
import { useContent } from './useContent'

// The figures of the battle's bench, which runs this as a bundle.

const MONSTERS = 200
const BULLETS = 300
const TICKS = 6000
/** One on every square. */
const HEROES = Array.from({ length: 15 }, (_, i) => 101 + i)
/** Heroes whose hits ask the most effects. */
const HEAVIEST = [
  101, 103, 105, 108, 140005, 140010, 140014, 140021, 140026, 140032, 140033, 140043, 140047, 140049, 150005,
]
const HIGH = { level: 5, mixLevel: 7 }

/** Both boards full of high heroes; monsters and bullets are topped up between the ticks. */
function crowdedTicks(towers: string, deck: readonly number[], level: number): Figure[] {
  // Fifteen heroes on each of two boards make the 30 towers named in the figures.
  const player = (roleID: string) => ({
    ...playerOf(roleID, []),
    heroes: deck.map(heroID => ({ heroID, level })),
  })
  PveControl.getInstance().enterGame(ladderBattle(1, [player('1'), player('2')]))
  PveControl.getInstance().begin()
  // The battle is put straight into its monster phase. Its timer is removed and the waves are
  // stopped, so that the number of monsters is left to topUpMonsters.
  PveStateControl.getInstance().switchState(BattleState.monsters)
  PveStateControl.getInstance().monsterPhase.removeTimer()
  PveWaveControl.getInstance().stop()
  for (const camp of CAMPS)
    for (const [i, hero] of deck.entries())
      PveActionControl.getInstance().buildTower(camp, hero, i + 1, HIGH.level, HIGH.mixLevel, i + 1, camp)
  const times = Array.from({ length: TICKS }, () => {
    topUpMonsters()
    topUpBullets()
    // The clock starts after the topping up, so the cost of adding monsters and bullets is not
    // part of the figure.
    const start = performance.now()
    BattleLoop.getInstance().tick()
    return performance.now() - start
  }).sort((a, b) => a - b)
  PveControl.getInstance().destroy()
  const name = `tick of 30 ${towers}, ${MONSTERS} monsters, ${BULLETS} bullets`
  // The times are sorted, so the median is at 3000 and the 99th percentile at 5940. Both products
  // must be whole numbers: with another TICKS that gives a fraction, the value would be undefined.
  return [
    { name: `${name}, median`, value: times[TICKS / 2], unit: 'ms' },
    { name: `${name}, 99th percentile`, value: times[TICKS * 0.99], unit: 'ms' },
  ]
}

/**
 * Never set back, so the second crowded battle does not use a gid of the first one again.
 */
let lastGid = 0

/** They are spread over the paths, outlive every hit, and leave before they arrive. */
function topUpMonsters(): void {
  const control = PveMonsterControl.getInstance()
  const monsters = control.getBOMonstersDic()
  const sorts = PveWaveControl.getInstance().getMonsterIdVec()
  // The mark lies 50 short of the end of the first camp's path and serves for both sides.
  const far = PveMapControl.getInstance().getMaxDistanceByCamp(1) - 50
  for (const { voRole } of monsters.list) if (voRole.curMoveDistance > far) control.removeMonster(voRole.gid)
  // Counting starts from what is left after the removal, so just the gap up to MONSTERS is filled.
  for (let count = monsters.size; count < MONSTERS; count++) {
    const gid = ++lastGid
    // Odd gids go to side 2 and even ones to side 1. Each next monster starts 37 further on, and
    // the remainder brings it back to the beginning before it reaches far.
    const place = { gid, homeaway: 1 + (gid % 2), distance: (gid * 37) % far, state: MonsterState.walk }
    if (
      !control.addMonster({ ...place, id: sorts[gid % sorts.length], kind: MonsterKind.timeline, hp: 1e12 })
    )
      throw new Error('A monster was not added.')
  }
}

let lastShooter = 0

/** The towers fire their usual attack in turn. */
function topUpBullets(): void {
  const control = PveBulletControl.getInstance()
  const towers = PveTowerControl.getInstance().getTowerDic().list
  for (let tries = 0; control.bullets.length < BULLETS; tries++) {
    // A tower without a bullet skill or a target is passed over, so the loop might never end.
    // After 3000 tries in one call it gives up with an error.
    if (tries > 10 * BULLETS) throw new Error('The towers fire nothing.')
    // The counter goes on from the last call, so that the shots are shared out and do not all come
    // from the first towers.
    const tower = towers[++lastShooter % towers.length].voRole
    const skill = tower.getNormalSkillTableData()
    const target = skill?.isBullet && FindTargetUtils.getMonsterByType(skill.typeFindEnemy, tower, skill)
    if (target) control.addBullet(skill.id, tower, target.voRole)
  }
}

function heapAfterCollecting(): number {
  // Node offers gc only when started with --expose-gc; otherwise this call throws. Without
  // collecting first, garbage would count as memory in use.
  globalThis.gc!()
  return process.memoryUsage().heapUsed / 1024
}

function wholeBattles(): Figure[] {
  let ticks = 0
  let afterTen = 0
  const start = performance.now()
  for (let seed = 1; seed <= 100; seed++) {
    ticks += play(robotBattle(seed)).ticks
    // Compared with the figure after 100 battles, this shows whether battles leave something
    // behind. The collection falls within the measured time.
    if (seed === 10) afterTen = heapAfterCollecting()
  }
  // Time within the battles divided by real time: 600,000 ms played in 2000 ms give 300.
  const speed = (ticks * TICK_MS) / (performance.now() - start)
  return [
    { name: 'battle of two robots', value: speed, unit: 'times real time' },
    { name: 'memory after 10 battles', value: afterTen, unit: 'KB' },
    { name: 'memory after 100 battles', value: heapAfterCollecting(), unit: 'KB' },
  ]
}

useContent()
// The whole battles come first, so their memory figures are taken before the crowded boards exist.
console.log(
  JSON.stringify([
    ...wholeBattles(),
    ...crowdedTicks('towers', HEROES, 1),
    ...crowdedTicks('awakened towers', HEAVIEST, 10),
  ]),
)
