import { expect, test } from 'vitest'
import { SceneControl } from '@/common/scene/SceneControl'
import { EventType } from '@/modules/activitys/EventType'
import { syncEvent } from '@/modules/activitys/events'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { type Drop, ItemId } from '@/modules/item_datas/itemKinds'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { TaskState } from '@/modules/task/taskKinds'
import { duePrizesIn, VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { openThemeBox } from '@/modules/themebox/themeBoxWays'
import { go } from '@/modules/utils/go'
import { RechargeTableData } from '@/staticdata/shop'
import { allEvents } from '../content/allEvents'
import { arranged } from '../server/events/calendar'
import { claimable, followEvents, startEvent } from '../server/events/course'
import { addScore } from '../server/events/ranking'
import { runsOf } from '../server/events/runs'
import { rowsOf } from '../server/tables'
import { advance, taskRules, tellTasks } from '../server/tasks'
import { deliver, maySell } from '../server/till'
import { dayOf, startOf } from '../server/time'
import { advanceAll } from './play/advanceAll'
import { oneVeteran } from './play/oneVeteran'

const visit = oneVeteran()
const isHome = () => SceneControl.getInstance().isCheckNoSceneOpened()

test('each place where something waits opens', async () => {
  const { game } = visit
  const full = () => prizePlaces.filter(place => place.prizes().length)
  await game.until('the events', () => full().length > 10)
  for (const place of full()) {
    place.open()
    await game.until('its page', () => !isHome())
    go.homeTab(HomeTab.home)
    await game.until('home', isHome)
  }
})

test('a panel over the events that leads to one of them gives way', async () => {
  const { game } = visit
  for (const clientType of [EventType.rookiePacks, EventType.dailyPacks]) startEvent(visit.role(), clientType)
  go.activity(EventType.rookiePacks)
  await game.see('ViewActivityNoviceToPup')
  openThemeBox()
  await game.see('ViewThemeBox')
  go.activity(EventType.dailyPacks)
  await game.seeNo('ViewThemeBox')
  await game.see('ViewActivityNoviceToPup > btn_free')
})

/** What everybody lacks at times. */
const GOODS: readonly number[] = [ItemId.gold, ItemId.diamond]

/** Nobody lacks chests, and the client hears of the league's wins only from its battles. */
const NOT_COMPARED = ['TOTALGIVEPRIZE', 'GOLDENLEAGUE']

/** Tasks of one host, which alone has their places; as has any that only the client counts. */
const OF_HOSTS = /^(810|8594)/

/** How much of an item waits in all places. */
const known = (wanted: number): number =>
  prizePlaces
    .flatMap(({ prizes, isTrade }) => (isTrade ? [] : prizes()))
    .reduce((sum, { dropID, dropNum }) => sum + (dropID === wanted ? dropNum : 0), 0)

async function beginAllEvents(): Promise<void> {
  const today = dayOf()
  const round = { begin: startOf(today - 2), end: startOf(today + 5), until: startOf(today + 6) }
  for (const { id } of allEvents) arranged(visit.role())[id] = round
  followEvents(visit.role())
  await visit.game.wait(3000)
}

test('the places know the gold and the diamonds of each task that is finished', async () => {
  await beginAllEvents()
  const unknown: string[] = []
  for (const rule of taskRules) {
    const task = VOTaskControl.getInstance().getVOTaskById(rule.id)
    if (task?.state !== TaskState.open || rule.counts === 'client' || OF_HOSTS.test(`${rule.id}`)) continue
    const before = GOODS.map(known)
    advance(visit.role(), rule, rule.finishCount)
    tellTasks(visit.role())
    await visit.game.wait(1)
    for (const { dropID, dropNum } of duePrizesIn([task])) {
      const at = GOODS.indexOf(dropID)
      if (at >= 0 && known(dropID) < before[at] + dropNum) unknown.push(`${rule.id}: ${dropNum} of ${dropID}`)
    }
  }
  expect(unknown).toEqual([])
})

test('the places know all that can be claimed in events', async () => {
  const { game } = visit
  const role = visit.role()
  await beginAllEvents()
  for (const row of rowsOf(RechargeTableData)) if (maySell(role, row, 1)) deliver(role, row, 1)
  for (const run of runsOf(role)) addScore(role, run, 100_000)
  advanceAll(role.kept)
  for (const { id } of runsOf(role)) syncEvent(VOActivityControl.getInstance().getVOActivityInfo(id)!)
  await game.wait(3000)

  const nameOf = ({ dropID, dropNum }: Drop) => `${dropNum} of ${dropID}`
  const places = prizePlaces.map(place => place.prizes().map(nameOf))
  const unknown = runsOf(role).flatMap(run => {
    const due = claimable(role, run).flatMap(({ prizes, taken }) =>
      prizes.filter(({ key }) => !taken.includes(key)),
    )
    const drops = due.flatMap(({ prize = [] }) => prize).map(nameOf)
    const lacking = places.map(known => drops.filter(drop => !known.includes(drop)))
    const [fewest] = lacking.sort((a, b) => a.length - b.length)
    return fewest.length && !NOT_COMPARED.includes(run.declared.kind)
      ? `${run.declared.kind}: ${fewest.join()}`
      : []
  })
  expect(unknown).toEqual([])
})
