/*
 * Plays heroes of the real content on a small board and checks what they do to each other, to
 * monsters and to the counters of their player. stand starts a fresh battle and builds the pieces;
 * the other helpers find that battle through the singletons of the controls, so what a test wants
 * from an old battle must be read before the next start. Time is simulated and goes on in pass and
 * until. The groups lead from auras and drops through restored scenes and timed effects to single
 * hits, the effect registry and whole battles of random decks.
 */
import { describe, expect, onTestFinished, test, vi } from 'vitest'
import { allHeroes, type HeroName } from '../../content/heroes'
import { formations } from '../../content/roster/formations'
import { Awakening } from '../../content/roster/terms'
import { rows } from '../../content/rows'
import { pairToMix } from '../../src/modules/battle/base/ai/pairToMix'
import { BuffType } from '../../src/modules/battle/base/buff/buffTypes'
import { PveBuffControl } from '../../src/modules/battle/base/buff/PveBuffControl'
import { PvePositionBuffControl } from '../../src/modules/battle/base/buff/PvePositionBuffControl'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { VOPveHeroWeaponControl } from '../../src/modules/battle/base/heroweapon/VOPveHeroWeaponControl'
import { BattleState, NetMod, Side, TowerState } from '../../src/modules/battle/base/kinds'
import type { BOMonster } from '../../src/modules/battle/base/monster/BOMonster'
import { MonsterAttribute } from '../../src/modules/battle/base/monster/monsterKinds'
import { PveReconnectControl } from '../../src/modules/battle/base/net/PveReconnectControl'
import { PlayerActions } from '../../src/modules/battle/base/record/PlayerActions'
import { hud } from '../../src/modules/battle/base/seams/hud'
import { AbsSkillEffect } from '../../src/modules/battle/base/skilleffect/AbsSkillEffect'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { PveSkillEffectControl } from '../../src/modules/battle/base/skilleffect/PveSkillEffectControl'
import { raisePieces, rebuildPiece } from '../../src/modules/battle/base/skilleffect/pieces'
import { PveStateControl } from '../../src/modules/battle/base/state/PveStateControl'
import { PveTowerControl } from '../../src/modules/battle/base/tower/PveTowerControl'
import type { VOBattlePlayer } from '../../src/modules/battle/base/vos/VOBattlePlayer'
import { VOPveControl } from '../../src/modules/battle/base/vos/VOPveControl'
import { PTCL_T_SceneInfo } from '../../src/modules/protocol/fight'
import { CSVPveBuffData, CSVSkillEffectTableData } from '../../src/staticdata/skills'
import { play } from '../../tools/battle/play'
import { playTricks, randomDeckBattle } from '../../tools/battle/randomDecks'
import { useContent } from '../../tools/battle/useContent'
import { build, pass, player, startBattle, until } from './fixture'
import { fixed, monsters, spawn, testMonsters } from './monsters'

const Row = { immune: 816001, burning: 816002, cooling: 816003 }
/**
 * stand hands these rows to startBattle, and tests that call startBattle themselves and spawn
 * monsters do the same.
 */
const ROWS = [
  testMonsters,
  rows(CSVPveBuffData, [
    { id: Row.immune, type: BuffType.immune },
    { id: Row.burning, type: 1104, propertySourceTower: fixed(30) },
  ]),
  rows(CSVSkillEffectTableData, [
    { id: Row.cooling, type: EffectType.damagePerHeroLevel, cd: 1000, structTower: fixed(5) },
  ]),
]

const heroOf = (name: HeroName) => allHeroes.find(hero => hero.name === name)!
const idOf = (name: HeroName) => heroOf(name).id
const towers = () => PveTowerControl.getInstance()
const buffs = () => PveBuffControl.getInstance()
/**
 * The assertion hides an empty square from the type checker, so a wrong square fails at the first
 * use of the result.
 */
const pieceAt = (square: number, camp = 1) => towers().getTowerByPositionAndCamp(camp, square)!

type Piece = readonly [hero: HeroName, square: number, mixLevel?: number]

/** The deck is the heroes that stand, and the elf. */
function stand(pieces: readonly Piece[], level = 1, homeaway: number = Side.home): void {
  // A hero that stands more than once comes into the deck once. The order of first appearance is
  // kept, which is why tests take the first hero they named from m_heroList[0].
  const deck = [...new Set([...pieces.map(([name]) => name), 'elf' as const])].map(name => ({
    heroID: idOf(name),
    level,
    attr: heroOf(name).baseAttr,
  }))
  startBattle({ deck, rows: ROWS, homeaway })
  for (const [name, square, mixLevel] of pieces) build(1, idOf(name), square, mixLevel)
  // Lets effects of arrival settle; tests of timing must add this second to their own.
  pass(1000)
}

/**
 * Sorted by square, so that the order of building does not matter: an elf with 2 stars on square 3
 * reads 3:elf/2.
 */
const board = (camp = 1) =>
  towers()
    .getTowerArrayByCamp(camp)
    .map(({ voRole }) => voRole)
    .sort((a, b) => a.m_voTowerPosition.index - b.m_voTowerPosition.index)
    .map(
      one =>
        `${one.m_voTowerPosition.index}:${allHeroes.find(({ id }) => id === one.heroID)!.name}/${one.mixData.level}`,
    )

/**
 * Goes through the player's merge action, so refusals and swaps apply, and then leaves 200 ms for
 * what the drop sets off.
 */
function drag(from: number, to: number): void {
  PlayerActions.getInstance().act({ type: 'merge', camp: 1, from, to })
  pass(200)
}

/** In percent: what buffs add to its attack, and to its speed. */
function gainsAt(square: number, camp = 1): number[] {
  const { voRole } = pieceAt(square, camp)
  const ratio = (type: number) => voRole.getCurrentAttributeByType(type) / voRole.getBaseAttributeByType(type)
  // An attack ratio of 1.2 gives 20. Attribute 2 is smaller when a piece is faster, so it is
  // turned over: 0.8 gives 1 / 0.8 = 1.25, which is 25.
  return [ratio(1), 1 / ratio(2)].map(factor => Math.round(100 * (factor - 1)))
}

const isTransformed = (square: number) => !!buffs().checkRoleBuff(BuffType.shapeshift, pieceAt(square))
/**
 * Counts the skill clocks that are enabled. A change of form may swap one skill for another and
 * still leave this number as it was.
 */
const workingSkills = (square: number) =>
  pieceAt(square)
    .getskillRefresher()
    .filter(clock => clock.enable).length

