import { serverSeconds } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { timer } from '@/engine/Timer'
import { perRole } from '@/modules/gamestate/perRole'
import { type PTCL_T_Role_Farmland, SendFarm } from '@/modules/protocol/farm'
import { single } from '@/utils/single'

/** A land as the server has told it, with its countdowns as times in UTC seconds; 0 where none runs. */
export type VOFarmLandData = Readonly<PTCL_T_Role_Farmland & { nextPrizeAt: number; leaseEndsAt: number }>

/** The six lands. Nothing ripens here: when a countdown ends, the server is asked. */
export class VOFarmControl extends Dispatcher<'FARM_CHANGE'> {
  static readonly getInstance = single(() => new VOFarmControl())

  readonly role = perRole(() => ({
    lands: [] as readonly VOFarmLandData[],
    /** The land whose harvest is under way, as it was before. */
    getRewardVo: undefined as VOFarmLandData | undefined,
  }))

  set FarmLandData(farmland: readonly PTCL_T_Role_Farmland[]) {
    const now = serverSeconds()
    const after = (seconds: number): number => (seconds > 0 ? now + seconds : 0)
    this.role.lands = farmland.map(land => ({
      ...land,
      nextPrizeAt: after(land.nextPrizeCD),
      leaseEndsAt: after(land.expireCD),
    }))
    const waits = farmland.flatMap(land => [land.nextPrizeCD, land.expireCD]).filter(seconds => seconds > 0)
    timer.clear(this, this.ask)
    if (waits.length) timer.once(Math.min(...waits) * 1000, this, this.ask)
    this.event('FARM_CHANGE')
  }

  landOf(id: number): VOFarmLandData | undefined {
    return this.role.lands.find(land => land.farmlandID === id)
  }

  get hasHarvest(): boolean {
    return this.role.lands.some(land => land.prizeNum > 0)
  }

  harvest(land: VOFarmLandData, isExtra: boolean): void {
    this.role.getRewardVo = land
    SendFarm.__cs__p_role_farmharvest({ farmlandID: land.farmlandID, isExtra })
  }

  /** After a logout there is nobody to ask. */
  private ask(): void {
    if (this.role.lands.length) SendFarm.__cs__p_role_getfarmdata({})
  }
}
