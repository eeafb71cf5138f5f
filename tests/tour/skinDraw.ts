import { ItemId } from '@/modules/item_datas/itemKinds'
import { item } from '../../content/rows'
import { countOf, give, take } from '../../server/bag'
import type { Tour } from '../play/Tour'

const RECHARGE_TICKET = 52

export default (async (game, station) => {
  const { role } = game.onServer
  await game.tap('item_gold')
  await game.tap('mall_tab_4')
  await station('skins')
  // Thirty draws are sure to bring a skin that stays.
  let hasSeenSkin = false
  for (let round = 0; round < 3 && !hasSeenSkin; round++) {
    await game.tap('btn_extract_ten')
    if (!round) await station('card', 'ViewSkinDrawAnimation', 1500)
    await game.until('the rewards', async () => {
      if (await game.sees('skipBtn')) await game.tap('skipBtn')
      else if (await game.sees('ViewSkinDrawAnimation > btn_confirm')) {
        if (!hasSeenSkin) await station('skin')
        hasSeenSkin = true
        await game.tap('btn_confirm')
      }
      return game.sees('ViewOpenCompensateRewardInfo')
    })
    await game.wait(3000)
    if (hasSeenSkin) await station('rewards')
    await game.tap('btn_confirm')
    await game.wait(1200)
  }
  await game.scroll('list_mall', 700)
  await station('silk', undefined, 900)

  take(role, [item(ItemId.diamond, countOf(role, ItemId.diamond))])
  give(role, [item(RECHARGE_TICKET, 50)])
  await game.tap('mall_tab_3')
  await game.tap('ware_product_2')
  await station('tickets', 'ViewTicketAlert')
  await game.tap('ViewTicketAlert > btn_close')
  await game.scroll('list_mall', 500)
  await station('big chest', undefined, 900)
  await game.tap('btn_extract')
  await station('what waits before a top-up')
}) satisfies Tour
