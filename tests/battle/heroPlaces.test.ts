/*
 * Checks what pieces give each other by where they stand, and that this goes away or is counted
 * anew when they leave. The tests place pieces by square number on a board of three rows of five,
 * so 5 ends the first row and 6 begins the second. They read the effect back as gains, attributes
 * or the number of working skills. Later tests add time, for runes, gourds and hatching, and play
 * the second camp as a rival, an absent player or a partner.
 */
import { describe, expect, test } from 'vitest'
import { allHeroes, type HeroName } from '../../content/heroes'
import { formations } from '../../content/roster/formations'
import { Awakening } from '../../content/roster/terms'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { NetMod, Side } from '../../src/modules/battle/base/kinds'
import { MonsterAttribute } from '../../src/modules/battle/base/monster/monsterKinds'
import { build, pass, player, startBattle } from './fixture'
import {
  board,
  gainsAt,
  heroOf,
  idOf,
  isTransformed,
  type Piece,
  pieceAt,
  ROWS,
  stand,
  towers,
  workingSkills,
} from './heroBoard'
import { spawn } from './monsters'

// A row names the pieces, the square that is looked at and the pair of gains expected there. Order
// matters in the row with two groups: the hamster on 3 is built last and joins 1, 2 with 4, 5 into
// a single group of five.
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
    // The piece that leaves is built first and removed before the look, so it had its chance to
    // affect the others. Sorting makes the result independent of the order in which the pieces
    // were listed.
    const lookAfter = (pieces: readonly Piece[], leaving?: Piece) => {
      stand(leaving ? [leaving, ...pieces] : pieces, Awakening.second)
      if (leaving) towers().removeTower(pieceAt(leaving[1]).voRole.gid)
      pass(100)
      return pieces
        .map(([, square]) => {
          // Sums of fractions can differ in their last digits with the order of adding, so the
          // values are compared to three places.
          const attributes = [1, 2, 3, 4].map(type => pieceAt(square).voRole.getCurrentAttributeByType(type))
          return [square, ...attributes.map(value => value.toFixed(3)), workingSkills(square)].join()
        })
        .sort()
    }
    for (const [i, name] of names.entries())
      for (const other of names.slice(i)) {
        // Squares 2 and 6 both touch square 1, one beside it and one below, so the pair meets
        // along a row and along a column. The inner loop starts at the hero itself, which also
        // tests a name with its own kind and takes each pair once.
        const pieces: Piece[] = [
          [name, 1],
          [other, 2],
          [name, 6],
        ]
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
    // The elf of the second camp is there to show the other half of the timekeeper's effect: his
    // own side gains 12, while the rival loses 4. Both must return to 0 when he goes.
    build(2, idOf('elf'), 1)
    expect([gainsAt(1), gainsAt(1, 2)]).toEqual([
      [30, 12],
      [0, -4],
    ])
    for (const square of [2, 3]) towers().removeTower(pieceAt(square).voRole.gid)
    expect([gainsAt(1), gainsAt(1, 2)]).toEqual([
      [0, 0],
      [0, 0],
    ])
  })

  test("nobody gains or loses by how far a rival's same hero has come", () => {
    // Everything but the rival's level is the same in the two battles compared, including the
    // rival's piece of three stars. A difference on square 7 could then only come from reading the
    // wrong player's hero.
    const lookBeside = (hero: (typeof allHeroes)[number], level: number, rivalLevel: number) => {
      const deckAt = (level: number) => [{ heroID: hero.id, level, attr: hero.baseAttr }]
      startBattle({ deck: deckAt(level), otherDeck: deckAt(rivalLevel), rows: ROWS })
      build(2, hero.id, 1, 3)
      for (const square of [1, 2, 6, 7]) build(1, hero.id, square, 3)
      pass(100)
      return [1, 2, 3, 4].map(type => pieceAt(7).voRole.getCurrentAttributeByType(type))
    }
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
    // Three sages bring 24, as in the table above, so one left alone brings 8. Keeping the old
    // count of two would leave 16.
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
    // Both effects are read through a function because they are wanted twice: while the unicorn
    // and the lich stand, and directly after they are removed, with no time passed between.
    const seen = () => [
      gainsAt(15)[0],
      monster.getCurrentAttributeByType(MonsterAttribute.speed) < monster.speed,
    ]
    expect(seen()).toEqual([2, true])
    for (const square of [1, 9]) towers().removeTower(pieceAt(square).voRole.gid)
    expect(seen()).toEqual([0, false])
  })

  test.each<[HeroName, boolean[]]>([
    ['sun', [true, false, false, true]],
    ['ox', [true, true, false, false]],
  ])('the %s changes form by its number, and keeps one attack', (name, forms) => {
    stand([[name, 1]])
    const skills = workingSkills(1)
    // The first form is read with one piece on the board, and each later turn adds one more. The
    // sun is therefore transformed with one and with four pieces, the ox with one and with two.
    // The count of working skills must stay level, or both forms would strike at once.
    const seen = forms.map((_, i) => {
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
    // Two phantoms of equal standing differ only in their squares, so the one skill more on square
    // 8 is the haunting.
    expect(workingSkills(8) - workingSkills(9)).toBe(1)
  })

  test('a rune is collected by a sage that comes to stand under it', () => {
    stand([['sage', 1]])
    pass(8000)
    const lying = player(1).runePos
    // The rune may land on the sage's own square and be gathered at once, in which case nothing is
    // lying and nothing is built. Either way one rune is counted, worth 25.
    if (lying) build(1, idOf('sage'), lying.position)
    expect([player(1).runeNum, player(1).runePos, gainsAt(1)[0]]).toEqual([1, undefined, 25])
  })

  test('a sage who comes later has what the runes have brought so far', () => {
    stand([['sage', 1]])
    // The count is set by hand before the second sage comes. He must have 2 × 25 = 50 from the
    // runes at once, and 2 × 8 = 16 because two sages stand.
    player(1).runeNum = 2
    build(1, idOf('sage'), 2)
    expect(gainsAt(2)).toEqual([50, 16])
  })

  test('a doctor hangs gourds once, and gains under one', () => {
    stand([['koala', 1]])
    pass(11_000)
    const hung = player(1).m_heroGourdList.map(gourd => gourd.position)
    pass(11_000)
    // The second wait gives the doctor time to hang more. The count must still equal the number
    // hung in the first 11 seconds.
    expect(player(1).gourdNum).toBe(hung.length)
    build(1, idOf('koala'), hung[0])
    expect(gainsAt(hung[0])[0]).toBe(90)
  })
})

