/*
 * Plays short battles in which player 1 carries one or more pieces of gear, and checks what these
 * change on the board, the path, the energy or the buffs. Tests mostly start through bring or
 * having, then put pieces and monsters down by hand, move the battle's time on with pass and
 * until, and count the result. The controls are singletons that belong to the running battle, and
 * each start tears down the battle before it. Whatever a test places must therefore come after its
 * start, and a value wanted for comparison must be read out before the next one.
 */
import { describe, expect, test, vi } from 'vitest'
import { PveBuffControl } from '@/modules/battle/base/buff/PveBuffControl'
import { FightType } from '@/modules/battle/base/fightTypes'
import { BattleState } from '@/modules/battle/base/kinds'
import { PveMonsterControl } from '@/modules/battle/base/monster/PveMonsterControl'
import { PveReconnectControl } from '@/modules/battle/base/net/PveReconnectControl'
import { PveActionControl } from '@/modules/battle/base/PveActionControl'
import { PveRollerControl, PveTrapControl } from '@/modules/battle/base/pathunit/controls'
import { PvePlayerSkillControl } from '@/modules/battle/base/playerskill/PvePlayerSkillControl'
import { PlayerActions } from '@/modules/battle/base/record/PlayerActions'
import { show } from '@/modules/battle/base/seams/show'
import { PveSkillEffectControl } from '@/modules/battle/base/skilleffect/PveSkillEffectControl'
import { piecesOf, rebuildPiece } from '@/modules/battle/base/skilleffect/pieces'
import { PveStateControl } from '@/modules/battle/base/state/PveStateControl'
import type { BOTower } from '@/modules/battle/base/tower/BOTower'
import { PveTrainerControl } from '@/modules/battle/base/trainer/PveTrainerControl'
import { VOPveStrengthLimitControl } from '@/modules/battle/battle_pve/strength_limit/VOPveStrengthLimitControl'
import { sumOf } from '@/utils/sumOf'
import {
  allGems,
  allPlayerSkills,
  allRunes,
  allTrainers,
  allWeapons,
  allWorn,
  type BattleGear,
} from '../../content/gear/all'
import { GearBuff } from '../../content/gear/buffs'
import { equipment, suits } from '../../content/gear/equipment'
import { gems } from '../../content/gear/gems'
import { playerSkills } from '../../content/gear/playerSkills'
import { runes } from '../../content/gear/runes'
import { attributesOf, type Trainer, trainers } from '../../content/gear/trainers'
import { weapons } from '../../content/gear/weapons'
import { warMonster } from '../../content/guildWar'
import { allHeroes, Job } from '../../content/heroes'
import { Roller, Trap } from '../../content/pathUnits'
import { Robot } from '../../content/robots'
import { Awakening } from '../../content/roster/terms'
import { bosses, bossForms } from '../../content/skeletons/bosses'
import { heroes } from '../../content/skeletons/heroes'
import { monsters } from '../../content/skeletons/monsters'
import { setLives } from '../../src/modules/battle/base/actions/Lives'
import { playerOf, USUAL_DECK, withGear } from '../../tools/battle/setups'
import { build, pass, player, startBattle, until } from './fixture'

const { wizard, ninja, elf, frog } = heroes

/**
 * The gear goes to player 1 alone, while player 2 has the same deck without it, so camp 2 can
 * serve as the unchanged side of a comparison. A second call within a test means an empty board
 * again.
 */
const bring = (gear: Partial<BattleGear>) =>
  startBattle({ players: [withGear(playerOf('1', USUAL_DECK), gear), playerOf('2', USUAL_DECK)] })
/**
 * Takes entries of several catalogues, since player skills, gems, equipment and suits are all
 * handed over by id in the one list. A trainer also needs his attributes, and runes and weapons
 * have fields of their own, so those go through bring.
 */
const having = (...entries: { id: number }[]) => bring({ pveFunctions: entries.map(({ id }) => id) })

/** A piece that doesn't shoot. */
function stand(heroId: number, square: number, mixLevel = 1, camp = 1) {
  const tower = build(camp, heroId, square, mixLevel)
  // With its shots off, the hits and damage a test counts come from the gear and not from the
  // piece. A test that needs the shots calls build instead.
  tower.setAllSkillEnable(false)
  return tower
}
/**
 * Speed 0 keeps the monster at the given distance, and ten million hp let it outlast ordinary
 * hits, so that hitNums and the lost hp can still be read afterwards. Tests that want a kill take
 * off exactly this amount.
 */
const monster = (distance: number, id: number = monsters.mushroom.id, homeaway = 1) =>
  PveMonsterControl.getInstance().addMonster({ id, homeaway, kind: 2, hp: 1e7, speed: 0, distance })!.voRole
const onPath = (camp: number) =>
  PveMonsterControl.getInstance()
    .getMonsterNumVector(camp)
    .map(bo => bo.voRole)
/**
 * Keeps the order in which piecesOf lists the pieces, and the tests compare whole lists, so a
 * change of that order shows up in them as well.
 */
const board = (camp = 1) => piecesOf(camp).map(piece => [piece.heroID, piece.mixData.level])
/**
 * Counts buffs, not bearers, on both camps and on monsters alike. One piece with six stacks counts
 * as 6, and two pieces with nine stacks each as 18.
 */
const holders = (buffId: number) =>
  PveBuffControl.getInstance().all.filter(buff => buff.buffId === buffId).length
const skills = () => PvePlayerSkillControl.getInstance()

/**
 * Waits out the cooldown, uses the skill of camp 1 and gives the effect 400 ms to arrive. It
 * doesn't report a refusal: a test that expects one reads the number of uses afterwards.
 */
function cast(): void {
  until(() => skills().isReady(1))
  PlayerActions.getInstance().act({ type: 'playerSkill', camp: 1 })
  pass(400)
}