/** The first hit of the piece on square 8, in percent of its attack. */
function firstHit(): number {
  // Disables the skills of all pieces but the one on 8, so that the monster's first loss is this
  // piece's doing.
  for (const piece of towers().getTowerDic().list) if (piece !== pieceAt(8)) piece.setAllSkillEnable(false)
  const tower = pieceAt(8).voRole
  const { voRole: monster } = spawn({ hp: 1000_000, distance: 300 })
  const attack = tower.getCurrentAttributeByType(1)
  for (let ms = 0; monster.hp === 1000_000 && ms < 5000; ms += 33) pass(33)
  return (100 * (1000_000 - monster.hp)) / attack
}

// Squares are numbered 1 to 15 in rows of five. So 5 and 6 are not neighbours, though their
// numbers follow each other, while a knight on 5 still reaches an elf on 1. A case ends with the
// square that is looked at and its expected gains in attack and speed, in percent.
describe('where pieces stand', () => {
  // biome-ignore format: a line for each case
  test.each<[string, Piece[], number, number[]]>([
    ['rows do not wrap', [['hamster', 5], ['hamster', 6]], 5, [0, 0]],
    ['a piece joins two groups', [['hamster', 1], ['hamster', 2], ['hamster', 4], ['hamster', 5], ['hamster', 3]], 1, [120, 0]],
    ['a unicorn links', [['hamster', 1], ['hamster', 2], ['unicorn', 3]], 1, [80, 16]],
    ['beside her, twice', [['hamster', 1], ['unicorn', 2]], 1, [70, 8]],
    ['unicorns give each other nothing', [['unicorn', 1], ['unicorn', 2]], 1, [0, 0]],
    ['equals count for anubis', [['anubis', 1, 2], ['elf', 2, 2], ['elf', 3, 2], ['elf', 4]], 1, [24, 0]],
    ['a throne', [['bigShot', 3]], 3, [120, 0]],
    ['no throne', [['bigShot', 4]], 4, [0, 0]],
    ['a frost square', [['lich', 2]], 2, [0, 60]],
    ['time reaches its own level', [['timekeeper', 1, 2], ['elf', 9, 2]], 9, [0, 12]],
    ['and no other', [['timekeeper', 1, 2], ['elf', 9]], 9, [0, 0]],
    ['professors reach two marks', [['professor', 1, 3], ['professor', 2, 4]], 1, [50, 0]],
    ['sages count each other', [['sage', 1], ['sage', 9], ['sage', 15]], 1, [0, 24]],
    ['a knight rallies his row', [['elf', 1], ['knight', 5]], 1, [25, 0]],
    ['a dog heartens his neighbour', [['elf', 1], ['dog', 2]], 1, [10, 0]],
  ])('%s', (_, pieces, square, gains) => {
    stand(pieces)
    expect(gainsAt(square)).toEqual(gains)
  })

  test('what they give each other goes by who stands, not by who came first or has left', () => {
    // What these two give on arrival stays.
    const names = (Object.keys(formations) as HeroName[]).filter(name => name !== 'knight' && name !== 'dog')
    // Builds the pieces, with the leaving one first if there is one, takes that one away again and
    // describes what remains. A gift that outlives its giver would show here.
    const lookAfter = (pieces: readonly Piece[], leaving?: Piece) => {
      stand(leaving ? [leaving, ...pieces] : pieces, Awakening.second)
      if (leaving) towers().removeTower(pieceAt(leaving[1]).voRole.gid)
      pass(100)
      return pieces
        .map(([, square]) => {
          const attributes = [1, 2, 3, 4].map(type => pieceAt(square).voRole.getCurrentAttributeByType(type))
          // Three decimals forget rounding that depends on the order of adding. The square in
          // front and the sort make the lists comparable, whatever the order of the pieces.
          return [square, ...attributes.map(value => value.toFixed(3)), workingSkills(square)].join()
        })
        .sort()
    }
    for (const [i, name] of names.entries())
      for (const other of names.slice(i)) {
        // Square 6 lies under 1 and 7 under 2, so these pieces touch, and one on 7 touches them
        // too until it leaves.
        const pieces: Piece[] = [
          [name, 1],
          [other, 2],
          [name, 6],
        ]
        // First the same board built backwards, then with a neighbour that has gone; both must
        // look like the plain board.
        const looks = [lookAfter(pieces.toReversed()), lookAfter(pieces, [other, 7])]
        for (const look of looks) expect(look, `${name} and ${other}`).toEqual(lookAfter(pieces))
      }
  })

  test('what a family gave leaves with it, on both boards', () => {
    stand([
      ['hamster', 1],
      ['hamster', 2],
      ['timekeeper', 3],
    ])
    build(2, idOf('elf'), 1)
    // The timekeeper works on both camps: the hamster gains speed from him, and the rival's elf
    // loses some, which shows as -4.
    expect([gainsAt(1), gainsAt(1, 2)]).toEqual([
      [30, 12],
      [0, -4],
    ])
    // Leaves a lone hamster without family or timekeeper, so all four gains must fall back to
    // zero.
    for (const square of [2, 3]) towers().removeTower(pieceAt(square).voRole.gid)
    expect([gainsAt(1), gainsAt(1, 2)]).toEqual([
      [0, 0],
      [0, 0],
    ])
  })

  test("nobody gains or loses by how far a rival's same hero has come", () => {
    const lookBeside = (hero: (typeof allHeroes)[number], level: number, rivalLevel: number) => {
      const deckAt = (level: number) => [{ heroID: hero.id, level, attr: hero.baseAttr }]
      startBattle({ deck: deckAt(level), otherDeck: deckAt(rivalLevel), rows: ROWS })
      // The rival's piece is built before the own ones, and the look is taken at square 7, which
      // touches 2 and 6.
      build(2, hero.id, 1, 3)
      for (const square of [1, 2, 6, 7]) build(1, hero.id, square, 3)
      pass(100)
      return [1, 2, 3, 4].map(type => pieceAt(7).voRole.getCurrentAttributeByType(type))
    }
    // Heroes are tried at level 1 and awakened, and only the rival's level differs between the two
    // looks that are compared.
    const { second } = Awakening
    // The timekeeper slows his rivals, awakened or not.
    for (const hero of allHeroes)
      for (const level of [1, second])
        expect(lookBeside(hero, level, 1), hero.name).toEqual(lookBeside(hero, level, second))
  })

  test('those who are left after a loss count anew', () => {
    stand([
      ['sage', 1],
      ['sage', 2],
      ['drummer', 3, 2],
    ])
    towers().removeTower(pieceAt(2).voRole.gid)
    pass(100)
    // Sages bring 8 percent speed for each one that stands, 24 for three, so one left alone must
    // show 8 and not the 16 of two.
    expect([gainsAt(1)[1], player(1).moraleNum]).toEqual([8, 3])
  })

  test('what one hero gives to all goes with the last of him', () => {
    stand(
      [
        ['unicorn', 1],
        ['lich', 9],
        ['elf', 15],
      ],
      Awakening.second,
    )
    const { voRole: monster } = spawn({ hp: 1000_000, distance: 300 })
    const seen = () => [
      gainsAt(15)[0],
      monster.getCurrentAttributeByType(MonsterAttribute.speed) < monster.speed,
    ]
    expect(seen()).toEqual([2, true])
    for (const square of [1, 9]) towers().removeTower(pieceAt(square).voRole.gid)
    // No time passes before this second look: the gifts must be gone with the removal itself, not
    // at a later tick.
    expect(seen()).toEqual([0, false])
  })

  test.each<[HeroName, boolean[]]>([
    ['sun', [true, false, false, true]],
    ['ox', [true, true, false, false]],
  ])('the %s changes form by its number, and keeps one attack', (name, forms) => {
    stand([[name, 1]])
    const skills = workingSkills(1)
    const seen = forms.map((_, i) => {
      // The first piece stands already, so later rounds add squares 2, 3 and 4, and the form at
      // index i belongs to a board of i + 1 pieces. The sun is transformed at one and four, the ox
      // at one and two.
      if (i) build(1, idOf(name), i + 1)
      expect(workingSkills(1)).toBe(skills)
      return isTransformed(1)
    })
    expect(seen).toEqual(forms)
  })

  test('the phantom haunts only from a marked square', () => {
    stand([
      ['phantom', 8],
      ['phantom', 9],
    ])
    // Both pieces are the same hero, so the one clock more on square 8 is owed to the square
    // alone.
    expect(workingSkills(8) - workingSkills(9)).toBe(1)
  })

  test('a rune is collected by a sage that comes to stand under it', () => {
    stand([['sage', 1]])
    pass(8000)
    const lying = player(1).runePos
    // The rune may have come down on the first sage and be collected already, so lying can be
    // undefined; either way one rune must count in the end.
    if (lying) build(1, idOf('sage'), lying.position)
    expect([player(1).runeNum, player(1).runePos, gainsAt(1)[0]]).toEqual([1, undefined, 25])
  })

  test('a sage who comes later has what the runes have brought so far', () => {
    stand([['sage', 1]])
    // Sets the counter by hand: two runes at 25 percent give 50 attack, and two sages at 8 give 16
    // speed.
    player(1).runeNum = 2
    build(1, idOf('sage'), 2)
    expect(gainsAt(2)).toEqual([50, 16])
  })

  test('a doctor hangs gourds once, and gains under one', () => {
    stand([['koala', 1]])
    pass(11_000)
    const hung = player(1).m_heroGourdList.map(gourd => gourd.position)
    pass(11_000)
    // A second round of 11 seconds must hang no more, so the count equals the gourds of the first
    // round.
    expect(player(1).gourdNum).toBe(hung.length)
    build(1, idOf('koala'), hung[0])
    expect(gainsAt(hung[0])[0]).toBe(90)
  })
})

