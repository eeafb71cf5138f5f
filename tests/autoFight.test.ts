import { afterAll, expect, test } from 'vitest'
import { VersionInit } from '@/globals/VersionInit'
import { VOAutoFightControl } from '@/modules/battle/autofight/VOAutoFightControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { attribute } from '../server/attributes'
import { ladderOf } from '../server/ladder'
import { openGame } from './play/startGame'

const game = await openGame()
afterAll(() => game.stop())

test('the automatic fight of a test build plays match after match, and notes what each brought', async () => {
  await game.logIn()
  Object.assign(VersionInit, { isVersionRelease: 0 })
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