describe('on the path', () => {
  test('a roller hits each monster once and leaves at the start', () => {
    startBattle()
    const met = [monster(200), monster(700)]
    const roller = PveRollerControl.getInstance().send(stand(elf.id, 1).voRole, Roller.boulder)!
    const rollingMs = (roller.voRole.curDistance / roller.voRole.csvRollerData.moveSpeed) * 1000
    // The roller may take its rolling time plus 100 ms, give or take less than 70, because until
    // counts in whole ticks. For a roll of 5000 ms, anything between 5030 and 5170 passes.
    expect(Math.abs(until(() => roller.isRemove) - rollingMs - 100)).toBeLessThan(70)
    expect(met.map(one => one.hitNums)).toEqual([1, 1])
  })

  test('a mine fires once, thorns until their time is up, though their owner has left', () => {
    startBattle()
    const [mined, pricked] = [monster(200), monster(700)]
    const traps = PveTrapControl.getInstance()
    const owner = stand(elf.id, 1)
    // Each trap lies 10 away from its own monster and far from the other one, so the two hit
    // counts can't mix.
    traps.addTrap(owner.voRole, Trap.mine, 1, 210)
    traps.addTrap(owner.voRole, Trap.thorns, 1, 690)
    // The owner goes before a single tick has passed, so every hit counted below happens without
    // him.
    PveActionControl.getInstance().removeTower(1, [1], 1)
    pass(11_000)
    expect(mined.hitNums).toBe(1)
    expect(pricked.hitNums).toBeGreaterThan(15)
    expect(traps.list).toEqual([])
  })

  test('a mine that has just gone off stays away after a reload', () => {
    startBattle()
    monster(200)
    const mine = PveTrapControl.getInstance().addTrap(stand(elf.id, 1).voRole, Trap.mine, 1, 210)!
    // Reads the traps from the scene that is collected for a reconnect, not from the trap
    // control's own list, as the scene is what a reload starts from.
    const kept = () => PveReconnectControl.getInstance().collectSceneInfo().trapInfo.length
    expect(kept()).toBe(1)
    // Stops at the first tick that finds the mine flagged as removed, which is the earliest moment
    // at which the scene has to leave it out.
    until(() => mine.isRemove)
    expect(kept()).toBe(0)
  })

  test("on a partner's way a trap reaches only what walks beside it", () => {
    startBattle({ fightType: FightType.cooperation, campaignId: 821001 })
    const [far, beside] = [100, 600].map(distance => monster(distance, monsters.mushroom.id, 2))
    const owner = stand(elf.id, 1).voRole
    // The traps lie on the way of camp 1 at the same distances as the monsters on the partner's
    // way. Equal distance is thus not enough for a hit: at 100 nothing happens, at 600 the monster
    // is hit.
    for (const distance of [100, 600]) PveTrapControl.getInstance().addTrap(owner, Trap.thorns, 1, distance)
    pass(2000)
    expect([far.hitNums, beside.hitNums > 0]).toEqual([0, true])
  })
})

// Each case is a name for the title and a way to strike. The traps and rollers are read from their
// catalogues, so a new entry there gets its case without a change here. They take the first piece
// of camp 1 as owner, which is the elf put down in the test.
test.each<[string, () => void]>([
  ...Object.entries(Trap).map(([name, id]): [string, () => void] => [
    name,
    () => PveTrapControl.getInstance().addTrap(piecesOf(1)[0], id, 1, 300),
  ]),
  ...Object.entries(Roller).map(([name, id]): [string, () => void] => [
    name,
    () => PveRollerControl.getInstance().send(piecesOf(1)[0], id),
  ]),
  ['meteors', cast],
])("a hit of %s goes by its owner's attack", (_, strike) => {
  // The meteors come along in every case, as one of the cases casts them; with a trap or a roller
  // they stay unused.
  having(playerSkills.meteors)
  const attack = stand(elf.id, 1).voRole.getCurrentAttributeByType(1)
  const target = monster(300)
  strike()
  until(() => target.hitNums > 0)
  // Read right after the tick of the first hit. A third of the attack is a loose floor that leaves
  // room for hits weaker than a full one: with an attack of 90, more than 30 hp must be gone.
  expect(target.hp_max - target.hp).toBeGreaterThan(attack / 3)
})

