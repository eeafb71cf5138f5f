import { DAY_SECONDS } from '@/utils/localDay'
import { FIRST_CHARGE } from '../../content/events/firstPurchases'
import { setAttribute } from '../../server/attributes'
import { did } from '../../server/deeds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '../../src/modules/protocol/data/enum/role'
import { pay, takeRewards, tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const { role } = game.onServer
  const close = (view: string) => tap(game, `${view} > btn_close`)
  const visit = async (entrance: string, view: string, more?: () => Promise<void>) => {
    await tap(game, `entrance_${entrance}`)
    await station(entrance, view)
    await more?.()
    await close(view)
  }
  const tab = async (name: string) => {
    await tap(game, `tab_${name}`)
    await station(name, `tab_${name}`)
  }

  await visit('firstCharge', 'ViewFirstCharge', () => tab('boxes'))
  did(role, 'recharged', { recharge: FIRST_CHARGE, count: 600 })
  await visit('secondCharge', 'ViewFirstCharge')
  await visit('oneYuan', 'ViewFirstRMBChargeTimeLimit')
  await visit('chargeTiers', 'ViewUserNewFirstCharge', async () => {
    await pay(game, 'btn_one_key')
    await tab('3')
  })
  await tap(game, 'drifting_1')
  await station('single', 'ViewSingleRecharge')
  await close('ViewSingleRecharge')
  await visit('monthSignIn', 'ViewMonthSignIn', async () => {
    await tap(game, 'btn_sign')
    await takeRewards(game)
  })
  await visit('welcome', 'ViewActivityCreateRole')
  await visit('heroRoad', 'ViewHeroRoad', async () => {
    await tap(game, 'btn_receive')
    await takeRewards(game)
    did(role, 'fought', { fightType: 1 })
    await station('progress', 'ViewHeroRoadTaskPopup')
  })
  await visit('comeback', 'ViewRegression', async () => {
    for (const name of ['vip', 'gift', 'task']) await tab(name)
  })
  await visit('privilege', 'ViewActivityPrivilege')
  setAttribute(role, Attr.ROLE_ATTR_RECHARGENUM, 512_800)
  await visit('nobleAmbassador', 'ViewNobleAmbassador')

  // Only who was there before can have missed a day.
  role.created -= 20 * DAY_SECONDS
  setAttribute(role, Attr.ROLE_ATTR_CREATETIME, role.created)
  await game.open()
  await game.see('opening')
  await game.reachHome()
  // On a busy machine it comes a while after home.
  await game.see('ViewRegression')
  await game.closeGreetings()
  await tap(game, 'entrance_monthSignIn')
  await station('missed days', 'ViewMonthSignIn')
  if (!(await game.sees('btn_repair'))) return
  await tap(game, 'btn_repair')
  await station('repair', 'btn_sign_cost')
}) satisfies Tour
