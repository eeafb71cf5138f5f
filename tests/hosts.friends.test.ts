import { afterAll, expect, test } from 'vitest'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { setAttribute } from '../server/attributes'
import { unnoticed } from '../server/deeds'
import { arriveInHost } from './play/inHost'
import { taps } from './play/social'
import { openGame } from './play/startGame'

const game = await openGame({ host: 'weChat' })
afterAll(() => game.stop())

test('the host draws the ranking of friends, until the player leaves it', async () => {
  await arriveInHost(game)
  unnoticed(() => setAttribute(game.onServer.role, Attr.ROLE_ATTR_MAX_SCORE, 250))
  await taps(game, 'entrance_friends', 'tab_ranking', 'tab_cooperation')
  expect(game.host.got('__postOpenDataMessage')).toMatchObject([
    [{ act: 'showRank', type: 0 }, {}],
    [{ act: 'showRank', type: 1 }, {}],
  ])
  await taps(game, 'btn_attention')
  await game.see('ViewWechatOfficial')
  expect(game.host.got('__removeOpenDataView')).toHaveLength(1)
  await taps(game, 'ViewWechatOfficial > btn_close', 'tab_friends')
  expect(game.host.got('__postOpenDataMessage')[2]).toMatchObject([{ type: 1 }, {}])
  expect(game.host.got('__removeOpenDataView')).toHaveLength(2)
})
