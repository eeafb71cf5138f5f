/*
 * Lets battles run for simulated seconds and checks what time, merging, hatching and recycling do
 * to pieces. A test sets up a board with stand or startBattle, acts through PlayerActions, drag or
 * build, moves the clock with pass or until, and then reads the board, the gains or the player. A
 * piece is looked up anew by its square after such a change, since a different object may stand
 * there. Methods that a test swaps out are put back through onTestFinished.
 */
import { describe, expect, onTestFinished, test } from 'vitest'
import { Awakening } from '../../content/roster/terms'
import { pairToMix } from '../../src/modules/battle/base/ai/pairToMix'
import { BuffType } from '../../src/modules/battle/base/buff/buffTypes'
import { PvePositionBuffControl } from '../../src/modules/battle/base/buff/PvePositionBuffControl'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { VOPveHeroWeaponControl } from '../../src/modules/battle/base/heroweapon/VOPveHeroWeaponControl'
import { TowerState } from '../../src/modules/battle/base/kinds'
import { PveReconnectControl } from '../../src/modules/battle/base/net/PveReconnectControl'
import { PlayerActions } from '../../src/modules/battle/base/record/PlayerActions'
import { hud } from '../../src/modules/battle/base/seams/hud'
import { rebuildPiece } from '../../src/modules/battle/base/skilleffect/pieces'
import { VOPveControl } from '../../src/modules/battle/base/vos/VOPveControl'
import { build, pass, player, startBattle, until } from './fixture'
import {
  board,
  buffs,
  drag,
  gainsAt,
  heroOf,
  idOf,
  isTransformed,
  type Piece,
  pieceAt,
  ROWS,
  stand,
  towers,
} from './heroBoard'
import { spawn } from './monsters'

