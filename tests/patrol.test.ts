import { afterAll, describe, expect, test } from 'vitest'
import { tellPage } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { ServiceOpenBoxControl } from '@/modules/gameItems/vos/ServiceOpenBoxControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { SendFarm } from '@/modules/protocol/farm'
import { SendRole } from '@/modules/protocol/role'
import { DropTableData, ItemBoxTableData, ItemTableData } from '@/staticdata/items'
import { crops, patrolBoxes, patrolPartner } from '../content/patrol'
import { item } from '../content/rows'
import { countOf, give, take } from '../server/bag'
import { rowOf } from '../server/tables'
import { veteran } from './play/startGame'
import { takeRewards } from './play/steps'
import { makeSure } from './play/sureDrop'

const game = await veteran()
afterAll(() => game.stop())

const HOUR = 3_600_000
const count = (id: number): number => countOf(game.onServer.role, id)

/** Each tap waits for what it has opened or closed. */
async function away(hours: number): Promise<void> {
  await game.hide(hours * HOUR)
  await game.wait(2000)
}

/** How much more of an item the player has after these taps and the pop-up that follows them. */
async function gainOf(id: number, ...taps: string[]): Promise<number> {
  const before = count(id)
  await game.taps(...taps)
  await game.see('ViewOpenCompensateRewardInfo')
  await game.wait(3000)
  await game.taps('btn_confirm')
  return count(id) - before
}

describe('the patrol', () => {
  const collect = (): Promise<number> => gainOf(ItemId.gold, 'item_patrol', 'ViewPatrolReward > btn_ensure')

  test('pays for the time that has passed, once, and for eight hours at most', async () => {
    await game.taps('btn_team')
    await game.see('txt_time', '2小时')
    // With 2400 trophies three times as much as a newcomer.
    expect(await collect()).toBe(360)
    const before = count(ItemId.gold)
    SendRole.__cs__p_role_patrolcommonreceiveprize({})
    await game.see('还没有巡逻奖励，晚点再来看看')
    expect(count(ItemId.gold)).toBe(before)
    await away(11)
    await game.see('txt_time', '已达最长时间')
    const golden = count(patrolBoxes[2].id)
    expect([await collect(), count(patrolBoxes[2].id) - golden]).toEqual([1440, 1])
  })

  test('its boxes open by tens, and their score earns the next prize', async () => {
    await game.taps('btn_prize')
    await game.see('开启巡逻箱，攒够积分领取金稻')
    expect(await gainOf(ItemId.patrolPoint, 'btn_skip', '开启10个')).toBe(10)
    await game.see('progress', '10/20')
    give(game.onServer.role, [item(ItemId.patrolPoint, 15)])
    expect(await gainOf(crops[0].id, 'btn_prize')).toBe(1)
    await game.see('progress', '5/40')
  })

  test('a second quick tap opens no box, and keeps no other chest shut', async () => {
    give(game.onServer.role, [item(patrolBoxes[1].id, 2)])
    await game.taps(word(ItemTableData.getData(patrolBoxes[1].id)!.name_word))
    const open = await game.placeOf('btn_receive')
    const boxes = count(patrolBoxes[1].id)
    await game.tap(open)
    await game.wait(60)
    await game.tap(open)
    await game.wait(300)
    expect([count(patrolBoxes[1].id), ServiceOpenBoxControl.getInstance().sending]).toEqual([
      boxes - 1,
      false,
    ])
    await takeRewards(game)
  })

  test('its best box may hold the partner that is shown on it', async () => {
    const { role } = game.onServer
    const { box, id } = patrolPartner
    take(role, [item(id, count(id)), item(box, count(box))])
    give(role, [item(box)])
    const { dropgroup } = rowOf(DropTableData, rowOf(ItemBoxTableData, box)!.dropID)!
    makeSure(dropgroup.at(-1)!, id)
    await game.see('item_partner')
    expect(await gainOf(id, word(ItemTableData.getData(box)!.name_word), '开启1个')).toBe(1)
  })

  test('its pass doubles the finds, and hides nothing that a box has brought', async () => {
    await game.taps('btn_buy_vip', 'ViewRoundsVipBuy > btn_buy_vip')
    if (await game.sees('btn_money')) await game.taps('btn_money')
    await game.taps('ViewAlert > btn_ensure')
    await game.seeNo('btn_buy_vip')
    await away(1)
    expect(await collect()).toBe(360)
    const box = word(ItemTableData.getData(patrolBoxes[0].id)!.name_word)
    await game.taps('btn_skip', box, 'btn_receive', 'ViewOpenBoxShow > btn_skip')
    await game.see('ViewOpenCompensateRewardInfo', word('item_name_16'))
    await game.taps('ViewOpenCompensateRewardInfo > btn_confirm')
  })
})

