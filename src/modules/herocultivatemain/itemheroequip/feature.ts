import { showRewards } from '@/modules/gameItems/showRewards'
import { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { confirmed, isRefused } from '@/modules/panels/replies'
import { RecieveHeroCultivate } from '@/modules/protocol/herocultivate'
import { go } from '@/modules/utils/go'
import type { Int64 } from '@/utils/Int64'
import { AttrChangeTipsControl } from '../AttrChangeTipsControl'
import { summed } from '../growth'
import { heroHooks } from '../heroHooks'
import { openEquipInfo, withSuccess } from './equipWays'
import { attackByEffects } from './gearEffects'
import { VoItemHeroEquipBagControl } from './vos/VoItemHeroEquipBagControl'
import { attributesOfPiece, VoItemHeroEquipControl } from './vos/VoItemHeroEquipControl'
import { VoItemHeroEquipServer } from './vos/VoItemHeroEquipServer'

export function plugIn(): void {
  const store = VoItemHeroEquipControl.getInstance()
  const bag = VoItemHeroEquipBagControl.getInstance()
  const server = VoItemHeroEquipServer.getInstance()

  VOItemControl.getInstance().on('ITEM_ARRIVING', bag, bag.itemEquipBagRedPoint)
  go.heroEquipInfo = item => item instanceof VOHeroEquip && openEquipInfo(item)
  heroHooks.attributes.push(hero => [...store.getHeroEquipAttributes(hero), ...attackByEffects(hero)])

  // What has changed comes before each reply, in the sync of items.
  RecieveHeroCultivate.handle({
    __sc__p_role_equiplevelup: confirmed(() => server.event('STRENGTHENED')),
    __sc__p_role_equipposup: confirmed(({ equipUUID }) =>
      withPiece(equipUUID, piece => {
        floatChange(server)
        server.event('WORN', piece)
      }),
    ),
    __sc__p_role_equipposdown: confirmed(() => server.event('TAKEN_OFF')),
    __sc__p_role_equipposallup: confirmed(() => {
      floatChange(server)
      store.tellOfGrowth()
    }),
    __sc__p_role_equipposalldown: reply => store.afterAllDown(!isRefused(reply)),
    __sc__p_role_batchequipposup: confirmed(() => store.tellOfGrowth('item_hero_equip_all_up_success_tips')),
    __sc__p_role_batchequipposdown: reply => store.afterTeamDown(!isRefused(reply)),
    __sc__p_role_equip_starup: confirmed(({ context }) =>
      withPiece(context.equipUUID, piece => {
        server.event('FORGED')
        withSuccess(view => view.openForged(piece))
      }),
    ),
    __sc__p_role_equip_reset: confirmed(
      ({ restore }) => {
        server.event('RESET')
        showRewards(restore)
      },
      { 1: 'refusal_invalid', 2: 'equip_nothing_to_reset' },
    ),
  })
}

function withPiece(uuid: Int64, use: (piece: VOHeroEquip) => void): void {
  const item = VOItemControl.getInstance().getItemByUUID(uuid)
  if (item instanceof VOHeroEquip) use(item)
}

/** What a piece gives counts only beyond what the one before it gave. */
function floatChange({ m_cacheAllUpData: worn, replaced }: VoItemHeroEquipServer): void {
  const attributes = (pieces: readonly VOHeroEquip[]) => pieces.flatMap(piece => attributesOfPiece(piece))
  const lost = attributes(replaced).map(({ type, value }) => ({ type, value: -value }))
  AttrChangeTipsControl.getInstance().OpenAttrViewByType(summed(attributes(worn), lost))
}
