import { EventType } from '@/modules/activitys/EventType'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { item } from '../../content/rows'
import type { EventLife } from '../play/eventLife'
import { pay, tap } from '../play/steps'

const page = 'ViewActivityNoviceToPup'
const claim: EventLife['act'] = game => tap(game, 'btn_free')

export default [
  { clientType: EventType.rookiePacks, page, act: claim, pays: item(ItemId.gold, 300), isDaily: true },
  { clientType: EventType.dailyPacks, page, act: claim, pays: item(ItemId.gold, 200), isDaily: true },
  { clientType: EventType.advancedPacks, page, act: claim, pays: item(ItemId.gold, 400), isDaily: true },
  {
    clientType: EventType.lineUpPacks,
    page,
    redPoint: false,
    act: game => pay(game, 'gear_812021 > btn_buy'),
    pays: item(101, 30),
    isDaily: true,
  },
  { clientType: EventType.starterPacks, page, act: claim, pays: item(ItemId.gold, 500) },
] satisfies EventLife[]