test('a hen who finds the board full hatches as soon as a square is free', () => {
  // The hen stands on square 1 and elves on the other fourteen, so there is no room for anything
  // to hatch.
  stand(Array.from({ length: 15 }, (_, i): Piece => [i ? 'elf' : 'hen', i + 1]))
  pass(41_000)
  expect(board()[0]).toBe('1:hen/1')
  towers().removeTower(pieceAt(9).voRole.gid)
  pass(1500)
  // Fifteen pieces again means that the freed square was filled, and square 1 shows the elf that
  // took the hen's place.
  expect([board()[0], board().length]).toEqual(['1:elf/1', 15])
})

test.each([false, true])(
  'what time brings comes here for a player who is away, and for no other (%s)',
  isAway => {
    const names: HeroName[] = ['hen', 'sprout', 'egg']
    startBattle({ deck: names.map(idOf), netMod: NetMod.online })
    // The same wait runs with and without trusteeship, and that flag alone decides whether the
    // pieces of camp 2 change.
    player(2).isTrusteeship = isAway
    const pieces = names.map((name, i) => build(2, idOf(name), i + 1))
    pass(61_000)
    // The pieces were kept from build, so isRemove tells that the very same object has been
    // replaced, whatever stands there now.
    expect(pieces.map(piece => piece.isRemove)).toEqual(names.map(() => isAway))
  },
)

test.each<HeroName>(['princess', 'rabbit'])('the awakened %s reaches the strongest monster', name => {
  stand([[name, 8]], Awakening.second)
  spawn({ hp: 1e6, distance: 600, speed: 0 })
  // Has a hundred times the hit points of the other monster and stands at a different distance; it
  // is enough that it is hit once in ten seconds.
  const { voRole: strongest } = spawn({ hp: 1e8, distance: 200, speed: 0 })
  pass(10_000)
  expect(strongest.hp).toBeLessThan(1e8)
})

test("a lich counts whom he freezes on a partner's path too", () => {
  const { id: heroID, baseAttr: attr } = heroOf('lich')
  startBattle({
    deck: [{ heroID, level: Awakening.second, attr }],
    rows: ROWS,
    fightType: FightType.cooperation,
    campaignId: 821001,
  })
  build(1, heroID, 1)
  spawn({ hp: 1e9, distance: 300, homeaway: Side.away })
  pass(30_000)
  // The monster is on the away path, yet the freeze counts for camp 1, whose lich did it, and not
  // for the partner.
  expect([1, 2].map(camp => player(camp).frozenNum)).toEqual([1, 0])
})

