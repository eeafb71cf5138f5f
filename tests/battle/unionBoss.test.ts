import { afterEach, expect, test, vi } from 'vitest'
import { FightType } from '@/modules/battle/base/fightTypes'
import { MonsterState, NetMod } from '@/modules/battle/base/kinds'
import { PveReconnectControl } from '@/modules/battle/base/net/PveReconnectControl'
import { PveActionControl } from '@/modules/battle/base/PveActionControl'
import { outside } from '@/modules/battle/base/seams/outside'
import { transport } from '@/modules/battle/base/seams/transport'
import { VOPveReportControl } from '@/modules/battle/base/vos/VOPveReportControl'
import { SociatyWarBossLevelTableData } from '@/staticdata/guild'
import { rowsOf } from '../../server/tables'
import { pass, startBattle } from './fixture'
import { monsters } from './monsters'

afterEach(() => vi.restoreAllMocks())

const ALONE = { fightType: FightType.unionWarBoss, netMod: NetMod.robot, campaignId: 827001 }

function meetBoss() {
  startBattle(ALONE)
  const { bossID, bossLevel, maxHP } = rowsOf(SociatyWarBossLevelTableData)[0]
  startBattle({ ...ALONE, boss: { bossID, bossLevel, bossHP: maxHP, bossMaxHP: maxHP } })
  return monsters().getBOMonstersDic().list[0]
}

test('a battle alone against a boss that could not be set up ends, once', () => {
  const lose = vi.spyOn(PveActionControl.getInstance(), 'playerBloodChange').mockImplementation(() => {})
  startBattle({ fightType: FightType.unionWarBoss, netMod: NetMod.robot })
  pass(1000)
  expect(lose).toHaveBeenCalledOnce()
})

test('a boss that could not be placed is not reported as beaten', () => {
  vi.spyOn(monsters(), 'addMonster').mockReturnValue(undefined)
  meetBoss()
  const report = VOPveReportControl.getInstance().getReportInfo()
  expect(report?.fightRoleInfo.values[0].sociatyWarBoss.values[0].totalDecHP.toNumber()).toBe(0)
})

test('a boss that falls while the line is cut ends the battle as soon as that can be told', () => {
  const told = vi.spyOn(transport, 'reportResult')
  const isLoggedIn = vi.spyOn(outside, 'isLoggedIn').mockReturnValue(false)
  const { voRole } = meetBoss()
  voRole.reduceHp(voRole.hp_really, 1)
  pass(1000)
  expect(told).not.toHaveBeenCalled()
  isLoggedIn.mockReturnValue(true)
  pass(100)
  expect(told).toHaveBeenCalledOnce()
})

test('a boss stands where it stood when its battle is taken up again', () => {
  meetBoss()
  pass(1000)
  const reconnect = PveReconnectControl.getInstance()
  reconnect.recieveSceneInfo(reconnect.collectSceneInfo())
  expect(
    monsters()
      .getBOMonstersDic()
      .list.map(({ stateType }) => stateType),
  ).toEqual([MonsterState.idle])
})
