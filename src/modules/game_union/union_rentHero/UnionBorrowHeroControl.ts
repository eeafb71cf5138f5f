/*
 * Lists the heroes that guild mates lend for the guild war and sends the request to borrow one. On
 * show the panel watches the list store and the war store, then asks for a fresh list. `draw`
 * reads everything from these two stores, so the panel keeps no copy of its own. A click on a cell
 * asks for confirmation before the request goes out, and the panel closes when the store raises
 * "HERO_BORROWED".
 */
import { word } from '@/globals/word'
import { UI_ViewUnionBorrowHero } from '@/guicode/viewuicode/game_union'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { fitToList } from '@/modules/panels/fitToList'
import { isComing } from '@/modules/panels/replies'
import { SendSociaty, sociaty } from '@/modules/protocol/sociaty'
import { single } from '@/utils/single'
import { GuildPanel } from '../GuildPanel'
import { guildScenes } from '../scenes'
import { VOUnionWarControl } from '../union_battle/VOUnionWarControl'
import { VOUnionBorrowHeroControl } from '../vo/VOUnionBorrowHeroControl'
import { askFirst, heroOf, quoted } from './lentHeroes'

/** Borrows a guild mate's hero. It closes once no battle of the war is left for it. */
export class UnionBorrowHeroControl extends GuildPanel<UI_ViewUnionBorrowHero> {
  static readonly getInstance = single(
    () => new UnionBorrowHeroControl(UI_ViewUnionBorrowHero, guildScenes.borrow),
  )

  private readonly store = VOUnionBorrowHeroControl.getInstance()
  private readonly war = VOUnionWarControl.getInstance()

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(this.store, 'BORROW_LIST_CHANGE')
    this.watch(this.war, 'WAR_CHANGE')
    this.hear(this.store, 'HERO_BORROWED', this.hideScene)
    this.keepFresh(() => this.store.requestGetUnionHerosData())
  }

  protected override draw(): void {
    if (this.war.whyNoBattle) return void this.hideScene()
    const loans = this.store.m_unionBorrowHeros
    // An empty list chooses the empty page only when its reply is no longer awaited.
    this.view.c_state.pageIf('heroes', loans.length || isComing(sociaty.Sociaty_War_RoleGetSociatyBorrowHero))
    this.view.m_hero_list.fill(
      loans,
      (cell, { heroData, borrowNum, borrowMaxNum, m_playerID, m_playerNickName }) => {
        // The assertion rests on the store, which drops loans whose hero has no row in the item
        // table.
        const hero = heroOf(heroData)!
        showHeroCard(cell.m_item_hero, hero)
        // Loans left: with 2 of 5 taken this shows 3. The store lists no hero that is fully taken,
        // so it is at least 1.
        cell.m_txt_num.text = `${word('txt_borrow_num_info')} ${borrowMaxNum - borrowNum}`
        cell.m_txt_name.text = word('union_borrow_from', m_playerNickName)
        cell.setClick(cell, () =>
          askFirst(
            word('txt_affirm_borrow_hero', quoted(m_playerNickName), quoted(hero.getName())),
            'answer_borrow',
            () =>
              SendSociaty.__cs__p_sociaty_war_roleborrowherofromsociaty({
                borrowHeroID: heroData.heroUUID,
                borrowPlayerID: m_playerID,
              }),
          ),
        )
      },
    )
    fitToList(this.view, this.view.m_hero_list)
  }
}