// The boards after a drop tell who wins. Two elves of 2 stars mean that the joker stayed on its
// square and took on the hero it was dropped on; a refused drop leaves both pieces as they were. A
// joker on a statue becomes a second statue, with nothing merged.
describe('a drop', () => {
  // biome-ignore format: a line for each case
  test.each<[string, Piece[], string[]]>([
    ['of the joker copies', [['joker', 1, 2], ['elf', 2, 2]], ['1:elf/2', '2:elf/2']],
    ['of the boxer keeps him', [['boxer', 1], ['boxer', 2]], ['2:boxer/2']],
    ['of the statue is refused', [['statue', 1], ['statue', 2]], ['1:statue/1', '2:statue/1']],
    ['of the joker on the statue is not', [['joker', 1], ['statue', 2]], ['1:statue/1', '2:statue/1']],
  ])('%s', (_, pieces, after) => {
    stand(pieces)
    drag(1, 2)
    expect(board()).toEqual(after)
  })

  test('of a dumpling feeds, and pays', () => {
    stand([
      ['dumpling', 1],
      ['tiger', 2],
    ])
    const energy = player(1).sp
    drag(1, 2)
    expect(board().join()).toMatch(/^2:tiger\/[23]$/)
    expect([gainsAt(2)[0], player(1).sp > energy]).toEqual([15, true])
  })

  test.each<HeroName>(['monkey', 'general', 'pill'])('of a dumpling leaves a %s its form', name => {
    const squares = [1, 2, 3, 4, 5, 6, 7]
    stand([...squares.map((square): Piece => [name, square]), ['dumpling', 15]])
    const transformed = squares.filter(isTransformed)
    for (const square of transformed) {
      // Uses up the dumpling, so a new one goes on 15 for the next round.
      drag(15, square)
      build(1, idOf('dumpling'), 15)
    }
    expect(transformed.length).toBeGreaterThan(1)
    expect(squares.filter(isTransformed)).toEqual(transformed)
  })

  test.each<HeroName>(['pixiu', 'dumpling'])('of a %s on a pixiu brings one ingot, and its energy', name => {
    stand([
      [name, 1],
      ['pixiu', 2],
    ])
    const floating = vi.spyOn(hud, 'floatEnergy')
    // The hud is shared between tests, so the spy must come off even when the check fails.
    onTestFinished(() => floating.mockRestore())
    drag(1, 2)
    expect([player(1).ingotNum, floating.mock.calls]).toEqual([1, [[15]]])
  })

  test.each<[HeroName, number]>([
    ['santa', 3],
    ['hen', 2],
    ['twin', 2],
    ['tiger', 1],
  ])('of two of %s leaves %i pieces', (name, count) => {
    stand([
      [name, 1],
      [name, 2],
    ])
    drag(1, 2)
    expect(board()).toHaveLength(count)
  })

  test.each<[HeroName, number]>([
    ['santa', 3],
    ['twin', 2],
  ])('of %s between two waves brings no less', (name, count) => {
    stand([
      [name, 1],
      [name, 2],
    ])
    // Puts the battle between waves first. The drop must then bring as many pieces as in the test
    // above: 3 for santa, 2 for the twin.
    PveStateControl.getInstance().switchState(BattleState.waveEnd)
    drag(1, 2)
    expect(board()).toHaveLength(count)
  })

  test('of a king on another hero eats it, which strengthens all kings', () => {
    stand(
      [
        ['bigShot', 1, 2],
        ['tiger', 2, 2],
        ['bigShot', 9],
      ],
      4,
    )
    const attack = () => pieceAt(9).voRole.getBaseAttributeByType(1)
    const before = attack()
    drag(1, 2)
    // The eaten tiger counts once in dominateNum, and the king keeps his 2 stars instead of
    // gaining one.
    expect([board(), player(1).dominateNum]).toEqual([['2:bigShot/2', '9:bigShot/1'], 1])
    expect(attack()).toBeGreaterThan(before)
  })

  test('of a king on another hero leaves him what others have given him', () => {
    stand(
      [
        ['bigShot', 1],
        ['dog', 2],
        ['tiger', 15],
      ],
      4,
    )
    const given = gainsAt(1)[0]
    drag(1, 15)
    // Square 15 does not touch the dog on 2, so the 10 percent and the shield must have travelled
    // with the king.
    expect([given, gainsAt(15)[0], !!buffs().checkRoleBuff(BuffType.shield, pieceAt(15))]).toEqual([
      10,
      10,
      true,
    ])
  })

  test('of professors raises a piece below the mean', () => {
    stand([
      ['professor', 1, 3],
      ['professor', 2, 3],
      ['tiger', 3],
    ])
    expect(player(1).m_heroList[0].badgeValue).toBe(6)
    drag(1, 2)
    expect(board()).toContain('3:tiger/2')
    // The badge has the stars of those who are left.
    const left = board().filter(piece => piece.includes('professor')).length
    // One professor of 3 + 1 = 4 stars gives 4; if the merge brought another hero, none is left
    // and the badge shows 0.
    expect(player(1).m_heroList[0].badgeValue).toBe(4 * left)
  })

  test('makes a champion of the boxer at the third merge', () => {
    stand([1, 2, 3, 4].map(square => ['boxer', square]))
    drag(1, 2)
    drag(3, 4)
    expect(isTransformed(4)).toBe(false)
    // Merges add up over both pieces: one behind square 2, one behind 4, and this drop makes
    // three.
    drag(2, 4)
    expect(isTransformed(4)).toBe(true)
  })

  test('of gunners brings experience by their level, that of others none', () => {
    stand([
      ['gunner', 1, 2],
      ['gunner', 2, 2],
      ['tiger', 3],
      ['tiger', 4],
    ])
    drag(1, 2)
    drag(3, 4)
    expect(player(1).artilleryExp.getCueExp()).toBe(6)
  })

  test('wakes another monk for certain', () => {
    stand([1, 2, 3].map(square => ['monk', square]))
    drag(1, 2)
    expect([isTransformed(3), gainsAt(3)[0]]).toEqual([true, 100])
    // A star from equipment leaves him awake.
    raisePieces(1, Object.assign(new CSVSkillEffectTableData(), { p1: 0, p2: 1 }))
    expect([pieceAt(3).voRole.mixData.level, isTransformed(3), gainsAt(3)[0]]).toEqual([2, true, 100])
    // So does one that a boss takes.
    rebuildPiece(pieceAt(3).voRole, { mixLevel: 1 })
    // The piece is back at level 1, and its form and gain have to be carried over to it.
    expect([isTransformed(3), gainsAt(3)[0]]).toEqual([true, 100])
  })

  test('sends all berserkers into a rage that ends', () => {
    stand([1, 2, 3].map(square => ['berserker', square]))
    const forms = [isTransformed(3)]
    // The looks come at 1, 9, 9.2 and 17.4 seconds after the board was built. The rage of arrival
    // has ended by the second look, the drop starts another, and that one has ended by the fourth.
    for (const step of [() => pass(8000), () => drag(1, 2), () => pass(8200)]) {
      step()
      forms.push(isTransformed(3))
    }
    expect([forms, gainsAt(3)]).toEqual([
      [true, false, true, false],
      [0, 0],
    ])
  })

  test('each rage of an awakened berserker counts once, that of his arrival too', () => {
    stand(
      [1, 2, 3].map(square => ['berserker', square]),
      Awakening.second,
    )
    const gains = [gainsAt(3)[0]]
    drag(1, 2)
    gains.push(gainsAt(2)[0], gainsAt(3)[0])
    // One rage gives 13 percent and two give 19: the merged piece is new and has seen one, while
    // the piece on 3 has seen its arrival and the drop.
    expect(gains).toEqual([13, 13, 19])
  })

  test.each<[number, string[]]>([
    [1, ['1:tiger/1', '2:weaver/2']],
    [5, ['1:tiger/2', '2:weaver/5']],
  ])('of the weaver on a star square with level %i swaps', (level, after) => {
    stand([
      ['weaver', 1, 2],
      ['tiger', 2, level],
    ])
    PvePositionBuffControl.getInstance().addPositionBuff(1, 2, idOf('weaver') * 100 + 1)
    build(2, idOf('elf'), 2)
    drag(1, 2)
    // The weaver must end with the higher number of stars: from 2 and 1 both keep their own, from
    // 2 and 5 they trade. The rival's elf on square 2 loses 10 percent attack.
    expect([board(), gainsAt(2, 2)[0]]).toEqual([after, -10])
  })

  test('of a dumpling on a pharaoh still counts when her stars change, and so does her shield', () => {
    stand([
      ['sphinx', 1],
      ['dog', 2],
      ['dumpling', 3],
    ])
    drag(3, 1)
    const fed = gainsAt(1)[0]
    // Seven stars pull the mean of dog and elf to (1 + 7) / 2 = 4, so the pharaoh changes level
    // after she was fed.
    build(1, idOf('elf'), 15, 7)
    pass(200)
    expect([board()[0], gainsAt(1)[0], !!buffs().checkRoleBuff(BuffType.shield, pieceAt(1))]).toEqual([
      '1:sphinx/4',
      fed,
      true,
    ])
  })

  test('of the weaver leaves the champion below her his belt', () => {
    stand([
      ['weaver', 1],
      ['boxer', 2],
      ['boxer', 3],
    ])
    pieceAt(3).voRole.m_beMixNum = 2
    drag(3, 2)
    PvePositionBuffControl.getInstance().addPositionBuff(1, 2, idOf('weaver') * 100 + 1)
    drag(1, 2)
    expect([board(), isTransformed(1)]).toEqual([['1:boxer/1', '2:weaver/2'], true])
  })

  test.each(['plain', 'sage'])('of an awakened monkey, the %s one, keeps the sage', dragged => {
    stand(
      [1, 2, 3, 4, 5, 6].map(square => ['monkey', square]),
      Awakening.second,
    )
    const squares = [1, 2, 3, 4, 5, 6]
    const pair = [squares.find(isTransformed)!, squares.find(square => !isTransformed(square))!]
    // The transformed monkey comes first in pair, so the plain order drops the other one on it,
    // and the reversed order drops it on the other.
    const [to, from] = dragged === 'plain' ? pair : pair.toReversed()
    drag(from, to)
    expect([board().includes(`${to}:monkey/2`), isTransformed(to)]).toEqual([true, true])
  })

  test('of the hexer spares shielded pieces, and curses others', () => {
    const cursed = (rival: HeroName) => {
      stand([
        ['hexer', 1],
        ['hexer', 2],
        ['dog', 3],
      ])
      for (let square = 1; square <= 15; square++) build(2, idOf(rival), square)
      drag(1, 2)
      return towers()
        .getTowerArrayByCamp(2)
        .some(({ voRole }) => gainsAt(voRole.m_voTowerPosition.index, 2)[0] < 0)
    }
    // On a board full of dogs no attack may fall below its base; among elves at least one must.
    expect([cursed('dog'), cursed('elf')]).toEqual([false, true])
  })
})

