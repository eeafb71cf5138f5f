import { afterAll, expect, test } from 'vitest'
import { hashOfBattle } from '@/modules/battle/base/record/hashOfBattle'
import { replay } from '@/modules/battle/base/record/replay'
import { againstRobot } from '../tools/battle/setups'
import { useContent } from '../tools/battle/useContent'
import { startPage } from './play/startPage'

const game = await startPage()
afterAll(() => game.stop())

test('the battle that was played and drawn ends as Node computes it from the record', async () => {
  await game.logIn()
  await game.reachHome()
  // With one hero in the deck, any two summons are twins.
  await game.enterBattle(againstRobot(7, [101]))
  await game.inBattle(({ BattleLoop, PlayerActions }) => {
    for (let i = 0; i < 3; i++) PlayerActions.getInstance().act({ type: 'summon', camp: 1 })
    while (BattleLoop.getInstance().ticks < 60) BattleLoop.getInstance().tick()
  })
  const [from, to] = (await game.screen()).match(/ItemTower_\d+/g)!
  await game.drag(from, to)
  await game.see(to, '2')

  const { record, hash } = await game.inBattle(
    async ({ BattleLoop, PlayerActions, PveTweenControl, hashOfBattle }) => {
      const ticker = PveTweenControl.getInstance()
      // Frames bring their own time in between. The end is seen in its frame, before the server can answer it.
      while (!ticker.isStop) {
        await new Promise(requestAnimationFrame)
        for (let i = 0; i < 50 && !ticker.isStop; i++) BattleLoop.getInstance().tick()
      }
      return { record: PlayerActions.getInstance().record, hash: hashOfBattle() }
    },
  )
  expect(record.actions.map(({ action }) => action.type)).toContain('merge')

  useContent()
  replay(record)
  expect(hashOfBattle()).toBe(hash)
})
