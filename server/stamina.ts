import { LIFE_CARD } from '@/modules/game_breaktrough/trialRules'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { MonthCardPrivilegeTableData } from '@/staticdata/shop'
import { sumOf } from '@/utils/sumOf'
import { settings } from '../content/settings'
import { attribute, setAttribute } from './attributes'
import { take } from './bag'
import { kept } from './kept'
import type { Role } from './roles'
import { rowsOf } from './tables'
import { now } from './time'

// Stamina pays for the brave trials and for mythic plus. It comes back by the clock, also while the player is away.

/** Whether the role owns the card of mythic plus. */
export const lifeCard = kept('life card', () => ({ isOwned: false }))

export const lifeCardPrivileges = (role: Role): MonthCardPrivilegeTableData | undefined =>
  lifeCard(role).isOwned
    ? rowsOf(MonthCardPrivilegeTableData).find(row => row.monthCardType === LIFE_CARD)
    : undefined

const mostOf = (role: Role): number =>
  settings.roguelikepower_max_num.value + (lifeCardPrivileges(role)?.mysticRealmPowerUpLimit ?? 0)

/** Adds what time has brought, and gives what the role has now. A role that never had any is full. */
export function staminaOf(role: Role): number {
  const step = settings.roguelikepower_rocover_time.value
  const held = attribute(role, Attr.ROLE_ATTR_GAMEPOWER)
  const since = attribute(role, Attr.ROLE_ATTR_GAMEPOWERLASTTIME)
  const gained = Math.min(Math.floor((now() - since) / step), mostOf(role) - held)
  if (gained <= 0) return held
  setAttribute(role, Attr.ROLE_ATTR_GAMEPOWERLASTTIME, since ? since + gained * step : now())
  setAttribute(role, Attr.ROLE_ATTR_GAMEPOWER, held + gained)
  return held + gained
}

/** Time that has passed at the limit counts for nothing: call it before the role falls below, or the limit rises. */
export function stopStaminaClock(role: Role): void {
  if (staminaOf(role) >= mostOf(role)) setAttribute(role, Attr.ROLE_ATTR_GAMEPOWERLASTTIME, now())
}

export const hasStamina = (role: Role, cost: readonly Drop[]): boolean =>
  staminaOf(role) >= sumOf(cost, ({ dropNum }) => dropNum)

export function spendStamina(role: Role, cost: readonly Drop[]): void {
  stopStaminaClock(role)
  take(role, cost)
}