// A scene is taken from one battle and received in a new one with the same pieces; what the player
// sees must be the same before and after.
describe('a battle that is taken up again', () => {
  /** What its player sees of a deck, besides the board. */
  function deckOf(camp: number) {
    // Clocks are compared as well, so a restored skill must go on from where it was and not start
    // again.
    const { m_heroList, artilleryExp, autoLevelUp, runePos, m_heroGourdList } = player(camp)
    return {
      badges: m_heroList.map(({ badgeValue }) => badgeValue),
      clocks: m_heroList.map(hero => hero.m_voSkillActive.map(skill => skill.getSkillCurrentCDValue())),
      rank: [artilleryExp.getCueLevel(), artilleryExp.getCueExp()],
      autoLevelUp,
      lying: [runePos, ...m_heroGourdList].map(token => token && [token.position, token.boneID]),
    }
  }

  const kill = (): void => void spawn({ hp: 1 }).voRole.reduceHp(1, 1, pieceAt(8).voRole)
  // The first 8 seconds bring a rune, the sage built under it collects it, and 3 more let the
  // clock of the next rune run on.
  const collectRune = (): void => {
    pass(8000)
    const { position } = player(1).runePos!
    build(1, idOf('sage'), position)
    pass(3000)
  }

  test.each<[seen: string, HeroName, happens: () => void]>([
    ['the rank', 'gunner', () => player(1).artilleryExp.addArtilleryExpByExp(20)],
    ['the kills', 'anubis', kill],
    ['the gathered bonus', 'captain', () => drag(8, 9)],
    ['the runes and the clock of the next one', 'sage', collectRune],
    ['a rune that waits', 'sage', () => pass(8000)],
    ['the gourds', 'koala', () => pass(12_000)],
    ['the switch', 'elf', () => player(1).autoLevelUpChange(true)],
  ])('shows %s, with the scene of either client', (_, name, happens) => {
    const pieces: Piece[] = [
      [name, 8],
      [name, 9],
    ]
    stand(pieces)
    const before = deckOf(1)
    happens()
    const seen = deckOf(1)
    // If nothing had changed, a scene that loses the value would pass too.
    expect(seen).not.toEqual(before)
    // The scene is encoded and decoded, so a value that the message has no field for is lost here
    // and shows below. It must be collected before stand replaces the battle.
    const scene = PTCL_T_SceneInfo.encode(PveReconnectControl.getInstance().collectSceneInfo())
    for (const side of [Side.home, Side.away]) {
      stand(pieces, 1, side)
      PveReconnectControl.getInstance().recieveSceneInfo(PTCL_T_SceneInfo.decode(scene))
      // When the new battle is started for the away side, the same deck is found in camp 2.
      expect(deckOf(side === Side.home ? 1 : 2)).toEqual(seen)
    }
  })
})