describe('a player skill', () => {
  test('says why it is refused, and counts a double tap once', () => {
    const hint = vi.spyOn(show, 'hint')
    const tap = () => PlayerActions.getInstance().act({ type: 'playerSkill', camp: 1 })
    having(playerSkills.harvest)
    // This first tap comes before the cooldown is over, and the next one after it but with no
    // piece on the board. They account for the first two hints in the list below.
    tap()
    pass(playerSkills.harvest.seconds * 1000 + 100)
    tap()
    stand(elf.id, 1)
    const before = player(1).sp
    // Two taps without a tick between them. The harvest brings 15 energy, so a second use would
    // show as 30.
    tap()
    tap()
    pass(400)
    expect(player(1).sp - before).toBe(15)
    // The double tap has spent one use, so the loop starts at 1 and spends the rest. With three
    // uses it would cast twice, and the tap after it is refused for want of uses.
    for (let used = 1; used < playerSkills.harvest.uses; used++) cast()
    tap()
    expect(hint.mock.calls.map(([key]) => key)).toEqual([
      'player_skill_cd_hit',
      'player_skill_cd_no_tower',
      'player_skill_cd_num_hit',
    ])
    // The spy sits on an object that the other tests share, so the real hint has to be put back.
    hint.mockRestore()
  })

  test('answers between two waves too', () => {
    having(playerSkills.harvest)
    stand(elf.id, 1)
    // The cooldown is over before the state changes, so the state is the one thing left that could
    // refuse the cast.
    until(() => skills().isReady(1))
    PveStateControl.getInstance().switchState(BattleState.waveEnd)
    const before = player(1).sp
    cast()
    expect(player(1).sp - before).toBe(15)
  })

  // Each row gives a skill, what to read after one cast, and the value wanted. All rows begin with
  // an elf, a frog, one monster and 100 energy for each camp. The offering, for example, turns 100
  // energy into 50 and a bonus of 50, and the reserves make four pieces out of two, with might on
  // two of them.
  test.each([
    ['meteors', () => onPath(1)[0].hitNums, 1],
    ['minefield', () => PveTrapControl.getInstance().list.length, 8],
    ['reserves', () => [board().length, holders(GearBuff.might)], [4, 2]],
    ['ward', () => holders(GearBuff.shield), 2],
    ['frenzy', () => holders(GearBuff.fury), 2],
    ['kraken', () => onPath(2).length, 1],
    ['offering', () => [player(1).sp, player(1).spAttack], [50, 50]],
    ['envy', () => [player(1).sp, player(2).sp], [160, 100]],
    ['muster', () => holders(GearBuff.might), 2],
    ['truce', () => [holders(GearBuff.stun), holders(GearBuff.haste)], [1, 2]],
    ['kiss', () => board().filter(([id]) => id === frog.id).length, 0],
  ] as const)('%s', (name, seen, wanted) => {
    having(playerSkills[name])
    stand(elf.id, 1)
    stand(frog.id, 2)
    monster(10)
    until(() => skills().isReady(1))
    // Set after the wait and not before it, so that energy gained during the cooldown can't get
    // into the exact numbers of the table.
    for (const camp of [1, 2]) player(camp).setSP(100)
    cast()
    expect(seen()).toEqual(wanted)
  })

  test.each(['meteors', 'kraken'] as const)(
    '%s: cast while a boss enters, it strikes once that stands',
    name => {
      having(playerSkills[name])
      stand(elf.id, 1)
      until(() => skills().isReady(1))
      PveStateControl.getInstance().switchState(BattleState.boss)
      cast()
      // Still ready after the cast, which means that the use has been put off and not yet counted.
      // The until below then waits for it to go off without another tap.
      expect(skills().isReady(1)).toBe(true)
      until(() => !skills().isReady(1))
      pass(100)
      const isHit = onPath(1).some(({ hitNums }) => hitNums > 0)
      // The meteors show as a hit on path 1. For the kraken, path 2 must hold two: itself and the
      // one that came with the boss state.
      expect(name === 'meteors' ? isHit : onPath(2).length === 2).toBe(true)
    },
  )

  test('calls the kraken onto the own path where each partner has one', () => {
    const own = withGear(playerOf('1', USUAL_DECK), { pveFunctions: [playerSkills.kraken.id] })
    const players = [own, playerOf('2', USUAL_DECK)] as const
    startBattle({ players, fightType: FightType.huntingRace, homeaway: 2, campaignId: 821001 })
    stand(elf.id, 1)
    cast()
    // The reverse of the kraken's row in the table above, where it comes out on path 2.
    expect([onPath(1).length, onPath(2).length]).toEqual([1, 0])
  })

  test("that slows both partners' monsters does so until the last of the two has ended", () => {
    const envious = (id: string) =>
      withGear(playerOf(id, USUAL_DECK), { pveFunctions: [playerSkills.envy.id] })
    const players = [envious('1'), envious('2')] as const
    startBattle({ players, fightType: FightType.cooperation, campaignId: 821001 })
    monster(10)
    // Adds the buff directly in the name of the camp's skill, without a cast, so that the gap
    // between the two is exactly the 4000 ms passed below and no cooldown comes into it.
    const slows = (camp: number) => {
      const skill = skills().getBOPlayerSkillByCamp(camp)
      PveBuffControl.getInstance().addBuff(GearBuff.gloomy, skill, skill?.voRole, skill?.voRole)
    }
    slows(1)
    pass(4000)
    slows(2)
    pass(5000)
    // Nine seconds after the first slow and five after the second, one of the two is left, and the
    // monster still bears one burden. Four seconds later the second has ended too, and the burden
    // goes with it. Taking the burden off along with the first slow would fail here.
    expect([holders(GearBuff.gloomy), holders(GearBuff.burdened)]).toEqual([1, 1])
    pass(4000)
    expect([holders(GearBuff.gloomy), holders(GearBuff.burdened)]).toEqual([0, 0])
  })

  test('strengthens the highest heroes also while they still have its shield', () => {
    having(playerSkills.ward)
    const highest = [1, 2, 3].map(square => stand(elf.id, square, 3))
    const low = stand(elf.id, 4)
    // Looks at a single piece, since holders can't tell who bears a buff. It takes the buff first
    // and the piece second so that it can be handed to map.
    const has = (buffId: number) => (tower: BOTower) =>
      PveBuffControl.getInstance()
        .getAllBuffByTarget(tower)
        .some(buff => buff.buffId === buffId)
    cast()
    pass(10_000)
    cast()
    // The fourth piece has one star against three of the others, so fury must pass it by, although
    // the shield reaches it.
    expect(highest.map(has(GearBuff.fury))).toEqual([true, true, true])
    expect([has(GearBuff.fury)(low), has(GearBuff.shield)(low)]).toEqual([false, true])
  })

  test('keeps its use while it would do nothing', () => {
    // Looks the skill up again at each call, as every having in this test starts a new battle with
    // a count of its own.
    const used = () => skills().getBOPlayerSkillByCamp(1)?.voRole.useNum
    for (const name of ['meteors', 'truce'] as const) {
      having(playerSkills[name])
      stand(elf.id, 1)
      cast()
      const withoutMonsters = used()
      monster(300)
      cast()
      expect([withoutMonsters, used()]).toEqual([0, 1])
    }

    having(playerSkills.reserves)
    // Fifteen pieces fill the board, so the reserves have no square to come to. Taking one piece
    // away is enough to make the next cast count.
    for (let square = 1; square <= 15; square++) stand(elf.id, square)
    cast()
    const onFullBoard = used()
    PveActionControl.getInstance().removeTower(1, [1], 1)
    cast()
    expect([onFullBoard, used()]).toEqual([0, 1])

    having(playerSkills.offering)
    stand(elf.id, 1)
    // The offering gives half the energy as a bonus: 400 leaves 200 and a bonus of 200. With 300
    // it would bring just 150, less than what is there, so the second cast is refused and the 300
    // stay untouched.
    for (const sp of [400, 300]) {
      player(1).setSP(sp)
      cast()
    }
    expect([used(), player(1).sp, player(1).spAttack]).toEqual([1, 300, 200])
    for (const sp of [800, 1000]) {
      player(1).setSP(sp)
      cast()
    }
    // One more use for two casts, and the 1000 set last are still there, so it was the cast at 800
    // that counted.
    expect([used(), player(1).sp]).toEqual([2, 1000])

    // A trainer who answers is no reason to lower the bonus.
    bring({
      pveFunctions: [playerSkills.offering.id, trainers.smith.id],
      trainerData: attributesOf(trainers.smith),
    })
    stand(elf.id, 1)
    for (const sp of [400, 300, 400]) {
      player(1).setSP(sp)
      cast()
    }
    // Two uses out of three casts. The 300 would have lowered the bonus to 150 and is refused. The
    // second 400 leaves the bonus at 200 but is used all the same, since it makes the trainer
    // answer.
    expect([used(), player(1).spAttack]).toEqual([2, 200])

    having(playerSkills.kiss)
    stand(elf.id, 1)
    cast()
    const withoutFrogs = used()
    stand(frog.id, 2)
    cast()
    expect([withoutFrogs, used()]).toEqual([0, 1])
  })

  test("strengthens the own heroes, not the rival's", () => {
    having(playerSkills.muster)
    const [own, rivals] = [1, 2].map(camp => stand(elf.id, 1, 1, camp).voRole)
    const attack = () => [own, rivals].map(piece => piece.getCurrentAttributeByType(1))
    const [before, same] = attack()
    cast()
    // The own piece gains two fifths, compared with a margin because of the fractions. The rival's
    // value must be exactly the one from before.
    expect(attack()).toEqual([expect.closeTo(before * 1.4), same])
    // Also who gains a star meanwhile, and only for the time that was left.
    rebuildPiece(own, { mixLevel: 2 })
    // The rebuilt piece takes the buff over from the old one. A 0 would mean that it was lost with
    // the star, a 2 that the old one was left behind.
    expect(holders(GearBuff.might)).toBe(1)
    pass(8000)
    expect(holders(GearBuff.might)).toBe(0)
  })

  test('is earned anew by summons', () => {
    having(playerSkills.muster)
    // Enough to pay for ten summons, which also fit on the board of fifteen squares. A summon
    // refused for want of energy would leave the uses at 2.
    player(1).setSP(100_000)
    const uses = () => skills().getBOPlayerSkillByCamp(1)?.voRole.useNumMax
    const first = uses()
    for (let summons = 1; summons <= 10; summons++)
      PlayerActions.getInstance().act({ type: 'summon', camp: 1 })
    expect([first, uses()]).toEqual([2, 3])
  })

  test('gives way to that of a gem', () => {
    having(playerSkills.meteors, gems.tide)
    expect(skills().getBOPlayerSkillByCamp(1)?.voRole.csvSkillTable.id).toBe(playerSkills.kraken.id)
  })
})

