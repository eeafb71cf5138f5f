import { EventType } from '@/modules/activitys/EventType'
import { diamonds, gold } from '../../content/prizes'
import type { EventLife } from '../play/eventLife'
import { pay, tap } from '../play/steps'

export default [
  {
    clientType: 11,
    way: ['entrance_firstCharge'],
    page: 'ViewFirstCharge',
    redPoint: false,
    async act(game) {
      await pay(game, 'btn_charge')
      await tap(game, 'day_1 > btn_get')
    },
    pays: diamonds(60),
  },
  {
    clientType: 12,
    way: ['entrance_secondCharge'],
    page: 'ViewFirstCharge',
    redPoint: false,
    async act(game) {
      await pay(game, 'btn_charge')
      await tap(game, 'day_1 > btn_get')
    },
    pays: diamonds(300),
  },
  {
    clientType: EventType.newPlayerBox,
    way: ['entrance_newPlayerBox'],
    page: 'ViewFirstCharge',
    redPoint: false,
    act: game => pay(game, 'gear_851003 > btn_buy'),
    pays: gold(5000),
  },
  {
    clientType: EventType.channelCharge,
    page: 'ViewFirstRechargeForTovrel',
    redPoint: false,
    act: game => pay(game, 'btn_buy'),
    pays: diamonds(180),
    isDaily: true,
  },
  {
    clientType: EventType.chargeTiers,
    way: ['entrance_chargeTiers'],
    page: 'ViewUserNewFirstCharge',
    redPoint: false,
    async act(game) {
      if (await game.sees('btn_one_key')) await pay(game, 'btn_one_key')
      await tap(game, 'btn_get')
    },
    pays: diamonds(60),
    isDaily: true,
  },
  {
    clientType: EventType.singleCharge,
    way: ['drifting_1'],
    page: 'ViewSingleRecharge',
    redPoint: false,
    act: game => pay(game, 'gear_851021 > btn_buy'),
    pays: diamonds(60),
  },
] satisfies EventLife[]
