/*
 * Takes a scene from a running battle, loads it into a fresh one and checks that the player finds
 * everything as it was. Scenes are encoded and decoded on the way, so only what the protocol
 * carries can survive. A snapshot of plain values is taken before and after, because the objects
 * of the old battle are replaced by the restore. The last test looks at the other end: when a
 * battle is settled enough for a scene to be taken.
 */
import { describe, expect, test } from 'vitest'
import type { HeroName } from '../../content/heroes'
import { Awakening } from '../../content/roster/terms'
import { BuffType } from '../../src/modules/battle/base/buff/buffTypes'
import { Side } from '../../src/modules/battle/base/kinds'
import type { BOMonster } from '../../src/modules/battle/base/monster/BOMonster'
import { PveReconnectControl } from '../../src/modules/battle/base/net/PveReconnectControl'
import type { VOBattlePlayer } from '../../src/modules/battle/base/vos/VOBattlePlayer'
import { VOPveControl } from '../../src/modules/battle/base/vos/VOPveControl'
import { PTCL_T_SceneInfo } from '../../src/modules/protocol/fight'
import { build, pass, player, startBattle, until } from './fixture'
import {
  buffs,
  drag,
  gainsAt,
  idOf,
  isTransformed,
  type Piece,
  pieceAt,
  ROWS,
  stand,
  towers,
} from './heroBoard'
import { monsters, spawn } from './monsters'

describe('a battle that is taken up again', () => {
  /** What its player sees of a deck, besides the board. */
  function deckOf(camp: number) {
    // Everything is reduced to plain numbers and flags, so that decks of different battles and
    // camps can be compared by value. Where no rune lies, the entry stays undefined, which tells
    // an absent rune from one on a square.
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
  // After 8 seconds a rune must be lying free, or the read of its position throws. The 3 seconds
  // after the sage collects it let the clock of the next rune move, so a restore that reset that
  // clock would be noticed.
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
    // This guards the test itself: if the event changed nothing, the comparisons below would hold
    // even for a restore that did nothing.
    expect(seen).not.toEqual(before)
    const scene = PTCL_T_SceneInfo.encode(PveReconnectControl.getInstance().collectSceneInfo())
    for (const side of [Side.home, Side.away]) {
      // One scene is read by both clients. On the away side the board is set up from the other
      // seat, so the deck that was the first camp's is looked for in camp 2.
      stand(pieces, 1, side)
      PveReconnectControl.getInstance().recieveSceneInfo(PTCL_T_SceneInfo.decode(scene))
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
  // The clocks are sorted because their order within a piece may differ after a restore. Only
  // which skills there are and whether each is switched on must agree.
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
    // The setup of the current battle is used again, with the reconnect flag added, so decks and
    // levels match the scene that is about to be loaded. The scene is collected first, since
    // starting anew replaces the battle it describes.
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
        // The four marked heroes leave before the scene is taken, so their marks can come only
        // from the scene and not from pieces that stand there.
        for (const square of [2, 3, 6, 8]) towers().removeTower(pieceAt(square).voRole.gid)
      },
    ],
  ])('knows %s, also the second time', (_, pieces, happens) => {
    stand(pieces, Awakening.second)
    happens()
    const before = seen()
    // The second round takes its scene from a battle that was itself restored. Something that was
    // shown rightly but not stored in full would be lost there.
    for (let time = 0; time < 2; time++) {
      restore()
      expect(seen()).toEqual(before)
    }
    pass(9000)
    const after = seen()
    // The same board is built again and left to run without interruption. A restored battle must
    // look like it after 9 seconds, which catches states that agree at first and drift apart
    // later.
    stand(pieces, Awakening.second)
    happens()
    pass(9000)
    expect(after).toEqual(seen())
  })

  test('leaves a charge to the rabbit that gave it, not to the next one on its square', () => {
    stand([['rabbit', 8]], Awakening.second)
    const target = spawn({ hp: 1e9, distance: 300, speed: 0 })
    // By default the monster is looked up afresh, since a restore replaces the object that target
    // refers to. A missing charge gives undefined, so the callers can wait for it or read on with
    // care.
    const chargeOn = (monster = monsters().getMonsterVectorByType()[0]) =>
      buffs().checkRoleBuff(BuffType.skillOnLeaving, monster)?.[0]
    until(() => !!chargeOn(target))
    restore()
    // While the giver still stands, the restored charge must point to the very piece on the
    // square, not to a mere likeness.
    expect(chargeOn()?.source).toBe(pieceAt(8).voRole)
    towers().removeTower(pieceAt(8).voRole.gid)
    build(1, idOf('rabbit'), 8)
    // The rabbit now on square 8 is of the same kind but gave no charge. After this restore the
    // source must still be a rabbit, yet another object than the one on the board.
    restore()
    expect(chargeOn()?.source).toMatchObject({ heroID: idOf('rabbit') })
    expect(chargeOn()?.source).not.toBe(pieceAt(8).voRole)
  })

  test.each<[mark: string, HeroName, type: number]>([
    ['is charged', 'rabbit', BuffType.skillOnLeaving],
    ['bears a seal that is about to burst', 'vampire', BuffType.damageTaken],
  ])('waits until a monster that %s and has fallen has struck its neighbour', (_, name, type) => {
    stand([[name, 8]], Awakening.second)
    const field = [1, 2].map(() => spawn({ hp: 1e9, distance: 300, speed: 0 }))
    const markOn = (one: BOMonster) => buffs().checkRoleBuff(type, one)?.[0]
    until(() => field.some(markOn))
    // With its skills off the hero can neither renew the mark nor strike the neighbour, so the
    // harm measured later comes from the mark.
    pieceAt(8).setAllSkillEnable(false)
    // The mark must be near its end when its bearer falls. An unmarked monster has no lifetime and
    // counts as 1000, so it cannot end the wait.
    until(() => field.some(one => (markOn(one)?.lifetime ?? 1000) < 200))
    const [marked, neighbour] = [true, false].map(is => field.find(one => !!markOn(one) === is)!.voRole)
    const { hp } = neighbour
    const reconnect = PveReconnectControl.getInstance()
    expect(reconnect.isSettled).toBe(true)
    // The marked monster is brought to 0 hp by its id, as the scene would still be settled just
    // before. Directly afterwards the neighbour has lost nothing, and isSettled has to be false
    // because a blow is still due.
    monsters().setMonsterHpByGid(marked.gid, 0, 1e9, true, 0, 0)
    expect([reconnect.isSettled, neighbour.hp]).toEqual([false, hp])
    // Only when the blow has landed may the battle count as settled again. A scene taken earlier
    // would hold a fallen monster and an unharmed neighbour.
    until(() => reconnect.isSettled)
    expect(neighbour.hp).toBeLessThan(hp)
  })
})
