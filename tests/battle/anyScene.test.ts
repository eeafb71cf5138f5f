import { expect, test } from 'vitest'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { BattleState } from '../../src/modules/battle/base/kinds'
import { PveMonsterControl } from '../../src/modules/battle/base/monster/PveMonsterControl'
import { PveReconnectControl } from '../../src/modules/battle/base/net/PveReconnectControl'
import { signs } from '../../src/modules/battle/base/net/signs'
import { BoneId } from '../../src/modules/bone/BoneId'
import { PTCL_T_Scene_Token, PTCL_T_SceneInfo } from '../../src/modules/protocol/fight'
import { build, pass, startBattle } from './fixture'

// Who comes back to a battle gets the scene of the other client, which may write into it what it likes.

/** The way to one number of every kind in it. What stands at the same place of two lists is of one kind. */
function numbersOf(scene: object): string[][] {
  const kinds = new Map<string, string[]>()
  const visit = (part: unknown, way: string[]): void => {
    if (typeof part === 'number') kinds.set(way.join().replace(/\d+,/g, ''), way)
    else if (part && typeof part === 'object')
      for (const [name, inner] of Object.entries(part)) visit(inner, [...way, name])
  }
  visit(scene, [])
  return [...kinds.values()]
}

function change(scene: object, way: readonly string[], value: number): void {
  const holder = way.slice(0, -1).reduce<any>((part, name) => part[name], scene)
  holder[way.at(-1)!] = value
}

test('no number in a scene stops the battle that takes it up', () => {
  const { m_heroList: deck } = startBattle({ waves: true }).player(1)
  for (const camp of [1, 2]) for (const [at, { heroID }] of deck.entries()) build(camp, heroID, at + 1)
  pass(15_000)
  const reconnect = PveReconnectControl.getInstance()
  const bytes = PTCL_T_SceneInfo.encode(reconnect.collectSceneInfo())
  // The server knows which waves there can be.
  const ways = numbersOf(PTCL_T_SceneInfo.decode(bytes)).filter(([name]) => name !== 'wave')
  for (const way of ways)
    for (const value of [2 ** 32, -1]) {
      const scene = PTCL_T_SceneInfo.decode(bytes)
      change(scene, way, value)
      const takeUp = (): void => {
        reconnect.recieveSceneInfo(scene)
        pass(100)
      }
      expect(takeUp, `${way.join('.')} = ${value}`).not.toThrow()
    }
})

const coop = { fightType: FightType.cooperation, campaignId: 821001 }

test.each([
  ['the pause between two waves', {}, { battleState: BattleState.waveEnd, sceneTime: 2 ** 31 }],
  ['the time until the next monster', coop, { waveTimelineIndexPassTime: -(2 ** 31) }],
])('no scene has %s last for ever', (_, mode, told) => {
  startBattle({ waves: true, ...mode })
  pass(8000)
  const reconnect = PveReconnectControl.getInstance()
  reconnect.recieveSceneInfo(Object.assign(reconnect.collectSceneInfo(), { monsters: [], ...told }))
  pass(12_000)
  expect(PveMonsterControl.getInstance().getMonsterVectorByType().length).toBeGreaterThan(0)
})

test('no scene covers the board with films that belong elsewhere', () => {
  startBattle()
  const reconnect = PveReconnectControl.getInstance()
  const scene = reconnect.collectSceneInfo()
  const [sign, film] = [[...signs()][1], BoneId.partnersWon].map(boneID =>
    Object.assign(new PTCL_T_Scene_Token(), { position: 1, boneID }),
  )
  for (const player of scene.playerInfo)
    Object.assign(player, { gourds: [sign, film], rune: [film], marks: [film] })
  reconnect.recieveSceneInfo(scene)
  for (const player of reconnect.collectSceneInfo().playerInfo)
    expect(player).toMatchObject({ gourds: [sign], rune: [], marks: [] })
})