describe('a trainer', () => {
  // A trainer needs his id in the list and his attributes beside it. The harvest comes along so
  // that cast has a skill to use, which is how a test makes the trainer answer one.
  const hire = (trainer: Trainer) =>
    bring({ pveFunctions: [playerSkills.harvest.id, trainer.id], trainerData: attributesOf(trainer) })

  test.each(Object.entries(trainers))('%s hits with at least its attack', (_, trainer) => {
    hire(trainer)
    // No piece stands on the board and no skill is cast, so the damage measured is the trainer's
    // own.
    const target = monster(300)
    until(() => target.hitNums > 0)
    expect(target.hp_max - target.hp).toBeGreaterThanOrEqual(trainer.attack)
  })

  test('the reaper fells a plain monster, and takes no more than twenty attacks of an elite', () => {
    hire(trainers.reaper)
    const plain = monster(300)
    until(() => plain.hp <= 0)
    const elite = monster(300, monsters.ogre.id)
    until(() => elite.hitNums > 0)
    // Both monsters have the same ten million hp, so a blow that felled the elite as well would
    // show as the full amount. With an attack of 50 the loss has to be exactly 1000.
    expect(elite.hp_max - elite.hp).toBe(20 * trainers.reaper.attack)
  })

  test('the warden slows every monster, and all once more after the player skill', () => {
    hire(trainers.warden)
    // The harvest is refused while the camp has no piece, and the trainer would then have nothing
    // to answer.
    stand(elf.id, 1)
    monster(300)
    expect([holders(GearBuff.drag), holders(GearBuff.chill)]).toEqual([1, 0])
    cast()
    expect(holders(GearBuff.chill)).toBe(1)
  })

  test('refills all its charges once the last is used, sooner with attribute 36', () => {
    bring({ pveFunctions: [trainers.miner.id], trainerData: { ...attributesOf(trainers.miner), 36: 10_000 } })
    const [clock] = PveTrainerControl.getInstance().getTrainerByCamp(1)!.getSkillRefresher()
    // No monster is there yet, so the charges fill up and stay: both are ready when the target
    // appears.
    pass(20_000)
    expect(clock.times).toBe(2)
    const target = monster(300)
    until(() => clock.times === 0)
    // The inner until starts at the tick that spends the last charge and measures the time until
    // both are back, which must be 5000 ms give or take less than 70. Two hits in all show that
    // each charge made one hit and that none fell while they were empty.
    expect(Math.abs(until(() => clock.times === 2) - 5000)).toBeLessThan(70)
    expect(target.hitNums).toBe(2)
  })

  test('digs when a life is lost, and not when the lives are only told again', () => {
    bring({ pveFunctions: [trainers.miner.id], trainerData: attributesOf(trainers.miner) })
    stand(elf.id, 1)
    const { sp, hp } = player(1)
    // Gains are measured against the energy at the start, so they add up. The same lives bring 0,
    // one fewer brings 20, and the repeated number must leave it at 20 where a second dig would
    // make it 40.
    const gains = [hp, hp - 1, hp - 1].map(lives => {
      setLives(1, lives)
      return player(1).sp - sp
    })
    expect(gains).toEqual([0, 20, 20])
  })

  test('decides the first summon, and raises what a merge has left', () => {
    bring({ pveFunctions: [trainers.coach.id], trainerData: attributesOf(trainers.coach) })
    PlayerActions.getInstance().act({ type: 'summon', camp: 1 })
    expect(board()).toEqual([[wizard.id, 2]])
    const from = piecesOf(1)[0].m_voTowerPosition.index
    // The next square, with 15 followed by 1: from 3 it is 4, and from 15 it is 15 % 15 + 1 = 1.
    // The summon picks its square itself, so the twin can't have a fixed one.
    const to = (from % 15) + 1
    stand(wizard.id, to, 2)
    PveActionControl.getInstance().mixTower(1, from, to)
    pass(100)
    // Two pieces of level 2 merge into one of level 3, and the trainer raises it to 4.
    expect(board().map(([, level]) => level)).toEqual([4])
  })
})