describe('a restored scene', () => {
  const marksOf = ({
    m_heroBerserkerPositionList: berserkers,
    m_heroVampirerPositionList: vampires,
    m_heroLichKingPositionList: liches,
    m_heroKingsPositionList: kings,
  }: VOBattlePlayer) =>
    [berserkers, vampires, liches, kings].map(marks =>
      marks.map(({ position, boneID }) => [position, boneID]),
    )
  // Takes marks, gains, forms and skills together: a restore that doubles a buff or forgets to
  // switch off a skill shows in one of them.
  const seen = () => ({
    marks: marksOf(player(1)),
    pieces: towers()
      .getTowerArrayByCamp(1)
      .map(piece => [
        piece.voRole.m_voTowerPosition.index,
        gainsAt(piece.voRole.m_voTowerPosition.index),
        isTransformed(piece.voRole.m_voTowerPosition.index),
        piece
          .getskillRefresher()
          .map(clock => [clock.getSkillData().id, clock.enable])
          .sort(),
      ]),
  })
  const restore = () => {
    const scene = PTCL_T_SceneInfo.encode(PveReconnectControl.getInstance().collectSceneInfo())
    // The setup is read before startBattle runs, so it is still that of the running battle. The
    // scene must have been taken by then, because the start throws the old board away.
    startBattle({ ...VOPveControl.getInstance().setup, rows: ROWS, isReconnect: true })
    PveReconnectControl.getInstance().recieveSceneInfo(PTCL_T_SceneInfo.decode(scene))
  }

  test.each<[string, Piece[], () => void]>([
    [
      'what a drummer has taught',
      [
        ['drummer', 1],
        ['drummer', 2],
        ['elf', 3],
      ],
      () => drag(1, 2),
    ],
    [
      'who is a demon',
      [
        ['pill', 1],
        ['pill', 2],
        ['pill', 3],
        ['pill', 4],
      ],
      () => {},
    ],
    [
      'who rains no stars',
      [
        ['weaver', 1],
        ['elf', 2],
      ],
      () => {},
    ],
    [
      'who is champion',
      [
        ['boxer', 1],
        ['boxer', 2],
      ],
      () => drag(1, 2),
    ],
    [
      'the rage of berserkers',
      [
        ['berserker', 6],
        ['elf', 2],
      ],
      () => {},
    ],
    [
      'the marks of those who have left',
      [
        ['bigShot', 3],
        ['lich', 2],
        ['berserker', 6],
        ['phantom', 8],
      ],
      () => {
        // The pieces go but their marks stay on the board, so the scene has to carry marks without
        // owners.
        for (const square of [2, 3, 6, 8]) towers().removeTower(pieceAt(square).voRole.gid)
      },
    ],
  ])('knows %s, also the second time', (_, pieces, happens) => {
    stand(pieces, Awakening.second)
    happens()
    const before = seen()
    // The second round restores from a battle that was itself restored, which shows what gets lost
    // or added twice on the way.
    for (let time = 0; time < 2; time++) {
      restore()
      expect(seen()).toEqual(before)
    }
    // Boards that are equal now may still drift apart if a clock or a lifetime was not carried
    // over. So nine more seconds are played and compared with a battle that was not restored.
    pass(9000)
    const after = seen()
    stand(pieces, Awakening.second)
    happens()
    pass(9000)
    expect(after).toEqual(seen())
  })

  test('leaves a charge to the rabbit that gave it, not to the next one on its square', () => {
    stand([['rabbit', 8]], Awakening.second)
    const target = spawn({ hp: 1e9, distance: 300, speed: 0 })
    // The default is evaluated at each call and finds the first monster of the current battle,
    // since target belongs to the old one after a restore.
    const chargeOn = (monster = monsters().getMonsterVectorByType()[0]) =>
      buffs().checkRoleBuff(BuffType.skillOnLeaving, monster)?.[0]
    until(() => !!chargeOn(target))
    restore()
    expect(chargeOn()?.source).toBe(pieceAt(8).voRole)
    towers().removeTower(pieceAt(8).voRole.gid)
    build(1, idOf('rabbit'), 8)
    restore()
    expect(chargeOn()?.source).toMatchObject({ heroID: idOf('rabbit') })
    // The source still names a rabbit, but must not be the one that now stands on the same square.
    expect(chargeOn()?.source).not.toBe(pieceAt(8).voRole)
  })

  test.each<[mark: string, HeroName, type: number]>([
    ['is charged', 'rabbit', BuffType.skillOnLeaving],
    ['bears a seal that is about to burst', 'vampire', BuffType.damageTaken],
  ])('waits until a monster that %s and has fallen has struck its neighbour', (_, name, type) => {
    stand([[name, 8]], Awakening.second)
    // Both stand at one place, so that what bursts on one can reach the other.
    const field = [1, 2].map(() => spawn({ hp: 1e9, distance: 300, speed: 0 }))
    const markOn = (one: BOMonster) => buffs().checkRoleBuff(type, one)?.[0]
    until(() => field.some(markOn))
    // Stops the piece, so that a later loss of the neighbour comes from the mark and not from a
    // new attack.
    pieceAt(8).setAllSkillEnable(false)
    // An unmarked monster counts as 1000 and is passed over; the wait ends when a mark has less
    // than 200 ms left.
    until(() => field.some(one => (markOn(one)?.lifetime ?? 1000) < 200))
    const [marked, neighbour] = [true, false].map(is => field.find(one => !!markOn(one) === is)!.voRole)
    const { hp } = neighbour
    const reconnect = PveReconnectControl.getInstance()
    expect(reconnect.isSettled).toBe(true)
    monsters().setMonsterHpByGid(marked.gid, 0, 1e9, true, 0, 0)
    // Right after the fall the blow is still to come, so isSettled is false while the neighbour
    // has what it had before.
    expect([reconnect.isSettled, neighbour.hp]).toEqual([false, hp])
    until(() => reconnect.isSettled)
    expect(neighbour.hp).toBeLessThan(hp)
  })
})

