import { veteran } from '../../tests/play/startGame'
import type { Figure } from '../bench'

const PIECES = 2000
const RUNS = 9

/** Opening the equipment bag when it holds very many pieces, without drawing. */
export async function bench(): Promise<Figure[]> {
  const game = await veteran()
  const { allPieces } = await import('../../content/equipment')
  const { item } = await import('../../content/rows')
  const { give } = await import('../../server/bag')
  const { HeroEquipBagControl } = await import(
    '../../src/modules/herocultivatemain/itemheroequip/equip_bag/HeroEquipBagControl'
  )
  give(
    game.onServer.role,
    Array.from({ length: PIECES }, (_, at) => item(allPieces[at % allPieces.length].id)),
  )
  await game.tap('list_hero_cultivate_main')
  await game.see('btn_equip_bag')
  const { scene } = HeroEquipBagControl.getInstance()
  const times: number[] = []
  for (let run = 0; run < RUNS; run++) {
    const start = process.cpuUsage()
    scene.showScene()
    await game.see('ViewHeroEquipBag > equip_list')
    const { user, system } = process.cpuUsage(start)
    times.push((user + system) / 1000)
    scene.hideScene()
    await game.seeNo('ViewHeroEquipBag')
  }
  await game.stop()
  const name = `equipment bag of ${PIECES} pieces`
  return [
    { name: `${name}, opened first`, value: times[0], unit: 'ms' },
    { name: `${name}, opened again`, value: times.sort((a, b) => a - b)[RUNS >> 1], unit: 'ms' },
  ]
}
