import { afterAll, expect, test } from 'vitest'
import { tellPage } from '@/globals/PageGlobals'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { setAttribute } from '../server/attributes'
import { unnoticed } from '../server/deeds'
import { headOf } from '../server/people'
import { arriveInHost } from './play/inHost'
import { openGame } from './play/startGame'

const game = await openGame({ host: 'weChat' })
afterAll(() => game.stop())

test('the host draws the ranking of friends, until the player leaves it', async () => {
  await arriveInHost(game)
  unnoticed(() => setAttribute(game.onServer.role, Attr.ROLE_ATTR_LEVEL, 3))
  await game.taps('ViewLevelChange > btn_confirm', 'entrance_friends', 'tab_ranking', 'tab_cooperation')
  expect(game.host.got('__postOpenDataMessage')).toMatchObject([
    [{ act: 'showRank', type: 0 }, {}],
    [{ act: 'showRank', type: 1 }, {}],
  ])
  await game.taps('btn_attention')
  await game.see('ViewWechatOfficial')
  expect(game.host.got('__removeOpenDataView')).toHaveLength(1)
  await game.taps('ViewWechatOfficial > btn_close', 'tab_friends')
  expect(game.host.got('__postOpenDataMessage')[2]).toMatchObject([{ type: 1 }, {}])
  expect(game.host.got('__removeOpenDataView')).toHaveLength(2)
})

test('a photo that the player allows on their profile is their portrait, for others too', async () => {
  const avatarUrl = 'https://thirdwx.qlogo.cn/mmopen/a/132'
  let agree = (): void => {}
  tellPage({
    _is_userInfo: false,
    __creat_userInfoButton(agreed: () => void) {
      agree = agreed
    },
  })
  await game.taps('ViewSocialMain > btn_close', 'panel_userInfo')
  await game.see('btn_wechat_authorization')
  tellPage({ _is_userInfo: true, __userInfo: { avatarUrl } })
  agree()
  await game.seeNo('btn_wechat_authorization')
  await game.wait(300)
  expect(headOf(game.onServer.role)).toEqual({ headID: 0, headUrl: avatarUrl })
})