describe('in time', () => {
  test('the pharaoh takes the mean level, a half going up', () => {
    stand([
      ['sphinx', 1],
      ['elf', 2, 2],
      ['elf', 3, 3],
    ])
    // The mean (2 + 3) / 2 = 2.5 goes up to 3. The elf with 3 stars then equals the pharaoh and
    // gains 10 percent; the one with 2 does not.
    expect([board()[0], gainsAt(3)[0], gainsAt(2)[0]]).toEqual(['1:sphinx/3', 10, 0])
  })

  test.each([
    [1, [1, 2]],
    [4, undefined],
  ])('robots merge two pharaohs only while that costs no star: at a mean of %i', (mean, pair) => {
    stand([
      ['sphinx', 1],
      ['sphinx', 2],
      ['elf', 3, mean],
    ])
    // pairToMix gives the two squares, or undefined when nothing should merge. The level of the
    // lone elf sets the mean, so it alone decides between the two cases.
    expect(pairToMix(player(1))).toEqual(pair)
  })

  test('the pharaoh follows a piece that was built just before a scene was taken', () => {
    stand([
      ['sphinx', 1],
      ['elf', 2],
    ])
    build(1, idOf('elf'), 3, 5)
    // No time passes between build and scene, so the pharaoh may not have followed yet. The new
    // battle has to get her to (1 + 5) / 2 = 3 by itself.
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
      // Each entry is the length of one attack: its first step gives 33, and a further step takes
      // the last entry off and puts it back 33 longer.
      if (state === TowerState.attack) attacks.push(before === state ? attacks.pop()! + 33 : 33)
      before = state
    }
    // Expects two movements in 12 seconds, at least 5 seconds apart. An attack needs 13 steps, 429
    // ms, to pass 400; the last one is left out, since the end of the loop may have cut it short.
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
    // damageTotal belongs to the egg's entry in the deck. It must go on rising while the dragon
    // fights, or his damage would be missing from it.
    const told = egg.damageTotal
    pass(3000)
    const asDragon = harm()
    expect([board(), asDragon > asEgg, egg.damageTotal > told]).toEqual([[`8:dragon/${stars}`], true, true])
    // The level is bought for the egg, yet it is the dragon on the board that must deal over a
    // tenth more.
    levelUp()
    expect(harm()).toBeGreaterThan(1.1 * asDragon)
  })

  test('an egg leaves what others have given it to its dragon', () => {
    stand([
      ['egg', 1],
      ['dog', 2],
    ])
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
    until(() => pieceAt(1).voRole.heroID !== heroID)
    // The deck holds the egg alone, so the dragon has no entry of its own from which the meteor
    // could come.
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
    rebuildPiece(pieceAt(1).voRole, { mixLevel: 2 })
    drag(3, 2)
    expect(board()).toEqual(['1:sprout/2', '2:sprout/2'])
    // Eleven seconds are too short for a clock that started anew, as the first fifty brought no
    // star of their own; added to those they are enough.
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
    // The king needs a victim on 9, while the frog needs that square free.
    if (type === 'merge') build(1, idOf('elf'), 9)
    pass(3000)
    const clockAt = (square: number) => pieceAt(square).getSkillRefreshByID(nova)!.getSkillCurrentCDValue()
    // Read before the action. No time passes until the second look, so the two clocks must match
    // exactly.
    const waited = clockAt(1)
    PlayerActions.getInstance().act({ type, camp: 1, from: 1, to: 9 })
    expect([board(), clockAt(9)]).toEqual([[`9:${name}/1`], waited])
  })

  test('a hen keeps her egg while the board is full', () => {
    stand([['hen', 1], ...Array.from({ length: 14 }, (_, i): Piece => ['elf', i + 2])])
    pass(31_000)
    expect(pieceAt(1).voRole.m_summonNum).toBe(1)
    towers().removeTower(pieceAt(15).voRole.gid)
    pass(31_000)
    // Once square 15 is free the waiting egg goes there as an elf of one star, and the counter
    // falls back to 0.
    expect([pieceAt(1).voRole.m_summonNum, board()[14]]).toEqual([0, '15:elf/1'])
  })

  test.each([3, 1])('a recycled general of level %i returns in his other form', level => {
    stand([['general', 1, level]])
    const wasReading = isTransformed(1)
    PlayerActions.getInstance().act({ type: 'recycle', camp: 1, square: 1 })
    pass(200)
    // Level 3 comes back as 2; level 1 would become 0 and is held at 1. The old form had to be
    // read before the recycling, which turns it over.
    expect([board(), isTransformed(1)]).toEqual([[`1:general/${Math.max(1, level - 1)}`], !wasReading])
  })

  test('the automatic level-up finishes one level before it begins the next', () => {
    stand([['duck', 1]])
    const { checkSkill } = VOPveHeroWeaponControl.prototype
    const reached: number[] = []
    // checkSkill is replaced on the prototype, which all instances share, so it must be put back
    // for later tests.
    onTestFinished(() => void Object.assign(VOPveHeroWeaponControl.prototype, { checkSkill }))
    // Notes the level at the time of the call. With energy for several levels at once, the notes
    // must still begin 2, 3, 4.
    VOPveHeroWeaponControl.prototype.checkSkill = ({ level }) => void reached.push(level)
    player(1).autoLevelUpChange(true)
    player(1).spChange(2000, 0, 0)
    pass(1000)
    expect(reached.slice(0, 3)).toEqual([2, 3, 4])
  })

  test('nobody takes the square of a general who comes back to it', () => {
    stand(Array.from({ length: 15 }, (_, i): Piece => [i ? 'elf' : 'general', i + 1]))
    const squares = () => board().map(piece => piece.split('/')[0])
    const before = squares()
    player(1).setSP(10_000)
    PlayerActions.getInstance().act({ type: 'recycle', camp: 1, square: 1 })
    // Follows at once, before the general is back. It must find no free square and take no energy,
    // so sp stays at 10,000.
    PlayerActions.getInstance().act({ type: 'summon', camp: 1 })
    pass(200)
    expect([squares(), player(1).sp]).toEqual([before, 10_000])
  })

  test('what the smith gathers has a limit, and never reaches the rival', () => {
    stand(Array.from({ length: 14 }, (_, i): Piece => ['smith', i + 1]))
    // Reads the gathered bonus from attribute 11 of a fresh elf on the last free square: 24 with
    // fourteen smiths, and 0 for the rival.
    const bonusOf = (camp: number) => build(camp, idOf('elf'), 15).voRole.getCurrentAttributeByType(11)
    expect([bonusOf(1), bonusOf(2)]).toEqual([24, 0])
  })

  test('in co-op the badge of the imp tells by how much he slows all monsters', () => {
    stand([['hexer', 1]], Awakening.first)
    // stand has no parameter for the fight type, so it serves to make the setup, which this second
    // start takes over. The board of the first battle is gone, hence the build below.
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
    // Replaced before stand, so that the first badge updates are seen too; updates for other
    // heroes are ignored.
    hud.updateHeroIconFunctionData = (_, heroId, value) => heroId === idOf('hunter') && shown.push(value)
    onTestFinished(() => void Object.assign(hud, { updateHeroIconFunctionData }))
    stand([['hunter', 8, 5]])
    const skillOf = () => pieceAt(8).voRole.getNormalSkillTableData()?.id
    const before = skillOf()
    const harmToOne = () => {
      const { voRole: monster } = spawn({ hp: 1000_000, speed: 1, distance: 320 })
      pass(5000)
      const harm = 1000_000 - monster.hp
      // Takes the rest of the hit points in one blow, so that the next measurement begins without
      // this monster.
      monster.reduceHp(monster.hp, 1, pieceAt(8).voRole)
      pass(1000)
      return harm
    }
    const atFirst = harmToOne()
    // Fills up to 84 kills, whatever the first measurement has brought already.
    while (player(1).killValue < 84) spawn({ hp: 1 }).voRole.reduceHp(1, 1, pieceAt(8).voRole)
    pass(2000)
    // The badge shows 40 where the counter stands at 84, so it is not the plain count. The changed
    // skill id tells that the arrows are new.
    expect([player(1).killValue, shown.at(-1), skillOf() === before]).toEqual([84, 40, false])
    // Arrows that explode must not be weaker where a boss stands alone.
    expect(harmToOne()).toBeGreaterThan(1.3 * atFirst)
  })

  test('a camp has the spirits of its own kills', () => {
    stand([['pill', 8]])
    // The second argument is the camp that kills, here the same as the side of the monster: one
    // for camp 1, two for camp 2.
    for (const homeaway of [1, 2, 2]) spawn({ hp: 1, homeaway }).voRole.reduceHp(1, homeaway)
    pass(100)
    expect([player(1).spiritNum, player(2).spiritNum]).toEqual([1, 2])
  })
})

