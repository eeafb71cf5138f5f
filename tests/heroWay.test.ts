/*
 * Follows the hero way from its first day to its end, on one veteran whose stars and claimed
 * rewards carry over from test to test. Four prizes of the first day bring the four stars that the
 * star reward needs, and the next day raises them to six. Time is moved by the tests themselves,
 * so the one that passes midnight and then the end has to come last.
 */
import { expect, test } from 'vitest'
import { HERO_WAY_STAR } from '@/modules/hero_ways/heroWay'
import { SendHeroWayMsg } from '@/modules/protocol/herowaymsg'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { fashions } from '../content/fashions'
import { countOf } from '../server/bag'
import { did } from '../server/deeds'
import { takeAll } from '../server/prizes'
import { taskPrizes } from '../server/tasks'
import { oneVeteran } from './play/oneVeteran'

const visit = oneVeteran()
const { tap, role, lastHint, takeRewards } = visit

const stars = () => countOf(role(), HERO_WAY_STAR)
/** Reaching trophies, on the first and the second day. */
const [FIRST, SECOND] = [825113, 825123]

test('a task pays its prize and then its extra prize; later days wait', async () => {
  expect(takeAll(taskPrizes(role(), [FIRST], true))).toEqual([])
  expect(takeAll(taskPrizes(role(), [SECOND]))).toEqual([])
  await tap('entrance_heroWay', 'day_2')
  expect(lastHint()).toBe('hero_way_day_locked')
  // Each round takes one prize from the list. Four rounds must leave four stars and no button to
  // tap, so a prize paid twice or left over would show.
  for (let prizes = 0; prizes < 4; prizes++) {
    await tap('task_list > btn_receive')
    // The star has the id that trophies have among the drops' types.
    expect(await visit.game.see('ViewOpenCompensateRewardInfo')).not.toContain('获得奖杯')
    await takeRewards()
  }
  expect([stars(), await visit.game.sees('task_list > btn_receive')]).toEqual([4, false])
})

test('a star reward is paid once, and not before its stars are there', async () => {
  await tap('milestone_4')
  await takeRewards()
  // With four stars the first reward has just been taken and the second is still out of reach, so
  // each refusal has its own reason.
  for (const [starID, why] of [
    [1, 'refusal_taken'],
    [2, 'refusal_notReached'],
  ] as const) {
    // Sent without the panel, to see that the request itself is refused and the player is told
    // why.
    SendHeroWayMsg.__cs__p_role_take_heroland_starreward({ starID })
    await visit.game.wait(500)
    expect(lastHint()).toBe(why)
  }
  // Still one after the repeated request, so the refusal paid nothing.
  expect(countOf(role(), fashions[0].id)).toBe(1)
})

test("a later day's task that is finished already is not announced yet", async () => {
  did(role(), 'fought', { fightType: 1, count: 7 })
  await visit.game.wait(200)
  // Seven fights finish a task of each of the two days, yet only the first day's may be queued for
  // its pop-up.
  const { keys } = VOTaskControl.getInstance().m_taskPopWindows_HashMap
  expect([825111, 825121].filter(id => keys.includes(id))).toEqual([825111])
})

test('midnight opens the next day; the end closes the panel, and takes its entrance away', async () => {
  const { game } = visit
  await game.passDays(1)
  await tap('day_2', 'task_list > btn_receive')
  await takeRewards()
  // The four stars of the first day plus two from this one.
  expect(stars()).toBe(6)
  // Away until the last day but one: seven days can't be played any more.
  await game.hide(11 * 86_400_000)
  await game.closeGreetings()
  // The panel may or may not have outlasted the long absence, so the entrance is tapped only if
  // the panel is gone.
  if (!(await game.sees('ViewHeroWay'))) await tap('entrance_heroWay')
  await tap('day_7')
  await game.see('task_list', '来不及了')
  await game.passDays(2)
  await game.seeNo('ViewHeroWay')
  await game.closeGreetings()
  expect(await game.hasEntrance('entrance_heroWay')).toBe(false)
})
