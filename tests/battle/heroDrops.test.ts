/*
 * Drops one piece on another and checks what becomes of the two, of the rest of the board and of
 * the player's counters. The tests build a position with stand, act through drag and read the
 * result after the 200 ms that drag lets pass. Where the outcome is not fixed, a test counts
 * pieces or accepts several results instead of naming one.
 */
import { describe, expect, onTestFinished, test, vi } from 'vitest'
import type { HeroName } from '../../content/heroes'
import { Awakening } from '../../content/roster/terms'
import { BuffType } from '../../src/modules/battle/base/buff/buffTypes'
import { PvePositionBuffControl } from '../../src/modules/battle/base/buff/PvePositionBuffControl'
import { BattleState } from '../../src/modules/battle/base/kinds'
import { hud } from '../../src/modules/battle/base/seams/hud'
import { raisePieces, rebuildPiece } from '../../src/modules/battle/base/skilleffect/pieces'
import { PveStateControl } from '../../src/modules/battle/base/state/PveStateControl'
import { CSVSkillEffectTableData } from '../../src/staticdata/skills'
import { build, pass, player } from './fixture'
import {
  board,
  buffs,
  drag,
  gainsAt,
  idOf,
  isTransformed,
  type Piece,
  pieceAt,
  stand,
  towers,
} from './heroBoard'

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
    // Read before the drop, because the payment is told only by the difference.
    const energy = player(1).sp
    drag(1, 2)
    expect(board().join()).toMatch(/^2:tiger\/[23]$/)
    expect([gainsAt(2)[0], player(1).sp > energy]).toEqual([20, true])
  })

  test.each<HeroName>(['monkey', 'general', 'pill'])('of a dumpling leaves a %s its form', name => {
    const squares = [1, 2, 3, 4, 5, 6, 7]
    stand([...squares.map((square): Piece => [name, square]), ['dumpling', 15]])
    // Which squares are transformed is asked of the battle, not assumed, and compared again after
    // the feeding.
    const transformed = squares.filter(isTransformed)
    for (const square of transformed) {
      // The dumpling on 15 is used up by the drop, so a new one is built for the next square.
      drag(15, square)
      build(1, idOf('dumpling'), 15)
    }
    // With nobody transformed the loop would feed no piece and the last check would prove nothing.
    expect(transformed.length).toBeGreaterThan(1)
    expect(squares.filter(isTransformed)).toEqual(transformed)
  })

  test.each<HeroName>(['pixiu', 'dumpling'])('of a %s on a pixiu brings one ingot, and its energy', name => {
    stand([
      [name, 1],
      ['pixiu', 2],
    ])
    const floating = vi.spyOn(hud, 'floatEnergy')
    onTestFinished(() => floating.mockRestore())
    drag(1, 2)
    // Exactly one call with the one argument 15; a second payment would add an entry.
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
    // The state is switched before the drop, so the extra pieces have to come while the battle is
    // in waveEnd.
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
    // Takes the base attack, because gainsAt divides by this value and would not show that it has
    // grown.
    const attack = () => pieceAt(9).voRole.getBaseAttributeByType(1)
    const before = attack()
    drag(1, 2)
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
    // The king on 1 had his 10 percent from the dog beside him. Square 15 does not touch the dog,
    // so the 10 there can only have come along with him.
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
    // Two professors of 3 stars each make 6.
    expect(player(1).m_heroList[0].badgeValue).toBe(6)
    drag(1, 2)
    expect(board()).toContain('3:tiger/2')
    // The badge has the stars of those who are left.
    const left = board().filter(piece => piece.includes('professor')).length
    // The merged piece has 3 + 1 = 4 stars: the badge is 4 if it is a professor again, and 0 if
    // another hero came of the merge.
    expect(player(1).m_heroList[0].badgeValue).toBe(4 * left)
  })

  test('makes a champion of the boxer at the third merge', () => {
    stand([1, 2, 3, 4].map(square => ['boxer', square]))
    drag(1, 2)
    drag(3, 4)
    expect(isTransformed(4)).toBe(false)
    // Squares 2 and 4 have one merge behind them each, and joining the two makes the third.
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
    // Read after both drops, so the pair of tigers would show if it added anything to the 6.
    expect(player(1).artilleryExp.getCueExp()).toBe(6)
  })

  test('wakes another monk for certain', () => {
    stand([1, 2, 3].map(square => ['monk', square]))
    drag(1, 2)
    expect([isTransformed(3), gainsAt(3)[0]]).toEqual([true, 100])
    // A star from equipment leaves him awake.
    raisePieces(1, Object.assign(new CSVSkillEffectTableData(), { p1: 0, p2: 1 }))
    // The piece goes from level 1 to 2 and must keep both its form and the 100 percent.
    expect([pieceAt(3).voRole.mixData.level, isTransformed(3), gainsAt(3)[0]]).toEqual([2, true, 100])
    // So does one that a boss takes.
    rebuildPiece(pieceAt(3).voRole, { mixLevel: 1 })
    expect([isTransformed(3), gainsAt(3)[0]]).toEqual([true, 100])
  })

  test('sends all berserkers into a rage that ends', () => {
    stand([1, 2, 3].map(square => ['berserker', square]))
    const forms = [isTransformed(3)]
    // With the second that stand lets pass, 9 seconds are gone after the first step and the rage
    // of arrival is over. The drop starts a new one, which has ended when another 8.2 seconds are
    // gone.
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
    // Square 2 holds a new piece that has seen one rage, 13 percent; the piece on 3 has seen two,
    // its arrival and this drop, 19 percent.
    gains.push(gainsAt(2)[0], gainsAt(3)[0])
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
    // The weaver ends with the higher number of stars. Against a tiger of level 1 both keep their
    // own, 2 and 1; against level 5 they trade, so the tiger is left with 2. The rival's elf on
    // the same square loses 10 percent attack.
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
    // The dog has 1 star and the new elf 7, so the mean is (1 + 7) / 2 = 4, and the pharaoh goes
    // to 4 stars.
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
    // Counts as two earlier merges, so that the next drop is the third one, which makes the
    // champion.
    pieceAt(3).voRole.m_beMixNum = 2
    drag(3, 2)
    PvePositionBuffControl.getInstance().addPositionBuff(1, 2, idOf('weaver') * 100 + 1)
    drag(1, 2)
    // Before the swap the weaver has 1 star and the champion 2; they trade these, and the belt
    // stays with the boxer.
    expect([board(), isTransformed(1)]).toEqual([['1:boxer/1', '2:weaver/2'], true])
  })

  test.each(['plain', 'sage'])('of an awakened monkey, the %s one, keeps the sage', dragged => {
    stand(
      [1, 2, 3, 4, 5, 6].map(square => ['monkey', square]),
      Awakening.second,
    )
    const squares = [1, 2, 3, 4, 5, 6]
    const pair = [squares.find(isTransformed)!, squares.find(square => !isTransformed(square))!]
    // pair holds the sage first. As it stands, the plain monkey is dropped on the sage; reversed,
    // the sage is dropped on the plain one.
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
    // Among fifteen dogs nobody may end below his base attack; among fifteen elves at least one
    // must.
    expect([cursed('dog'), cursed('elf')]).toEqual([false, true])
  })
})
