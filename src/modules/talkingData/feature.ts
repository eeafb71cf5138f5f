/*
 * Turns messages and changes in the game into statistics events and attribution tracking. Numbers
 * from the server become tokens, which queue until the role's id is known and then go to the
 * platform together. Spending is found by comparing diamond counts between bag changes, and a
 * battle is reported when the game state switches to it.
 */
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { perRole } from '@/modules/gamestate/perRole'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { RecieveLogin } from '@/modules/protocol/login'
import { RecieveReportAdjust } from '@/modules/protocol/reportadjust'
import { settingText } from '@/modules/utils/setting'
import { TalkingDataControl } from './TalkingDataControl'
import { TalkingEvent } from './TalkingEvent'

const events = TalkingDataControl.getInstance

/** The token of an attribution event that the server names by its number. */
function tokenOf(id: number): string | undefined {
  // With a setting of `3,abc|7,def`, id 7 gives `def`. An id that is not listed gives undefined,
  // and nothing is queued for it.
  const pairs = settingText('adjust_server_events').split('|')
  return pairs.map(pair => pair.split(',')).find(([known]) => Number(known) === id)?.[1]
}

export function plugIn(): void {
  const { voRole } = MeControl.getInstance()
  /** Tokens that came before the role's id. */
  const waiting: string[] = []
  const track = (strId: string): void => {
    // `splice(0)` empties the queue as it is read, so a token goes out once. With an empty id the
    // tokens stay for the next call.
    if (strId)
      for (const token of waiting.splice(0)) PlatformSdkControl.getInstance().adjustTrack(token, strId)
  }

  reportSpending()
  reportBattles()

  RecieveReportAdjust.handle({
    __sc__p_role_vkadjust({ iAdjustID }) {
      const token = tokenOf(iAdjustID)
      if (token) waiting.push(token)
      track(voRole.strId)
    },
  })
  RecieveLogin.handle({ __sc__p_role_synroledata: ({ strId }) => track(strId) })
}

function reportSpending(): void {
  const bag = VOItemControl.getInstance()
  const purse = perRole(() => ({ diamonds: 0 }))
  bag.on('ITEM_CHANGE', purse, () => {
    const left = bag.getCountByStaticId(ItemId.diamond)
    // The purse starts at 0, so a first count of 500 gives -500 and is not reported. A later count
    // of 440 reports 60 spent and 440 left.
    const spent = purse.diamonds - left
    if (spent > 0) events().sendTalkingDataByCoin(TalkingEvent.diamondsSpent, spent, left)
    purse.diamonds = left
  })
}

function reportBattles(): void {
  const states = GameStateControl.getInstance()
  states.on('EVENT_WHEN_SWITCH', events(), (state: number) => {
    const match = VOGameMatchControl.getInstance().getMatchData()
    const heroes = VOItemControl.getInstance().getHerosReadyForFight()
    if (state === GameState.battle && match)
      events().sendTalkingDataByBattle(TalkingEvent.battleBegun, heroes, match.fightType)
  })
}
