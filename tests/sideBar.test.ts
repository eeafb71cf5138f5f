import { afterAll, expect, test, vi } from 'vitest'
import { browser } from '@/engine/browser'
import { tellPage } from '@/globals/PageGlobals'
import { SideBarTask } from '@/modules/homepage/tt_sidebar/SideBarTask'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { SendTask } from '@/modules/protocol/task'
import { game as running } from '@/modules/utils/game'
import { countOf } from '../server/bag'
import { rewardsShown } from './play/prizes'
import { newPlayer } from './play/startGame'

const game = await newPlayer()
afterAll(() => game.stop())

const comeFrom = (scene: string) => SideBarTask.getInstance().setOnShowLaunchAndLocationData(scene)
const refreshHome = () => running.taskEvents.event('TASK_CHANGE')

test('only Douyin has the entrance, and a start from its side bar that has not counted is reported once more', async () => {
  const lost = vi.spyOn(SendTask, '__cs__p_role_clienttaskaddcount').mockReturnValue()
  for (const scene of ['1001', '990001']) comeFrom(scene)
  refreshHome()
  expect(await game.screen()).not.toContain('entrance_sideBar')
  expect(lost.mock.calls).toEqual([[{ count: 1, taskID: 1012 }]])
  browser.onTTMiniGame = true
  for (let news = 0; news < 3; news++) refreshHome()
  await game.see('entrance_sideBar')
  expect(lost).toHaveBeenCalledTimes(2)
  lost.mockRestore()
})

test('its panel leads to the side bar, then takes the reward, then closes', async () => {
  const diamonds = () => countOf(game.onServer.role, ItemId.diamond)
  const [navigate, before] = [vi.fn(), diamonds()]
  const shown = rewardsShown()
  tellPage({ __navigateToScene: navigate })
  await game.tap('entrance_sideBar')
  await game.wait(500)
  const offered = await game.see('list_award')
  await game.tap('btn_link')
  await game.wait(300)
  expect([navigate.mock.calls.length, diamonds()]).toEqual([1, before])
  comeFrom('021036')
  await game.see('btn_link', '领取')
  await game.tap('btn_link')
  await game.see('ViewOpenCompensateRewardInfo')
  expect(offered).toContain(String(shown(ItemId.diamond)))
  await game.wait(1500)
  await game.tap('btn_confirm')
  await game.seeNo('ViewOpenCompensateRewardInfo')
  expect(diamonds()).toBe(before + shown(ItemId.diamond))
  await game.seeNo('entrance_sideBar')
  await game.tap('btn_link')
  await game.seeNo('btn_link')
})
