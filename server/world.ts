import { Int64 } from '@/utils/Int64'
import { singleFor } from '@/utils/single'
import { FIRST_ZONE_DIGITS } from '@/utils/zoneOfId'
import type { Accounts } from './accounts'
import { plain } from './names'
import type { Player } from './player'
import { makeResidents } from './residents'
import { type Kept, placeIn, type Role } from './roles'
import { grantShares } from './shares'

/** What the data file holds of a zone. */
export interface WorldData {
  kept: Kept
  residents?: Role[]
  /** Of the last role that a player has created. */
  lastSerial?: number
}

/** Residents are numbered from here on, far behind the players. */
const RESIDENT_SERIALS = 900_000

/** Everything asks for roles by their ids. Their lists are made anew when one comes or goes. */
const byId = singleFor((roles: readonly Role[]) => new Map(roles.map(role => [role.id, role])))

/** One zone: all its roles, and what they share. */
export class World {
  /** The roles that are being played, and by whom. */
  readonly present = new Map<Role, Player>()
  private areResidentsReady = false

  constructor(
    readonly zone: number,
    private readonly data: WorldData,
    private readonly accounts: Accounts,
  ) {
    for (const role of [...this.players, ...(data.residents ?? [])]) placeIn(this, role)
  }

  get kept(): Kept {
    return this.data.kept
  }

  /** The roles that belong to people, online or not. */
  get players(): readonly Role[] {
    return this.accounts.rolesIn(this.zone)
  }

  /** They fill rank lists, friends' lists and guilds. The first is the strongest. */
  get residents(): readonly Role[] {
    if (!this.areResidentsReady) {
      this.areResidentsReady = true
      this.data.residents ??= makeResidents(this, at => this.idOf(RESIDENT_SERIALS + at))
      for (const role of this.data.residents) placeIn(this, role)
      grantShares(this.data.residents)
    }
    return this.data.residents!
  }

  get roles(): Role[] {
    return [...this.players, ...this.residents]
  }

  get online(): Role[] {
    return [...this.present.keys()]
  }

  find(id: Int64 | string): Role | undefined {
    const digits = typeof id === 'string' ? id : String(id.toBigInt())
    return byId(this.players).get(digits) ?? byId(this.residents).get(digits)
  }

  named(name: string): Role | undefined {
    return this.roles.find(role => plain(role.name) === plain(name))
  }

  /** No id is given twice, not even that of a role that is gone. */
  newRoleId(): string {
    let serial = this.data.lastSerial ?? this.players.length
    do serial++
    while (this.find(this.idOf(serial)))
    this.data.lastSerial = serial
    return this.idOf(serial)
  }

  changed(): void {
    this.accounts.changed()
  }

  /** The last scene of each battle, by the match's name, as its message in base 64. */
  get scenes(): Record<string, string> {
    return this.accounts.scenes
  }

  /** The time in which the server was gone, in UTC seconds. */
  get pause() {
    return this.accounts.pause
  }

  private idOf(serial: number): string {
    return String(
      BigInt(FIRST_ZONE_DIGITS + this.zone) * BigInt(Int64.CONFIG_LONGLONG_AND_INT_SPLIT_NUM) +
        BigInt(serial),
    )
  }
}