test('a strength limit reaches its job on its side, also later, and its group grants once', () => {
  startBattle()
  const attack = (tower: ReturnType<typeof stand>) => tower.voRole.getCurrentAttributeByType(1)
  const [early, mage] = [stand(elf.id, 1), stand(wizard.id, 2)]
  const [plain, magic] = [attack(early), attack(mage)]
  // The same strength is added twice, but the factor checked is 1.15. Counting both would give 1.3
  // or more.
  for (const _ of [1, 2]) VOPveStrengthLimitControl.getInstance().addStrength(5, equipment.tally.id, 1)
  for (const archer of [early, stand(elf.id, 3)]) expect(attack(archer)).toBeCloseTo(plain * 1.15)
  // The mage shows that another job is left alone, and the elf on camp 2 that the other side is.
  expect([attack(mage), attack(stand(elf.id, 1, 1, 2))]).toEqual([magic, plain])
})

// Two elves merge into one piece while a monster stands on path 1. The egg's 2 therefore means the
// merged piece and one more. The rows that count buffs don't ask who bears them, and the bait is
// read from the rival's path.
test.each([
  ['egg', equipment.egg, () => board().length, 2],
  ['banner', equipment.banner, () => holders(GearBuff.growth), 1],
  ['torch', equipment.torch, () => holders(GearBuff.burn), 1],
  ['net', equipment.net, () => holders(GearBuff.stun), 1],
  ['bait', equipment.bait, () => onPath(2).length, 2],
  ['royal set', suits.royal, () => holders(GearBuff.crowned), 1],
] as const)('the %s answers a merge', (_, entry, seen, wanted) => {
  having(entry)
  monster(300)
  stand(elf.id, 1)
  stand(elf.id, 2)
  pass(500)
  PveActionControl.getInstance().mixTower(1, 1, 2, wizard.id)
  pass(1200)
  expect(seen()).toBe(wanted)
})

// The same bait that sends two monsters to path 2 in the table above must stun in these three
// modes.
test.each([
  ['beside a partner', { fightType: FightType.cooperation, campaignId: 821001 }],
  ['in a duel match', { fightType: FightType.duelMatch, campaignId: 821001 }],
  ['in the trials', { fightType: FightType.braveTrials }],
])('the rod casts a net %s', (_, mode) => {
  const own = withGear(playerOf('1', USUAL_DECK), { pveFunctions: [equipment.bait.id] })
  startBattle({ players: [own, playerOf('2', USUAL_DECK)], ...mode })
  monster(300)
  for (const square of [1, 2]) stand(elf.id, square)
  pass(500)
  PveActionControl.getInstance().mixTower(1, 1, 2, wizard.id)
  expect(holders(GearBuff.stun)).toBeGreaterThan(0)
})

test.each([
  ['lens', Job.warrior, GearBuff.haste, 1],
  ['shell', Job.mage, GearBuff.echo, 5],
] as const)('the %s grows to its full with the slowest hero too', (name, job, buffId, most) => {
  // The hero of the job with the longest interval between attacks, which leaves the most time
  // between two stacks.
  const [slowest] = allHeroes.filter(hero => hero.job === job).sort((a, b) => b.interval - a.interval)
  const deck = playerOf('1', [slowest.id, elf.id])
  startBattle({ players: [withGear(deck, { pveFunctions: [equipment[name].id] }), deck] })
  monster(300)
  build(1, slowest.id, 1)
  // This is the check itself: until throws when the full number of stacks hasn't come together
  // within 20 seconds of battle.
  until(() => holders(buffId) === most, 20_000)
})

test('the crown passes on when its bearer is lost', () => {
  having(suits.royal)
  // The number serves as square and as merge level, so the piece on square 2, removed below, is
  // the higher of the two.
  for (const level of [1, 2]) stand(elf.id, level, level)
  PveActionControl.getInstance().removeTower(1, [2], 1)
  pass(100)
  expect(holders(GearBuff.crowned)).toBe(1)
})

test('the merchant set pays for pieces that are given up, and not for one that comes back', () => {
  const general = 140033
  const deck = playerOf('1', [...USUAL_DECK.slice(1), general])
  startBattle({ players: [withGear(deck, { pveFunctions: [suits.merchant.id] }), deck] })
  // Putting a piece down costs nothing, so the difference in energy is what giving it up has paid.
  // Both heroes use square 1, one after the other.
  const paid = [elf.id, general].map(heroId => {
    const { sp } = player(1)
    stand(heroId, 1)
    PlayerActions.getInstance().act({ type: 'recycle', camp: 1, square: 1 })
    pass(200)
    return player(1).sp - sp
  })
  expect(paid).toEqual([40, 0])
})

