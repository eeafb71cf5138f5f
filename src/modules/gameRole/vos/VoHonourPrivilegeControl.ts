import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { MeControl } from '@/modules/me_data/MeControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { type PTCL_S_Role_GetCountryProvinceRankInfo, role, SendRole } from '@/modules/protocol/role'
import { HashMap } from '@/utils/HashMap'
import { single } from '@/utils/single'

/** By the item id of a hero's medal: the place that was won with it. */
export type HeroMedals = HashMap<number, { readonly rank: number }>

/** What the profiles ask of the server, and the honours that no other store holds. */
export class VoHonourPrivilegeControl extends Dispatcher<'HONOUR_CHANGE' | 'RENAMED'> {
  static readonly getInstance = single(() => new VoHonourPrivilegeControl())

  private readonly role = perRole(() => ({
    medals: new HashMap() as HeroMedals,
    ranks: new Map<string, PTCL_S_Role_GetCountryProvinceRankInfo>(),
    newName: '',
  }))

  /** The player's own, from the king league. */
  get kingLeagueHeroMedal(): HeroMedals {
    return this.role.medals
  }
  set kingLeagueHeroMedal(medals: HeroMedals) {
    this.role.medals = medals
    this.event('HONOUR_CHANGE')
  }

  requestC_Role_GetCountryProvinceRankInfo(showID: string): void {
    SendRole.__cs__p_role_getcountryprovincerankinfo({ showID })
  }

  receiveRanks(ranks: PTCL_S_Role_GetCountryProvinceRankInfo): void {
    this.role.ranks.set(ranks.showID, ranks)
    this.event('HONOUR_CHANGE')
  }

  ranksOf(showID: string): PTCL_S_Role_GetCountryProvinceRankInfo | undefined {
    return this.role.ranks.get(showID)
  }

  requestRole_modifyrolename(name: string): void {
    this.role.newName = name
    SendRole.__cs__p_role_modifyrolename({ name })
  }

  recieveRole_modifyrolename(): void {
    const me = MeControl.getInstance()
    me.voRole.playName = this.role.newName
    me.event('RESORCE_CHANGE')
    this.event('RENAMED')
  }

  /** Switches between the host's picture of the player and their portrait. */
  recieveC_Role_SetUrlHead(headUrl: string, isUrlHead: boolean): void {
    const me = MeControl.getInstance()
    me.choose(role.Role_SetUrlHead, { headUrl, isUrlHead }, Attr.ROLE_ATTR_ISURLHEAD, Number(isUrlHead))
  }
}
