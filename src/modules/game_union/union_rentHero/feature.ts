/*
 * Connects the server's replies about hero loans with the two stores, one for lending and one for
 * borrowing. Panels send requests and watch the stores, so a reply reaches them only by way of the
 * store it updates here.
 */
import { confirmed } from '@/modules/panels/replies'
import { Refusal } from '@/modules/protocol/Refusal'
import {
  type PTCL_S_Sociaty_War_RoleBorrowHeroFromSociaty as Borrowed,
  RecieveSociaty,
} from '@/modules/protocol/sociaty'
import { unlessRefused } from '../refusals'
import { VOUnionBorrowHeroControl } from '../vo/VOUnionBorrowHeroControl'
import { showUnlessChest } from '../vo/VOUnionShopControl'
import { VoUnionBorrowHeroOutControl } from '../vo/VoUnionBorrowHeroOutControl'

const LOAN_OVER = 8

const REFUSALS = {
  [LOAN_OVER]: 'union_borrow_hero_time_over',
  9: 'union_borrow_hero_num_full',
  [Refusal.taken]: 'union_borrow_has_hero',
} as const

export function plugIn(): void {
  const lending = VoUnionBorrowHeroOutControl.getInstance()
  const borrowing = VOUnionBorrowHeroControl.getInstance()
  const borrowed = unlessRefused<Borrowed>(
    'PTCL_S_Sociaty_War_RoleBorrowHeroFromSociaty_ERROR_',
    REFUSALS,
    reply => borrowing.event('HERO_BORROWED', reply),
  )
  RecieveSociaty.handle({
    __sc__p_sociaty_war_rolegetborrowoutherodata: confirmed(reply => lending.update(reply.borrowOutHeroData)),
    __sc__p_sociaty_war_roleborrowouthero: confirmed(reply => lending.update(reply)),
    __sc__p_sociaty_war_rolereceiveborrowoutheroprize: confirmed(({ prize }) => {
      showUnlessChest(prize)
      // The prize reply is used for its prize alone, so the loan's new state has to be asked for.
      lending.requestRoleGetBorrowOutHero()
    }),
    __sc__p_sociaty_war_rolegetsociatyborrowhero: confirmed(reply =>
      borrowing.responseGetUnionHerosData(reply.borrowHeroData),
    ),
    __sc__p_sociaty_war_roleborrowherofromsociaty(reply) {
      // This refusal means that the list on screen is out of date, so it is fetched again. The
      // reply still goes on to `borrowed`, which deals with the refusal itself.
      if (reply.errorcode === LOAN_OVER) borrowing.requestGetUnionHerosData()
      borrowed(reply)
    },
  })
}
