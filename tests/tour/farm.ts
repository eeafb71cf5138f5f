import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await game.tap('btn_team')
  await game.tap('btn_farm')
  for (const crop of [0, 2]) {
    await game.tap(`btn_land#${crop}`)
    await game.tap(`btn_plant#${crop / 2}`)
    await game.seeNo('list_crop')
  }
  await station('farm', 'ViewFarmMain')
  await game.tap('btn_land#0')
  await station('menu', 'btn_remove')
  await game.tap('btn_remove')
  await game.wait(600)
  await game.tap('btn_ensure')
  await station('rooting out', undefined, 400)
  await station('rooted out')
}) satisfies Tour
