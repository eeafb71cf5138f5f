/*
 * Runs a loop over several screens: showing the home page starts a record and, after a delay, the
 * search; in battle a random draw picks the camp that loses its lives; the balance message
 * completes the record and leads home, where the loop begins again. `active` gates these steps,
 * and `m_curVOAutoFight` holds the match under way from the home page until its balance.
 */
import { TypeMatching } from '@/consts/TypeMatching'
import { timer } from '@/engine/Timer'
import { VersionInit } from '@/globals/VersionInit'
import { MatchingControl } from '@/modules/gameMatch/panel_matching/MatchingControl'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { hint } from '@/modules/hint/hint'
import { SubloadingHome } from '@/modules/home/control/SubloadingHome'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { RecieveFight } from '@/modules/protocol/fight'
import { RandomUtils } from '@/utils/RandomUtils'
import { single } from '@/utils/single'
import { Camp } from '../base/kinds'
import { PveActionControl } from '../base/PveActionControl'
import { LIVES } from '../base/rules'
import { outside } from '../base/seams/outside'
import { VOPveControl } from '../base/vos/VOPveControl'
import { VOAutoFight, VOAutoFightControl } from './VOAutoFightControl'

const SEARCH_AFTER_MS = 3000
const PAUSE_MS = 2000

/** For developers: plays ladder matches one after another, and lets a coin decide each. A release never starts it. */
export class AutoFightControl {
  static readonly getInstance = single(() => new AutoFightControl())

  active = false

  private m_curVOAutoFight: VOAutoFight | undefined

  constructor() {
    HomePageControl.getInstance().on('EVENT_SHOW', this, this.autoMatch)
    RecieveFight.handle({ __sc__p_role_fightbalance: ({ bWin }) => this.autoHome(bWin) })
    // The battle reaches this class only through this seam, which is filled once the singleton has
    // been made.
    outside.autoFinishBattle = () => this.autoFinishBattle()
  }

  start(): void {
    this.active = !VersionInit.isVersionRelease
    this.autoMatch()
  }

  /**
   * Pending delays are dropped with the current match, which therefore never enters the list.
   * Printing must come before the reset, which empties the record.
   */
  stop(): void {
    const record = VOAutoFightControl.getInstance()
    this.active = false
    this.m_curVOAutoFight = undefined
    timer.clearAll(this)
    record.printData()
    record.reset()
  }

  autoMatch(): void {
    if (!this.active) return
    const {
      playName: name,
      score: scoreBefore,
      score_match: scoreMatchBefore,
    } = MeControl.getInstance().voRole
    hint('hint_text_20')
    // The home page may be shown again before the search has begun.
    if (!this.m_curVOAutoFight) VOAutoFightControl.getInstance().m_battleTimes++
    // Made anew at every showing, so the scores from before the match are the latest ones.
    this.m_curVOAutoFight = Object.assign(new VOAutoFight(), { name, scoreBefore, scoreMatchBefore })
    timer.once(SEARCH_AFTER_MS, this, this.search)
  }

  autoFinishBattle(): void {
    const entry = this.m_curVOAutoFight
    if (!this.active || !entry) return
    const { bRobot, nickName } = VOGameMatchControl.getInstance().getRoleAbstract(Camp.other)
    // Heroes are noted for robots only; against a person the list stays empty.
    const heroes = bRobot ? VOPveControl.getInstance().getBattleHeroList(Camp.other) : []
    // A draw of 51 wins, one of 50 loses. This is provisional: `autoHome` overwrites it with the
    // result from the balance.
    entry.isWin = RandomUtils.randomMinMaxInt(1, 100) > 50
    entry.isRobot = bRobot
    entry.otherName = nickName
    entry.robotHeros = heroes.map(({ voItemHero }) => voItemHero.heroData.strName)
    hint(entry.isWin ? 'hint_text_21' : 'hint_text_22')
    // The camp named here is the loser: the other one after a won draw, the own one after a lost
    // draw.
    timer.once(PAUSE_MS, this, this.fell, [entry.isWin ? Camp.other : Camp.own])
  }

  /** Two who both play by themselves may both draw a victory: the balance says who had it. */
  autoHome(isWin: boolean): void {
    const entry = this.m_curVOAutoFight
    if (!this.active || !entry) return
    const me = MeControl.getInstance()
    hint('hint_text_23')
    me.stopDelayRefreshData()
    Object.assign(entry, { isWin, scoreAfter: me.voRole.score, scoreMatchAfter: me.voRole.score_match })
    VOAutoFightControl.getInstance().addAutoFightItem(entry)
    // Cleared so that the next home page counts a new match, and a repeated balance finds no entry
    // and does nothing.
    this.m_curVOAutoFight = undefined
    timer.once(PAUSE_MS, this, this.goToHome)
  }

  goToHome(): void {
    if (this.active) SubloadingHome.show()
  }

  private search(): void {
    MatchingControl.getInstance().showScene(TypeMatching.MATCH_TYPE_BATTLE)
  }

  private fell(camp: number): void {
    // The battle may have ended during the pause. Taking `LIVES` at one blow costs the camp a full
    // set.
    if (outside.isInBattle()) PveActionControl.getInstance().playerBloodChange(camp, LIVES, 0)
  }
}