test('a hen who finds the board full hatches as soon as a square is free', () => {
  stand(Array.from({ length: 15 }, (_, i): Piece => [i ? 'elf' : 'hen', i + 1]))
  pass(41_000)
  expect(board()[0]).toBe('1:hen/1')
  towers().removeTower(pieceAt(9).voRole.gid)
  // This wait is far shorter than the 41 seconds before it, so a hen who began her time again
  // would not be done. Fourteen pieces were left after the removal; fifteen show that the hatching
  // also filled a free square, besides turning the hen herself into an elf.
  pass(1500)
  expect([board()[0], board().length]).toEqual(['1:elf/1', 15])
})

test.each([false, true])(
  'what time brings comes here for a player who is away, and for no other (%s)',
  isAway => {
    const names: HeroName[] = ['hen', 'sprout', 'egg']
    startBattle({ deck: names.map(idOf), netMod: NetMod.online })
    player(2).isTrusteeship = isAway
    // The pieces themselves are kept, not their squares, because isRemove on the old object tells
    // whether time has replaced it.
    const pieces = names.map((name, i) => build(2, idOf(name), i + 1))
    pass(61_000)
    expect(pieces.map(piece => piece.isRemove)).toEqual(names.map(() => isAway))
  },
)

test.each<HeroName>(['princess', 'rabbit'])('the awakened %s reaches the strongest monster', name => {
  stand([[name, 8]], Awakening.second)
  spawn({ hp: 1e6, distance: 600, speed: 0 })
  // Strength and place are set apart: the weaker monster stands at distance 600 and the one with a
  // hundred times its hp at 200. Neither moves, so any loss of hp on the second means that she
  // reached it there.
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
  // The monster walks on the away side while the lich belongs to the first camp. The freezing must
  // be counted for the owner of the lich and not for the side of the path.
  spawn({ hp: 1e9, distance: 300, homeaway: Side.away })
  pass(30_000)
  expect([1, 2].map(camp => player(camp).frozenNum)).toEqual([1, 0])
})