describe('in time', () => {
  test('the pharaoh takes the mean level, a half going up', () => {
    stand([
      ['sphinx', 1],
      ['elf', 2, 2],
      ['elf', 3, 3],
    ])
    // The mean is that of the others: (2 + 3) / 2 = 2.5, which goes up to 3. With the pharaoh's
    // own star counted it would be 2. His gift of 10 then reaches the elf of three stars and not
    // the one of two.
    expect([board()[0], gainsAt(3)[0], gainsAt(2)[0]]).toEqual(['1:sphinx/3', 10, 0])
  })

  test.each([
    [1, [1, 2]],
    [4, undefined],
  ])('robots merge two pharaohs only while that costs no star: at a mean of %i', (mean, pair) => {
    // The elf alone sets the mean, so its stars decide what the two pharaohs stand at. At 1 the
    // robot offers squares 1 and 2, and at 4 it offers no pair.
    stand([
      ['sphinx', 1],
      ['sphinx', 2],
      ['elf', 3, mean],
    ])
    expect(pairToMix(player(1))).toEqual(pair)
  })

  test('the pharaoh follows a piece that was built just before a scene was taken', () => {
    stand([
      ['sphinx', 1],
      ['elf', 2],
    ])
    // No time passes between this build and the taking of the scene, so the pharaoh has had no
    // step in which to follow. After the restore he must still reach (1 + 5) / 2 = 3.
    build(1, idOf('elf'), 3, 5)
    const scene = PveReconnectControl.getInstance().collectSceneInfo()
    stand([['sphinx', 1]])
    PveReconnectControl.getInstance().recieveSceneInfo(scene)
    pass(100)
    expect(board()[0]).toBe('1:sphinx/3')
  })

  test('a skill that is no attack has a movement of its own, though not every time, and never cuts off an attack', () => {
    stand([['weaver', 1]])
    PvePositionBuffControl.getInstance().addPositionBuff(1, 1, idOf('weaver') * 100 + 1)
    build(1, idOf('weaver'), 2)
    spawn({ hp: 1000_000_000, distance: 300, speed: 0 })
    const began: number[] = []
    const attacks: number[] = []
    for (let ms = 0, before = 0; ms < 12_000; ms += 33) {
      pass(33)
      const state = pieceAt(1).stateType
      if (state !== before && state === TowerState.skill) began.push(ms)
      // Each entry is the length of one attack: a step that continues an attack adds 33 to the
      // last entry, and a step that begins one pushes a new 33. Two attacks with no other state
      // between them count as one.
      if (state === TowerState.attack) attacks.push(before === state ? attacks.pop()! + 33 : 33)
      before = state
    }
    // The last attack is left out, because the end of the loop may have cut it short. Within the
    // 12 seconds there must be exactly two movements, at least 5 seconds apart.
    expect([began.length, began[1] - began[0] >= 5000, Math.min(...attacks.slice(0, -1)) > 400]).toEqual([
      2,
      true,
      true,
    ])
  })

  test.each([1, 5])('an egg of %i stars gains by hatching, also against a lone boss', stars => {
    stand([['egg', 8, stars]])
    const [egg] = player(1).m_heroList
    const boss = spawn({ hp: 1e9, distance: 300, speed: 0 })
    // The player is given exactly the price of one level, so each call buys one and leaves nothing
    // over for another. It names the egg's hero id even after the hatching, and that purchase must
    // strengthen the dragon.
    const levelUp = () => {
      player(1).setSP(egg.sp_cost)
      PlayerActions.getInstance().act({ type: 'levelUp', camp: 1, heroId: egg.heroID })
    }
    const harm = () => {
      const { hp } = boss.voRole
      pass(5000)
      return hp - boss.voRole.hp
    }
    levelUp()
    const asEgg = harm()
    until(() => pieceAt(8).voRole.heroID === idOf('dragon'))
    // The total is read once the dragon stands there. It must grow afterwards, which shows that
    // the dragon's damage is still credited to the hero in the deck, the egg.
    const told = egg.damageTotal
    pass(3000)
    const asDragon = harm()
    expect([board(), asDragon > asEgg, egg.damageTotal > told]).toEqual([[`8:dragon/${stars}`], true, true])
    levelUp()
    expect(harm()).toBeGreaterThan(1.1 * asDragon)
  })

  test('an egg leaves what others have given it to its dragon', () => {
    stand([
      ['egg', 1],
      ['dog', 2],
    ])
    // The look is taken by square and not by piece, so the same two questions can be put to the
    // egg and later to the dragon that replaced it.
    const look = () => [gainsAt(1)[0], !!buffs().checkRoleBuff(BuffType.shield, pieceAt(1))]
    const given = look()
    until(() => pieceAt(1).voRole.heroID === idOf('dragon'))
    expect([given, look()]).toEqual([
      [10, true],
      [10, true],
    ])
  })

  test('an egg leaves its super skill to its dragon', () => {
    const { id: heroID, baseAttr: attr } = heroOf('egg')
    const meteor = 818001
    startBattle({ deck: [{ heroID, level: 15, attr, superSkills: [meteor] }], rows: ROWS })
    build(1, heroID, 1)
    // The wait ends when the hero id on the square changes. The super skill was given to the egg's
    // entry in the deck, so finding it among the new piece's rows means that it was handed on.
    until(() => pieceAt(1).voRole.heroID !== heroID)
    expect(
      pieceAt(1)
        .voRole.skillRows()
        .map(({ id }) => id),
    ).toContain(meteor)
  })

  test('a star that is given, or eaten, costs no time that a piece has waited', () => {
    stand([
      ['sprout', 1],
      ['sprout', 2],
      ['dumpling', 3],
    ])
    pass(50_000)
    // Both pieces gain a star after 50 seconds, one by being rebuilt and one by eating the
    // dumpling. They reach the next star 11 seconds later, at 61 in all; a clock that began again
    // at the change would have shown only 11.
    rebuildPiece(pieceAt(1).voRole, { mixLevel: 2 })
    drag(3, 2)
    expect(board()).toEqual(['1:sprout/2', '2:sprout/2'])
    pass(11_000)
    expect(board().map(piece => piece.slice(-2))).toEqual(['/3', '/3'])
  })

  test.each([
    ['a hop', 'frog', 'move'],
    ['a meal', 'bigShot', 'merge'],
  ] as const)('%s makes no super skill ready before its time', (_, name, type) => {
    const nova = 818011
    const level = Awakening.second
    startBattle({ deck: [{ heroID: idOf(name), level, superSkills: [nova] }, idOf('elf')], rows: ROWS })
    build(1, idOf(name), 1)
    if (type === 'merge') build(1, idOf('elf'), 9)
    pass(3000)
    const clockAt = (square: number) => pieceAt(square).getSkillRefreshByID(nova)!.getSkillCurrentCDValue()
    const waited = clockAt(1)
    // No time passes between the two readings, so the clock on square 9 must equal the one left on
    // square 1 to the digit. The elf on square 9 is built only for the meal, while the hop needs
    // that square empty.
    PlayerActions.getInstance().act({ type, camp: 1, from: 1, to: 9 })
    expect([board(), clockAt(9)]).toEqual([[`9:${name}/1`], waited])
  })

  test('a hen keeps her egg while the board is full', () => {
    // One hen and fourteen elves fill the fifteen squares. The egg that is due has nowhere to go
    // and stays counted in m_summonNum; once square 15 is free, the count falls to 0 and a new
    // piece stands there.
    stand([['hen', 1], ...Array.from({ length: 14 }, (_, i): Piece => ['elf', i + 2])])
    pass(31_000)
    expect(pieceAt(1).voRole.m_summonNum).toBe(1)
    towers().removeTower(pieceAt(15).voRole.gid)
    pass(31_000)
    expect([pieceAt(1).voRole.m_summonNum, board()[14]]).toEqual([0, '15:elf/1'])
  })

  test.each([3, 1])('a recycled general of level %i returns in his other form', level => {
    stand([['general', 1, level]])
    const wasReading = isTransformed(1)
    PlayerActions.getInstance().act({ type: 'recycle', camp: 1, square: 1 })
    pass(200)
    // A general of three stars comes back with two. One of a single star would fall to 0, so the
    // lower limit of 1 holds him. The form must be the opposite of the one read before the
    // recycling, whichever that was.
    expect([board(), isTransformed(1)]).toEqual([[`1:general/${Math.max(1, level - 1)}`], !wasReading])
  })

  test('the automatic level-up finishes one level before it begins the next', () => {
    stand([['duck', 1]])
    const { checkSkill } = VOPveHeroWeaponControl.prototype
    const reached: number[] = []
    onTestFinished(() => void Object.assign(VOPveHeroWeaponControl.prototype, { checkSkill }))
    VOPveHeroWeaponControl.prototype.checkSkill = ({ level }) => void reached.push(level)
    player(1).autoLevelUpChange(true)
    player(1).spChange(2000, 0, 0)
    // The points are enough for several levels, so the order of the recorded calls shows whether
    // levels overlap. Beginning level 3 before level 2 was finished would break the run 2, 3, 4.
    pass(1000)
    expect(reached.slice(0, 3)).toEqual([2, 3, 4])
  })

  test('nobody takes the square of a general who comes back to it', () => {
    stand(Array.from({ length: 15 }, (_, i): Piece => [i ? 'elf' : 'general', i + 1]))
    // The stars are cut off, since only the hero on each square matters here. The summon comes
    // while the general is away, and the untouched 10,000 points show that it was refused and not
    // merely placed elsewhere.
    const squares = () => board().map(piece => piece.split('/')[0])
    const before = squares()
    player(1).setSP(10_000)
    PlayerActions.getInstance().act({ type: 'recycle', camp: 1, square: 1 })
    PlayerActions.getInstance().act({ type: 'summon', camp: 1 })
    pass(200)
    expect([squares(), player(1).sp]).toEqual([before, 10_000])
  })

  test('what the smith gathers has a limit, and never reaches the rival', () => {
    stand(Array.from({ length: 14 }, (_, i): Piece => ['smith', i + 1]))
    // The same elf is built for both camps after the smiths stand, so the two figures differ only
    // by whose smiths they are. Fourteen smiths bring 24 to their own side and 0 to the other.
    const bonusOf = (camp: number) => build(camp, idOf('elf'), 15).voRole.getCurrentAttributeByType(11)
    expect([bonusOf(1), bonusOf(2)]).toEqual([24, 0])
  })

  test('in co-op the badge of the imp tells by how much he slows all monsters', () => {
    stand([['hexer', 1]], Awakening.first)
    // The battle starts a second time from the setup that stand made, which keeps the awakened
    // deck and changes only the rows and the kind of fight. The piece has to be built again, as
    // the first board is gone.
    startBattle({ ...VOPveControl.getInstance().setup, rows: ROWS, fightType: FightType.cooperation })
    build(1, idOf('hexer'), 1, 3)
    expect(player(1).getBattleHeroByID(idOf('hexer'))!.badgeValue).toBe(-6)
  })

  test('what an awakened monkey gathers is no kill', () => {
    stand([['monkey', 1]], Awakening.second)
    expect([gainsAt(1)[0], player(1).m_heroList[0].badgeValue]).toEqual([70, 0])
  })

  test('kills show on the badge, and grow the hunter until her arrows change', () => {
    const shown: number[] = []
    const { updateHeroIconFunctionData } = hud
    // The hook is replaced before the board is set up, so early badge updates are recorded too.
    // Only values for the hunter are kept.
    hud.updateHeroIconFunctionData = (_, heroId, value) => heroId === idOf('hunter') && shown.push(value)
    onTestFinished(() => void Object.assign(hud, { updateHeroIconFunctionData }))
    stand([['hunter', 8, 5]])
    const skillOf = () => pieceAt(8).voRole.getNormalSkillTableData()?.id
    const before = skillOf()
    const harmToOne = () => {
      const { voRole: monster } = spawn({ hp: 1000_000, speed: 1, distance: 320 })
      pass(5000)
      const harm = 1000_000 - monster.hp
      // The monster is finished off in the hunter's name, so measuring also adds a kill to her
      // count. That is why the loop below fills up to 84 instead of spawning a fixed number.
      monster.reduceHp(monster.hp, 1, pieceAt(8).voRole)
      pass(1000)
      return harm
    }
    const atFirst = harmToOne()
    // The loop ends only because each of these kills raises killValue. If a kill were no longer
    // credited to the player, it would run on without end.
    while (player(1).killValue < 84) spawn({ hp: 1 }).voRole.reduceHp(1, 1, pieceAt(8).voRole)
    pass(2000)
    expect([player(1).killValue, shown.at(-1), skillOf() === before]).toEqual([84, 40, false])
    // Arrows that explode must not be weaker where a boss stands alone.
    expect(harmToOne()).toBeGreaterThan(1.3 * atFirst)
  })

  test('a camp has the spirits of its own kills', () => {
    stand([['pill', 8]])
    // One monster falls on the first side and two on the second. The unequal numbers make swapped
    // or pooled counts visible, though only the first camp was given a piece.
    for (const homeaway of [1, 2, 2]) spawn({ hp: 1, homeaway }).voRole.reduceHp(1, homeaway)
    pass(100)
    expect([player(1).spiritNum, player(2).spiritNum]).toEqual([1, 2])
  })
})
