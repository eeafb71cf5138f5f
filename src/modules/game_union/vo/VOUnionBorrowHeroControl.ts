/*
 * Keeps the guild mates' heroes that the player can borrow right now. A reply arrives grouped by
 * player; it is flattened into one list, filtered, sorted and then announced. Those who read the
 * list can therefore count on known heroes with at least one loan left.
 */
import { Dispatcher } from '@/engine/Dispatcher'
import { MeControl } from '@/modules/me_data/MeControl'
import {
  type PTCL_T_Sociaty_War_BorrowHero,
  type PTCL_T_Sociaty_War_BorrowHeroData,
  SendSociaty,
} from '@/modules/protocol/sociaty'
import { qualityOf } from '@/modules/utils/items'
import { ItemTableData } from '@/staticdata/items'
import type { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'
import { perGuild } from './perGuild'

export interface VOUnionBorrowHeroItem extends PTCL_T_Sociaty_War_BorrowHero {
  readonly m_playerID: Int64
  readonly m_playerNickName: string
}

/**
 * Quality outweighs level as long as levels stay below 1000: quality 5 at level 20 is worth 5020,
 * quality 4 at level 99 only 4099.
 */
const worth = ({ heroData: { heroID, heroLevel } }: VOUnionBorrowHeroItem): number =>
  1000 * qualityOf(heroID) + heroLevel

/** The heroes that guild mates lend. "HERO_BORROWED" comes with the reply, which lists all that the player has borrowed. */
export class VOUnionBorrowHeroControl extends Dispatcher<'BORROW_LIST_CHANGE' | 'HERO_BORROWED'> {
  static readonly getInstance = single(() => new VOUnionBorrowHeroControl())

  private readonly held = perGuild(() => ({ offered: [] as VOUnionBorrowHeroItem[] }))

  /** The best first. */
  get m_unionBorrowHeros(): readonly VOUnionBorrowHeroItem[] {
    return this.held.offered
  }

  requestGetUnionHerosData(): void {
    SendSociaty.__cs__p_sociaty_war_rolegetsociatyborrowhero({})
  }

  responseGetUnionHerosData({ players }: PTCL_T_Sociaty_War_BorrowHeroData): void {
    // `keys` and `values` run in parallel, so `at` finds the owner's id. It must be read before
    // flattening, which loses the player's index.
    this.held.offered = players.values
      .flatMap(({ nickname, heros }, at) =>
        heros.values.map(loan => ({ ...loan, m_playerID: players.keys[at], m_playerNickName: nickname })),
      )
      .filter(
        loan =>
          ItemTableData.getData(loan.heroData.heroID) &&
          !MeControl.getInstance().isMe(loan.m_playerID) &&
          loan.lastTime &&
          loan.borrowNum < loan.borrowMaxNum,
      )
      .sort((a, b) => worth(b) - worth(a))
    this.event('BORROW_LIST_CHANGE')
  }
}
