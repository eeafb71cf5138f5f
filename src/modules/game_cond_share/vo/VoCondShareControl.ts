/*
 * Turns the server's friend shares into ready-made records and keeps them for the current role.
 * Assigning `condShareData` replaces the whole list, starts each share's countdown and then fires
 * the event. Readers mostly need `last`, the final entry in the server's order.
 */
import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { secondsUntil } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import {
  type PTCL_T_Role_CondShareData,
  type PTCL_T_Role_CondSharePlayer,
  SendRole,
} from '@/modules/protocol/role'
import { CondShareTableData } from '@/staticdata/events'
import { single } from '@/utils/single'

export interface CondShare {
  readonly row: CondShareTableData
  /** In server seconds. */
  readonly endTime: number
  readonly bReceive: boolean
  /** One place for each friend that is needed; empty ones come last. */
  readonly players: readonly (PTCL_T_Role_CondSharePlayer | undefined)[]
  readonly isGetReward: boolean
}

/**
 * Writers and readers of the countdown must both take the key from here, or they miss each other.
 */
export const condShareCD = (id: number): string => `CD_COND_SHARE-${id}`

/** Shares that pay when enough friends have come in through them in time. */
export class VoCondShareControl extends Dispatcher<'COND_SHARE_DATE'> {
  static readonly getInstance = single(() => new VoCondShareControl())

  private readonly role = perRole(() => ({ shares: [] as CondShare[] }))

  set condShareData({ condshares }: PTCL_T_Role_CondShareData) {
    this.role.shares = condshares.keys.flatMap((id, at) => {
      const row = CondShareTableData.getData(id)
      // Keys and values run in parallel, so the position of the id finds its data.
      const { endTime, bReceive, players: came } = condshares.values[at]
      if (!row) return []
      GameCDControl.getInstance().update(condShareCD(id), secondsUntil(endTime))
      // If 3 friends are needed and 2 have come, the last place is undefined and `every` fails. A
      // fourth friend would be cut off.
      const players = Array.from({ length: row.finishPlayerNum }, (_, place) => came.values.at(place))
      return { row, endTime, bReceive, players, isGetReward: players.every(Boolean) }
    })
    // The countdowns are set by now, so a listener that asks for the time left gets the new one.
    this.event('COND_SHARE_DATE')
  }

  /** The one that home shows. */
  get last(): CondShare | undefined {
    return this.role.shares.at(-1)
  }

  requestC_Role_ShareEnter(shareRoleID: string): void {
    SendRole.__cs__p_role_shareenter({ shareRoleID })
  }
}
