/*
 * Runs the page of a limit challenge: it hands the shared run page this activity's record, prize
 * steps, allowed losses and revival prices, and adds the featured hero and the team. The store is
 * keyed by activity ID, so the getters look up the current activity's data anew at each use.
 * Joining, claiming and reviving only send a request with that ID; no method here writes the
 * outcome into the record.
 */
import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import type { UI_ItemHeroIcon } from '@/guicode/viewuicode/basic_component'
import { UI_ViewLimitChallengeMain } from '@/guicode/viewuicode/game_limit_challenge'
import { FightType } from '@/modules/battle/base/fightTypes'
import { heldHero } from '@/modules/herocultivatemain/vos/heroLists'
import { searchMatch } from '@/modules/playassemble/addMode'
import { pickModeTeam } from '@/modules/playassemble/kit/pickModeTeam'
import { RunPage } from '@/modules/playassemble/kit/RunPage'
import { tellOfRuneChange } from '@/modules/playassemble/kit/showRun'
import { heroAt, showTeam } from '@/modules/playassemble/kit/showTeam'
import { SendActivity } from '@/modules/protocol/activity'
import { single } from '@/utils/single'
import { featuredRelicLevel } from './lentRelics'
import { limitChallengeScenes } from './scenes'
import { configOf, featuredRowOf, VoLimitChallengeControl } from './VoLimitChallengeControl'

export class LimitChallengeMainControl extends RunPage<UI_ViewLimitChallengeMain> {
  static readonly getInstance = single(
    () => new LimitChallengeMainControl(UI_ViewLimitChallengeMain, limitChallengeScenes.main),
  )

  private readonly store = VoLimitChallengeControl.getInstance()

  protected get record() {
    return this.store.getData(this.activityID)
  }

  protected get steps() {
    return this.store.stepsOf(this.activityID)
  }

  /**
   * The row has to exist: the assertion only quiets the compiler, so an activity ID without a row
   * throws here, while featuredRowOf copes with one.
   */
  protected get lives() {
    return configOf(this.activityID)!.limitFailNum
  }

  protected get revivalCosts() {
    const { failFirstCost, failSecondCost, failCost } = configOf(this.activityID)!
    return [failFirstCost, failSecondCost, failCost]
  }

  override initOnceWhenOnShow(): void {
    super.initOnceWhenOnShow()
    this.view.m_btn_team.onClick(this, this.join)
  }

  /**
   * The page is one shared instance that can be shown for another activity next time, so the store
   * is told of the activity at each showing and not just once.
   */
  override updateOnShow(): void {
    super.updateOnShow()
    this.store.curActivity = this.activity
    if (this.record.runeChg) tellOfRuneChange()
  }

  /**
   * The first hero in the map is named as the featured one; with an empty map the text gets four
   * asterisks. The relics are drawn after showTeam, because they write on a card of the list it
   * fills.
   */
  protected override draw(): void {
    super.draw()
    this.view.m_txt_line.visible = !this.record.isJoin
    const heroes = this.record.heroMap.values.map(heroAt)
    this.view.m_txt_featured.text = word('limit_featured', heroes[0]?.getName() ?? '****')
    showTeam(this.view.m_list_hero, heroes, () => this.join())
    this.drawLentRelics()
  }

  /**
   * Needs card 0 of the list. With a lent level of 30, a hero at 12 shows +30, one at 45 keeps
   * +45, and one at 0, or not held at all, stays at 0.
   */
  private drawLentRelics(): void {
    const row = featuredRowOf(this.activityID)
    const level = row ? featuredRelicLevel(heldHero(row.heroID)?.m_equipmentTotalLev ?? 0, row) : 0
    const card = this.view.m_list_hero.getChildAt(0) as UI_ItemHeroIcon
    card.c_show_equipment.pageIf('equipment level', level)
    card.m_txt_equipment.text = `+${level}`
  }

  /** Also changes the team of a player who has joined. */
  protected join(): void {
    // Joining and changing the team send the same request; only isNew differs. The featured hero's
    // ID is passed as disabled, or 0 when the activity has no such row.
    const { activityID, closing } = this
    const disabled = [featuredRowOf(activityID)?.heroID ?? 0]
    pickModeTeam(
      this.record,
      {
        fightType: FightType.limitChallenge,
        disabled,
        isNew: !this.record.isJoin,
        bubble: word('limit_rule_wins'),
        isGemOptional: true,
        closing,
      },
      (heroMap, gemID) => SendActivity.__cs__p_activity_joinlimitchallenge({ activityID, heroMap, gemID }),
    )
  }

  /**
   * The same match type is the key of the hooks in feature.ts, so both have to change together.
   */
  protected match(): void {
    searchMatch(TypeMatching.MATCH_TYPE_LIMIT_CHALLENGE)
  }

  /**
   * A prize is known by its number of wins, the same key by which stepsOf looks up whether it was
   * received.
   */
  protected claim(winNum: number): void {
    SendActivity.__cs__p_activity_receivelimitchallengeprize({ activityID: this.activityID, winNum })
  }

  protected revive(type: number): void {
    SendActivity.__cs__p_activity_resetlimitchallengefailnum({ activityID: this.activityID, type })
  }
}