describe('a hit', () => {
  type Counts = Partial<Pick<ReturnType<typeof player>, 'killValue' | 'ingotNum' | 'loveNum' | 'combosNum'>>

  // biome-ignore format: a line for each case
  test.each<[HeroName, level: number, others: Piece[], Counts, percent: number]>([
    ['boxer', 1, [], { killValue: 59 }, 100],
    ['boxer', 1, [], { killValue: 60 }, 125],
    ['pixiu', 1, [], { ingotNum: 30 }, 180],
    ['cupid', 1, [], { loveNum: 10 }, 120],
    ['drummer', 1, [['elf', 1, 4], ['elf', 2, 3]], {}, 116],
    ['fox', 4, [['fox', 1, 2]], {}, 112],
    ['fox', 10, [], { combosNum: 20 }, 160],
    ['statue', 10, [['statue', 1, 3]], {}, 125],
    ['owl', 10, [], {}, 112],
  ])('of %s at level %i beside %j with %j deals %d percent', (name, level, others, counts, percent) => {
    stand([[name, 8, 4], ...others], level)
    // Damage is rounded down, so it must be large to tell a percent.
    pieceAt(8).voRole.extStorngData.push({ arrtibuteStruct: { paramAttribute: 1, paramMult: 0, paramAbs: 10_000 } })
    // Set after the building and just before the hit. The boxer shows the edge: 59 kills leave 100
    // percent, 60 give 125.
    Object.assign(player(1), counts)
    // With 10,000 attack added, rounding a hit down costs less than 0.01 percent, far inside the
    // one percent allowed.
    expect(Math.abs(firstHit() - percent)).toBeLessThan(1)
  })
})

test('the owl strikes as often as her page says: aiming is a part of her interval', () => {
  const swing = 180
  stand([['owl', 8]])
  const { voRole: monster } = spawn({ hp: 1000_000 })
  const hits: number[] = []
  // hp holds the value from before the step and is renewed at its end, so a loss is noted once, to
  // the nearest 33 ms.
  for (let [ms, hp] = [0, monster.hp]; hits.length < 3; ms += 33, hp = monster.hp) {
    pass(33)
    if (monster.hp < hp) hits.push(ms)
  }
  const shown = 1000 * heroOf('owl').interval + swing
  // Three hits bound two intervals. Halving their span also halves the error of one step to about
  // 17 ms, well under 50.
  expect(Math.abs((hits[2] - hits[0]) / 2 - shown)).toBeLessThan(50)
})

// percent is measured against the attack on the board. For the arrows, a loveNum of 20 adds 40
// percent, twice what 10 gave above, hence 30 * 1.4 = 42.
test.each<[string, HeroName, act: () => void, percent: number]>([
  ['a shot as it merges away', 'robot', () => drag(8, 9), 400],
  [
    'an arrow from the sky',
    'cupid',
    () =>
      PveSkillEffectControl.getInstance().checkByVORole(
        pieceAt(8).voRole,
        undefined,
        EffectType.loveArrows,
        false,
      ),
    30 * 1.4,
  ],
])('%s is as strong as its hero is on the board', (_, name, act, percent) => {
  stand(
    [
      [name, 8],
      [name, 9],
      ['knight', 7],
    ],
    Awakening.second,
  )
  player(1).loveNum = 20
  // Keeps the pieces from attacking by themselves, so that the damage comes from act.
  for (const piece of towers().getTowerDic().list) piece.setAllSkillEnable(false)
  const { voRole: tower } = pieceAt(8)
  // As equipment does.
  tower.extStorngData.push({ arrtibuteStruct: { paramAttribute: 1, paramMult: 0, paramAbs: 10_000 } })
  // Read before act, because the robot has left square 8 after its drop. The knight in the same
  // row has raised this value, and the blow must carry that too.
  const attack = tower.getCurrentAttributeByType(1)
  const { voRole: monster } = spawn({ hp: 1e9, distance: 300, speed: 0 })
  act()
  until(() => monster.hp < 1e9, 3000)
  expect(Math.abs((100 * (1e9 - monster.hp)) / attack - percent)).toBeLessThan(1)
})

describe('the registry', () => {
  test('leaves a value as it was when an effect makes no number of it', () => {
    class Broken extends AbsSkillEffect<number> {
      check = () => 0 / 0
    }
    onTestFinished(PveSkillEffectControl.standIn(Broken, [EffectType.damageRateByHeroLevel]))
    stand([['duck', 8, 4]])
    // 0 / 0 is NaN; had it been multiplied in, the damage would be no number either, and not 100
    // percent.
    expect(Math.round(firstHit())).toBe(100)
  })

  test('gives the copies of two towers a cool-down each', () => {
    stand([])
    const row = CSVSkillEffectTableData.getData(Row.cooling)
    const [one, other] = [1, 2].map(camp => build(camp, idOf('elf'), 1, 1, 2).voRole)
    // Hands in a fresh clone each time, so the cool-down must be found again through the tower it
    // was copied from.
    const ask = (tower: typeof one) =>
      PveSkillEffectControl.getInstance().check(
        tower.cloneTower(),
        undefined,
        row,
        EffectType.damagePerHeroLevel,
        0,
      )
    // No time passes between the calls: the first tower gets 5, the second its own 5, and the
    // first again 0, as its 1000 ms are not over.
    expect([one, other, one].map(ask)).toEqual([5, 5, 0])
  })

  test('an immune piece keeps its auras when the board changes', () => {
    stand([
      ['king', 1],
      ['elf', 2],
    ])
    const gains = gainsAt(2)
    // The immunity comes when the king's aura is already at work, and the next build must not take
    // that aura away.
    buffs().addBuff(Row.immune, pieceAt(2), undefined, undefined)
    build(1, idOf('elf'), 15)
    expect([gains[0] > 0, gainsAt(2)]).toEqual([true, gains])
  })

  test('buffs raise the element damage that a monster takes', () => {
    stand([])
    const monster = spawn()
    buffs().addBuff(Row.burning, monster, undefined, undefined)
    expect(monster.voRole.getCurrentAttributeByType(MonsterAttribute.elementTaken)).toBe(30)
  })
})

test('battles of random decks end, and the same each time', () => {
  useContent()
  // Seed 1 comes again at the end, after two other battles, so state left over from them would
  // show as a difference.
  const outcomes = [1, 2, 3, 1].map(seed => play(randomDeckBattle(seed), playTricks))
  expect(outcomes.map(({ result }) => result)).not.toContain('undecided')
  expect(outcomes[3]).toEqual(outcomes[0])
})
