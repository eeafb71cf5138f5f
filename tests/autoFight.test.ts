import { afterAll, expect, test } from 'vitest'
import { storage } from '@/engine/Storage'
import { tellPage } from '@/globals/PageGlobals'
import { VOAutoFightControl } from '@/modules/battle/autofight/VOAutoFightControl'
import { Launch } from '@/modules/login/Launch'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { attribute } from '../server/attributes'
import { ladderOf } from '../server/ladder'
import { Duelist } from './play/Duelist'
import { openGame } from './play/startGame'

const game = await openGame({
  host() {
    tellPage({ init_h5_game_version: '$' + '{version}', __isReleaseMode: false })
    storage.setItem(Launch.AGREEMENT_PRIVACY_KEY, '1')
  },
})
afterAll(() => game.stop())

test('the automatic fight of a test build plays match after match, and notes what each brought', async () => {
  await game.tap('btn_begin')
  await game.write('txt_name', 'ann')
  await game.write('txt_password', 'open sesame')
  await game.tap('button_login')
  await game.tap('btn_create')
  await game.reachHome()
  await game.tap('btn_tests')
  await new Duelist(game).confirm('ViewShareTest', 'btn_fly')
  await game.see('ItemFlyGoods')
  await game.reachHome()
  await game.tap('btn_autoFight')
  const { m_vectorAutoFightData: played } = VOAutoFightControl.getInstance()
  for (let seconds = 0; played.length < 2 && seconds < 60; seconds++) await game.wait(1000)
  const { role } = game.onServer
  expect(played.filter(({ isWin }) => isWin)).toHaveLength(ladderOf(role).tally.winNum)
  expect(played).toMatchObject([
    { isRobot: true, scoreBefore: 0 },
    { scoreBefore: played[0].scoreAfter, scoreAfter: attribute(role, Attr.ROLE_ATTR_SCORE) },
  ])
})