test('kills pay more with a lucky coin, and Anubis counts two more with his set', () => {
  // Looks the player up at each call, so the same function measures in whichever battle is
  // running.
  const energyOfKill = () => {
    const { sp } = player(1)
    monster(300).reduceHp(1e7, 1)
    pass(100)
    return player(1).sp - sp
  }
  startBattle()
  const usual = energyOfKill()
  having(equipment.luckyCoin)
  stand(elf.id, 1)
  // The raised reward is rounded up: a usual 11 becomes 13.2 and then 14.
  expect(energyOfKill()).toBe(Math.ceil(usual * 1.2))
  having(equipment.medal)
  stand(elf.id, 1)
  expect(PveSkillEffectControl.getInstance().checkDieMonsterAddTrophyNum(1)).toBeCloseTo(1.3)

  const counted = (...pveFunctions: number[]) => {
    const deck = playerOf('1', [heroes.anubis.id, elf.id])
    startBattle({ players: [withGear(deck, { pveFunctions }), deck] })
    stand(elf.id, 1)
    return stand(heroes.anubis.id, 2).voRole.getCurrentAttributeByType(1)
  }
  // The two kills that his set adds are read from his attack, which grows with his count. Each
  // call starts a battle of its own, and the one without arguments has no set.
  expect(counted(suits.pharaoh.id)).toBeGreaterThan(counted())
})

test('the mirror set strengthens a new piece beside an equal twin, and no other', () => {
  const deck = playerOf('1', [heroes.twin.id, elf.id])
  startBattle({ players: [withGear(deck, { pveFunctions: [suits.mirror.id] }), deck] })
  stand(elf.id, 1, 2)
  stand(heroes.twin.id, 2, 2)
  const early = holders(GearBuff.blessed)
  stand(elf.id, 3, 2)
  stand(elf.id, 4)
  // The twin beside an elf of its own level makes the first blessing, and the new elf of that
  // level on square 3 the second. The elf with one star on square 4 gets none, and the elf on
  // square 1 gets none later on.
  expect([early, holders(GearBuff.blessed)]).toEqual([1, 2])
})

test('the purse follows the energy up and down', () => {
  having(equipment.purse)
  stand(elf.id, 1)
  const stacksAt = (sp: number) => {
    // The first argument is the new total and not a difference: 120 after 5000 is a fall.
    player(1).spChange(sp, 0, 0)
    return holders(GearBuff.hoard)
  }
  // One stack for each full hundred, six at most: 250 gives 2, 5000 stops at 6, and 120 goes back
  // to 1.
  expect([250, 5000, 120].map(stacksAt)).toEqual([2, 6, 1])
})

test('the abacus counts kills up to its limit, and a merge hands them on', () => {
  having(equipment.tally)
  for (const square of [1, 2]) stand(elf.id, square)
  const kill = (count: number) => {
    for (let i = 0; i < count; i++) monster(300).reduceHp(1e7, 1)
    pass(100)
    return holders(GearBuff.tallied)
  }
  // The stacks of both pieces are added up. After 24 kills they stand at 18, nine for each, which
  // is the limit. The merge leaves one piece, and it has nine again.
  expect([kill(4), kill(20)]).toEqual([4, 18])
  PveActionControl.getInstance().mixTower(1, 1, 2, elf.id)
  expect(holders(GearBuff.tallied)).toBe(9)
})

test.each([10_000, -10_000])('an abacus that another client says to count %i takes no time', told => {
  having(equipment.tally)
  stand(elf.id, 1)
  const reconnect = PveReconnectControl.getInstance()
  const scene = reconnect.collectSceneInfo()
  scene.towerInfo[0].extendData.paramInt = told
  const buffs = PveBuffControl.getInstance()
  // The spies still let the real calls through and are set after the battle is built, so they
  // count the restoring alone. Adding or removing one stack at a time up to the number told would
  // take thousands of calls.
  const steps = [vi.spyOn(buffs, 'addBuff'), vi.spyOn(buffs, 'removeBuffByID')]
  reconnect.recieveSceneInfo(scene)
  expect(sumOf(steps, ({ mock }) => mock.calls.length)).toBeLessThan(100)
})

test('an archer who hops to another square keeps what kills and merges have brought, and what it has learnt', () => {
  const pveFunctions = [equipment.tally.id, equipment.banner.id]
  const awake = [frog, heroes.drummer].map(({ id }) => ({ heroID: id, level: Awakening.second }))
  const own = withGear({ ...playerOf('1', []), heroes: awake }, { pveFunctions })
  startBattle({ players: [own, playerOf('2', USUAL_DECK)] })
  for (const square of [1, 2]) stand(frog.id, square)
  for (const square of [4, 5]) stand(heroes.drummer.id, square)
  const skillsOfFrogs = () =>
    piecesOf(1).flatMap(piece => (piece.heroID === frog.id ? piece.m_voSkillActive.length : []))
  const seen = () => [holders(GearBuff.tallied), holders(GearBuff.growth), skillsOfFrogs()]
  // Read before the drummers merge, since that merge teaches each frog one skill more.
  const taught = skillsOfFrogs().map(count => count + 1)
  for (let i = 0; i < 27; i++) monster(300).reduceHp(1e7, 1)
  PveActionControl.getInstance().mixTower(1, 4, 5, heroes.drummer.id)
  pass(100)
  // 18 is the abacus at its limit on both frogs, as 27 kills are more than enough. 3 is the growth
  // on the two frogs and the merged drummer. After the hop the same three values must come back.
  expect(seen()).toEqual([18, 3, taught])
  PlayerActions.getInstance().act({ type: 'move', camp: 1, from: 1, to: 9 })
  pass(100)
  expect(seen()).toEqual([18, 3, taught])
})

test('who gains a star keeps what merges have brought and taught, but not what a rune gives to fewer stars', () => {
  const finalRunes = [{ runeId: runes.sprout.id, level: 1 }]
  const awake = [elf, heroes.drummer].map(({ id }) => ({ heroID: id, level: Awakening.second }))
  const own = withGear(
    { ...playerOf('1', []), heroes: awake },
    { pveFunctions: [equipment.banner.id], finalRunes },
  )
  startBattle({ players: [own, playerOf('2', USUAL_DECK)] })
  const pupil = stand(elf.id, 9, 2).voRole
  // The drummers have four stars so that the rune, which blesses the pupil with his two, doesn't
  // bless them too and spoil the count of 1 below.
  for (const square of [4, 5]) stand(heroes.drummer.id, square, 4)
  const untaught = pupil.m_voSkillActive.length
  PveActionControl.getInstance().mixTower(1, 4, 5, heroes.drummer.id)
  pass(100)
  expect(holders(GearBuff.blessed)).toBe(1)
  // The rebuild returns a new piece, so the skills must be counted on that one and not on the old
  // pupil.
  const grown = rebuildPiece(pupil, { mixLevel: 3 })!.voRole
  const seen = [GearBuff.growth, GearBuff.blessed].map(holders)
  // Growth 2 is the pupil and the merged drummer, so it outlasts the new star. The blessing drops
  // to 0 because the pupil now has three stars.
  expect([seen, grown.m_voSkillActive.length]).toEqual([[2, 0], untaught + 1])
})

