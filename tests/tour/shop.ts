import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const scroll = async (name: string): Promise<void> => {
    await game.drag([320, 960], [320, 260])
    await station(name, undefined, 900)
  }
  await game.tap('entrance_friendHelp')
  await station('friends help', 'ViewCondShare')
  await game.tap('btn_close')
  await game.tap('entrance_timeLimitShop')
  await station('general', 'ViewMall')
  await game.tap('ware_place_102')
  await station('confirmation', 'ViewMallBuy')
  await game.tap('btn_close')
  for (const name of ['chests', 'offers', 'cards', 'more', 'end']) await scroll(name)
  await game.tap('mall_tab_3')
  await station('diamonds')
  await game.tap('ware_product_1')
  await station('till', 'ViewAlert')
  await game.tap('btn_cancel')
  await scroll('big chest')
  await game.tap('mall_tab_5')
  await station('gems')
  await game.tap('btn_info')
  await station('odds', 'ViewSkinCommonInfo')
  await game.tap('btn_close')
  await game.tap('mall_tab_6')
  await station('runes')
}) satisfies Tour
