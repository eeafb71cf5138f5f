import { afterAll, expect, test, vi } from 'vitest'
import { browser } from '@/engine/browser'
import { tellPage } from '@/globals/PageGlobals'
import { SideBarState, SideBarTask } from '@/modules/homepage/tt_sidebar/SideBarTask'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { SendTask } from '@/modules/protocol/task'
import { game as running } from '@/modules/utils/game'
import { TaskTableData } from '@/staticdata/home'
import { newPlayer } from './play/startGame'

const game = await newPlayer()
afterAll(() => game.stop())

const counted = vi.spyOn(SendTask, '__cs__p_role_clienttaskaddcount').mockReturnValue()
const taken = vi.spyOn(SendTask, '__cs__p_role_taketask').mockReturnValue()
vi.spyOn(TaskTableData, 'getData').mockReturnValue(Object.assign(new TaskTableData(), { prizeID: 7 }))
vi.spyOn(VODropItemControl.getInstance(), 'getShowDropItemListById').mockImplementation(prize => [
  VOItemFactory.createItemDataBy(20, false, 10 * prize)!,
])

function taskIs(taskState: number): void {
  running.task = id => (id === 1012 ? { serverData: { taskState } } : undefined)
  running.taskEvents.event('TASK_CHANGE')
}

test('only Douyin has the entrance, and a start from its side bar is reported once more when the task is known', async () => {
  for (const scene of ['1001', '021036']) SideBarTask.getInstance().setOnShowLaunchAndLocationData(scene)
  taskIs(SideBarState.running)
  expect(await game.screen()).not.toContain('entrance_sideBar')
  expect(counted.mock.calls).toEqual([[{ count: 1, taskID: 1012 }]])
  browser.onTTMiniGame = true
  for (let news = 0; news < 3; news++) taskIs(SideBarState.running)
  await game.see('entrance_sideBar')
  expect(counted).toHaveBeenCalledTimes(2)
})

test('its panel leads to the side bar, then takes the reward, then closes', async () => {
  const navigate = vi.fn()
  tellPage({ __navigateToScene: navigate })
  await game.tap('entrance_sideBar')
  await game.wait(500)
  await game.see('list_award', '70')
  await game.tap('btn_link')
  expect([navigate.mock.calls.length, taken.mock.calls.length]).toEqual([1, 0])
  taskIs(SideBarState.finished)
  await game.see('btn_link', '领取')
  await game.tap('btn_link')
  expect(taken.mock.calls).toEqual([[{ taskID: 1012 }]])
  taskIs(SideBarState.taken)
  await game.seeNo('entrance_sideBar')
  await game.tap('btn_link')
  await game.seeNo('btn_link')
})