test('a frog that hops leaves behind what its square gave it', () => {
  const own = withGear(
    { ...playerOf('1', []), heroes: [{ heroID: frog.id, level: Awakening.first }] },
    { pveFunctions: [trainers.gambler.id], trainerData: attributesOf(trainers.gambler) },
  )
  startBattle({ players: [own, playerOf('2', USUAL_DECK)] })
  stand(frog.id, 8)
  const before = holders(GearBuff.favoured)
  PlayerActions.getInstance().act({ type: 'move', camp: 1, from: 8, to: 9 })
  // Checked without a tick in between, so the bonus has to go with the move itself and not at some
  // later refresh.
  expect([before, board(), holders(GearBuff.favoured)]).toEqual([1, [[frog.id, 1]], 0])
})

// biome-ignore format: a case a line
test.each([
  ['scroll', () => board(), [[ninja.id, 1], [wizard.id, 1], [ninja.id, 1], [ninja.id, 1]]],
  ['frostBell', () => holders(GearBuff.stun), 1],
  ['aegis', () => holders(GearBuff.shield), 2],
  ['gloves', () => board(), [[wizard.id, 1], [heroes.tiger.id, 2]]],
  ['starBow', () => holders(GearBuff.favoured), 1],
  ['chalice', () => board(), [[heroes.vampire.id, 1], [heroes.vampire.id, 1]]],
] as const)('the weapon %s acts when its hero reaches the level', (name, seen, wanted) => {
  const { id, heroId, levels } = weapons[name]
  const deck = [heroId, wizard.id]
  startBattle({ players: [withGear(playerOf('1', deck), { weapons: { [heroId]: { id, level: 1 } } }), playerOf('2', deck)] })
  stand(heroId, 1)
  stand(wizard.id, 2)
  monster(300)
  pass(1000)
  player(1).setSP(10_000)
  // The hero starts at level 1, so it takes one step fewer than the level at which the weapon
  // first acts: two level-ups for a first level of 3. The energy set above pays for them.
  for (let level = 1; level < levels[0]; level++) PlayerActions.getInstance().act({ type: 'levelUp', camp: 1, heroId })
  expect(seen()).toEqual(wanted)
})

test('the scroll calls ninjas while none stands, and nobody pays for a level that would bring none', () => {
  const weapon = { [ninja.id]: { id: weapons.scroll.id, level: 1 } }
  const own = withGear(playerOf('1', [ninja.id, wizard.id]), { weapons: weapon })
  startBattle({ players: [own, playerOf('2', USUAL_DECK)] })
  stand(wizard.id, 1)
  player(1).setSP(10_000)
  const levelUp = () => PlayerActions.getInstance().act({ type: 'levelUp', camp: 1, heroId: ninja.id })
  levelUp()
  // The squares on which the ninjas stand. The empty list makes flatMap drop the other pieces.
  const called = piecesOf(1).flatMap(piece =>
    piece.heroID === ninja.id ? piece.m_voTowerPosition.index : [],
  )
  PveActionControl.getInstance().removeTower(1, called, 1)
  levelUp()
  // Two ninjas came with level 2. After they have been removed the second tap is refused, as the
  // level is still 2.
  expect([called.length, player(1).getBattleHeroByID(ninja.id)?.level]).toEqual([2, 2])
})

test('runes raise the first energy, and bless pieces of their merge levels', () => {
  startBattle()
  const usual = player(1).sp
  bring({ finalRunes: allRunes.map(({ id }) => ({ runeId: id, level: 1 })) })
  // One piece for each merge level from 2 to 5, as the runes look at different ones: among these
  // four, one blessing and two favours are given.
  for (const level of [2, 3, 4, 5]) stand(elf.id, level, level)
  expect([player(1).sp - usual, holders(GearBuff.blessed), holders(GearBuff.favoured)]).toEqual([50, 1, 2])
})

test('a rune and a trainer who give the same add up', () => {
  const { id } = trainers.gambler
  const finalRunes = [{ runeId: runes.summit.id, level: 1 }]
  bring({ pveFunctions: [id], trainerData: attributesOf(trainers.gambler), finalRunes })
  stand(elf.id, 8, 4)
  // Square 8 is the one the trainer favours, and four stars are what the rune asks for, so this
  // one piece gets the same buff from both.
  expect(holders(GearBuff.favoured)).toBe(2)
})

test('so do a player skill and the trainer who answers it', () => {
  const { id } = trainers.smith
  bring({ pveFunctions: [playerSkills.ward.id, id], trainerData: attributesOf(trainers.smith) })
  const pieces = [3, 3, 3, 1].map((level, i) => stand(elf.id, i + 1, level).voRole)
  const attacks = () => pieces.map(piece => piece.getCurrentAttributeByType(1))
  const before = attacks()
  cast()
  const gains = attacks().map((attack, i) => attack / before[i])
  // The piece with one star shows what reaches everybody, 0.4. The three highest get 1.3 more, and
  // 1 + 0.4 + 1.3 makes 2.7. If the two were multiplied, it would be 2.3 * 1.4, about 3.2.
  expect(gains.map(gain => gain.toFixed(1))).toEqual(['2.7', '2.7', '2.7', '1.4'])
})

