import { EventType } from '@/modules/activitys/EventType'
import { diamonds, gold } from '../../content/prizes'
import type { EventLife } from '../play/eventLife'
import type { Player } from '../play/Player'
import { pay, tap } from '../play/steps'

/** Without a hero, a price leads to the choice. */
async function buyForHero(game: Player, button: string): Promise<void> {
  if (await game.sees('hero_card_add')) await tap(game, button, 'ViewAddHeroCard > hero_115')
  await game.wait(3000)
  await pay(game, button)
}

export default [
  {
    clientType: EventType.chargeDays,
    page: 'ViewActivityTotalDayGift',
    redPoint: false,
    async act(game) {
      await buyForHero(game, 'btn_buy')
      await tap(game, 'btn_get')
    },
    pays: diamonds(120),
  },
  {
    clientType: EventType.legendWeek,
    page: 'ViewSevenDayLegend',
    redPoint: false,
    act: game => buyForHero(game, 'btn_buy'),
    pays: [16, 20, 29, 200000],
    isDaily: true,
  },
  {
    clientType: EventType.legendJourney,
    page: 'ViewActivityLegendJourner',
    redPoint: false,
    act: game => buyForHero(game, 'stage_1 > item_pool_2 > btn_buy'),
    pays: gold(10_000),
  },
  {
    clientType: EventType.privilege,
    way: ['entrance_privilege'],
    page: 'ViewActivityPrivilege',
    act: game => tap(game, 'btn_free'),
    pays: gold(1000),
  },
] satisfies EventLife[]