describe('the farm', () => {
  test('a crop ripens by the server, fills its store and no more', async () => {
    await game.taps('btn_farm', 'btn_land#0', 'btn_plant#0')
    expect(await game.sees('btn_reward')).toBe(false)
    await away(2.5)
    expect(await gainOf(ItemId.gold, 'btn_reward')).toBe(80)
    await game.see('list_land', '29分')
    await away(20)
    await game.see('list_land', '已存满')
    await game.taps('btn_land#0', 'btn_remove')
    await game.see('请先收获奖励，再铲除作物')
    expect(await gainOf(ItemId.gold, 'btn_reward')).toBe(320)
  })

  test('diamonds end a long wait and a share a short one; then it is rooted out', async () => {
    const diamonds = count(ItemId.diamond)
    SendFarm.__cs__p_role_farmfastprize({ farmlandID: 1, isFree: true })
    await game.taps('btn_speedup', 'btn_cost')
    expect([count(ItemId.diamond) - diamonds, await gainOf(ItemId.gold, 'btn_reward')]).toEqual([-4, 40])
    await game.taps('btn_land#0')
    expect(await game.sees('btn_free')).toBe(false)
    await away(0.8)
    expect(await gainOf(ItemId.gold, 'btn_free', 'btn_share', 'btn_reward')).toBe(40)
    await game.taps('btn_land#0', 'btn_remove')
    // It ripens while the player thinks about it.
    SendFarm.__cs__p_role_farmfastprize({ farmlandID: 1 })
    await game.taps('btn_ensure')
    await game.see('请先收获奖励，再铲除作物')
    expect(await gainOf(ItemId.gold, 'btn_reward')).toBe(40)
    await game.taps('btn_remove', 'btn_ensure')
    expect(await game.sees('loader_crop')).toBe(false)
  })

  test('nothing grows on a leased land before its lease or after it; a new one goes on from there', async () => {
    const lease = async (): Promise<void> => {
      await game.taps('btn_land#4', 'btn_buy#0')
      if (await game.sees('btn_money')) await game.taps('btn_money')
      await game.taps('ViewAlert > btn_ensure')
    }
    SendFarm.__cs__p_role_farmplant({ farmlandID: 5, itemID: crops[3].id })
    await game.taps('btn_land#4')
    await game.see('ViewFarmLease', word('farm_lease_free_field'))
    await game.taps('ViewFarmLease > btn_close')
    await lease()
    await away(6.5 * 24)
    await game.taps('btn_land#4', 'btn_plant#3')
    await game.see('ViewAlert', word('farm_lease_too_short'))
    await game.taps('ViewAlert > btn_ensure')
    await away(48)
    await game.see('list_land', '租期已到')
    expect(await game.sees('btn_reward')).toBe(false)
    for (let look = 0; look < 2; look++) {
      await game.taps('btn_land#4', 'ViewFarmLease > btn_close')
      await game.see('btn_remove')
    }
    await lease()
    await away(13)
    await game.see('btn_reward')
  })

  test('it can be left, also on a short screen', async () => {
    await game.taps('ViewFarmMain > btn_close')
    await game.seeNo('ViewFarmMain')
  })

  test('offers no land for lease where nothing may be sold', async () => {
    const lands = async () => {
      await game.taps('btn_farm')
      const text = await game.see('list_land')
      await game.taps('ViewFarmMain > btn_close')
      return text
    }
    expect(await lands()).toContain('可租用')
    tellPage({ __iosShieldingRecharge: 1 })
    expect(await lands()).not.toContain('可租用')
  })
})