describe('a boss', () => {
  const boss = ({ id }: { id: number }) => monster(500, id)

  test('destroys who stands on the marked square, unless a shield takes the blow', () => {
    startBattle()
    PveBuffControl.getInstance().addBuff(GearBuff.shield, stand(elf.id, 1), undefined, undefined)
    boss(bosses.demonLord)
    pass(8000)
    // The first blow falls within 8 seconds and uses up the shield while the piece stays. The next
    // one, within 13 seconds more, finds no shield.
    expect([board().length, holders(GearBuff.shield)]).toEqual([1, 0])
    pass(13_000)
    expect(board()).toEqual([])
  })

  test.each(['boneKing', 'ghostCaptain'] as const)("the %s's curse is taken by a shield, once", name => {
    startBattle()
    const piece = stand(elf.id, 1)
    const curses = () =>
      PveBuffControl.getInstance()
        .getAllBuffByTarget(piece)
        .filter(buff => buff.csvPveBuffData.isDebuff).length
    PveBuffControl.getInstance().addBuff(GearBuff.shield, piece, undefined, undefined)
    boss(bosses[name])
    // Ends with whichever comes first, a curse or the loss of the shield. The line after it makes
    // sure that it was the shield. The last wait then needs a second curse to land on the bare
    // piece.
    until(() => curses() || !holders(GearBuff.shield), 8000)
    expect(curses()).toBe(0)
    until(curses, 12_000)
  })

  test.each([
    ['moonWolf', 1, []],
    ['moonWolf', 3, [[elf.id, 2]]],
    ['swampHag', 3, [[frog.id, 3]]],
  ] as const)('%s strikes a piece of level %i', (name, level, wanted) => {
    startBattle()
    stand(elf.id, 1, level)
    boss(bosses[name])
    pass(6000)
    expect(board()).toEqual(wanted)
  })

  test('locks pieces of both boards for a while', () => {
    startBattle()
    const pieces = [1, 2].map(camp => stand(elf.id, 1, 1, camp))
    const areFree = () => pieces.map(piece => piece.isCanOperate())
    boss(bosses.jailer)
    until(() => holders(GearBuff.locked) === 2, 8000)
    expect(areFree()).toEqual([false, false])
    pass(4200)
    expect([areFree(), holders(GearBuff.locked)]).toEqual([[true, true], 0])
  })

  // A guild's boss may be fought alone, without another board.
  test.each([
    ['other', 2, bosses.starThief.id],
    ['own', 1, warMonster(bosses.starThief.id)],
  ])(
    'turns the four oldest pieces of the %s board into heroes of its deck, at their levels',
    (_, robbed, id) => {
      startBattle()
      for (const camp of [1, 2]) for (let square = 1; square <= 5; square++) stand(frog.id, square, 2, camp)
      boss({ id })
      pass(6000)
      // The camp that isn't robbed: 3 - 2 is 1, and 3 - 1 is 2. Its five frogs must be untouched.
      expect(board(3 - robbed)).toEqual(Array(5).fill([frog.id, 2]))
      // The one frog left comes first in the list, because the four that were turned are new
      // pieces and stand behind it. Their heroes depend on the deck, so the check is just that
      // they are no frogs and still have two stars.
      expect(board(robbed).map(([id, level]) => [id === frog.id, level])).toEqual(
        [true, false, false, false, false].map(isFrog => [isFrog, 2]),
      )
    },
  )

  test('raises his crew behind him', () => {
    startBattle()
    boss(bosses.ghostCaptain)
    until(() => onPath(1).length === 4, 8000)
    // Distances in steps of 45. The captain at 500 is at 11.1, rounded to 11, and his crew follows
    // one step apart at 10, 9 and 8.
    expect(onPath(1).map(one => Math.round(one.curMoveDistance / 45))).toEqual([11, 10, 9, 8])
  })

  test('heals once for each threshold that one hit passes', () => {
    startBattle()
    const boar = boss(bosses.ironBoar)
    pass(500)
    // One hit takes him from full to a fifth, past more than one threshold, and the heals together
    // bring him back to half. The later hit of three tenths leads to a fifth again, where he must
    // stay: thresholds that have paid once don't pay again.
    boar.reduceHp(boar.hp * 0.8, 1)
    pass(5000)
    expect(boar.hp / boar.hp_max).toBeCloseTo(0.5)
    expect(boar.csvMonsterAvataTableData.id).toBe(bossForms.furiousBoar.id)
    boar.reduceHp(boar.hp_max * 0.3, 1)
    pass(5000)
    expect(boar.hp / boar.hp_max).toBeCloseTo(0.2)
  })
})

test('robots fight with all of the catalogues, and no number is lost', () => {
  const worn = [...allGems, ...allWorn].map(({ id }) => id)
  for (const [i, trainer] of allTrainers.entries()) {
    // Decks take five weapons at most, starting at the first or the fourth in turn, so that
    // successive rounds arm different heroes.
    const armed = allWeapons.slice(i % 2 ? 3 : 0).slice(0, 5)
    const deck = armed.map(({ heroId }) => heroId)
    // Gems and worn pieces are dealt out by their place modulo 3, so three rounds in a row go
    // through all of them. Each round also takes the player skill with the trainer's index, so
    // there must be at least as many skills as trainers.
    const gear = {
      pveFunctions: [...worn.filter((_, at) => at % 3 === i % 3), trainer.id, allPlayerSkills[i].id],
      trainerData: attributesOf(trainer),
      finalRunes: allRunes.map(({ id }) => ({ runeId: id, level: 1 })),
      weapons: Object.fromEntries(armed.map(({ id, heroId }) => [heroId, { id, level: 1 }])),
    }
    const robot = (id: string) => withGear(playerOf(id, deck, Robot.hard), gear)
    startBattle({ waves: true, players: [robot('1'), robot('2')] })
    pass(150_000)
    const numbers = [1, 2].flatMap(camp => [
      player(camp).sp,
      ...player(camp).m_heroList.map(hero => hero.damageTotal),
      ...onPath(camp).map(one => one.hp),
    ])
    // A NaN carries over into whatever is computed from it, so a bad number anywhere in the damage
    // or the energy is likely to end up in one of these totals after 150 seconds of battle.
    expect(numbers.filter(value => !Number.isFinite(value))).toEqual([])
  }
})
