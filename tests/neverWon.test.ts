import { afterAll, expect, test } from 'vitest'
import { VOItemAchievementControl } from '@/modules/homepage/vos/VOItemAchievementControl'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { MeControl } from '@/modules/me_data/MeControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { setAttribute } from '../server/attributes'
import { did } from '../server/deeds'
import { absence } from '../server/events/calendar'
import { Collector } from './play/Collector'
import { Ledger } from './play/Ledger'
import { Regular } from './play/Regular'
import { newPlayer } from './play/startGame'
import { takeRewards, tap } from './play/steps'

const game = await newPlayer()
afterAll(() => game.stop())

const waiting = () =>
  prizePlaces
    .flatMap(({ prizes, isTrade }) => (isTrade ? [] : prizes()))
    // Shelves tell so of what is empty as yet.
    .filter(({ dropNum }) => dropNum)

test('who has never won finds from home all that waits on the second day, and trophies would open nothing more', async () => {
  const ledger = new Ledger(game.onServer.role)
  const player = new Regular(game, new Collector(game, () => ledger.gains), { losesEvery: 1 })
  await player.live(2)
  await game.passDays()
  expect(waiting().length).toBeGreaterThan(5)
  await player.live(2)
  expect(waiting()).toEqual([])

  // Only their client believes it: so no goal is reached, but each lock opens, and shows what lay behind it.
  Object.assign(MeControl.getInstance().voRole, { score: 1000, maxScore: 1000 })
  const ofTrophyRoad = VOItemAchievementControl.getInstance().duePrizes
  expect(waiting()).toEqual(ofTrophyRoad)
})

test('who has never won is welcomed back like anybody else', async () => {
  Object.assign(MeControl.getInstance().voRole, { score: 0, maxScore: 0 })
  absence(game.onServer.role).lastPlayed -= 15
  await game.passDays()
  await tap(game, 'entrance_oldFriends', 'tab_sign', 'btn_ordinary')
  await takeRewards(game)
  await game.taps('ViewFriendsActivityMain > btn_close')
})

test('a race takes in who has never won, and pays them for mere taking part', async () => {
  setAttribute(game.onServer.role, Attr.ROLE_ATTR_LEVEL, 5)
  await game.taps('ViewLevelChange > btn_confirm')
  did(game.onServer.role, 'fought', { fightType: 1, count: 2 })
  await game.taps('entrance_expContest', 'btn_receive')
  await takeRewards(game)
})
