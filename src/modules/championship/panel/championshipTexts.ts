import type { ViewControl } from '@/common/scene/ViewControl'
import { word } from '@/globals/word'
import { setting, settingText } from '@/modules/utils/setting'
import type { Component } from '@/uikit/Component'
import { TimeUtils } from '@/utils/TimeUtils'
import { ChampionshipKind } from '../championshipKinds'
import { VOChampionShipControl } from '../vos/VOChampionShipControl'

const store = VOChampionShipControl.getInstance
const leastRound = () => setting('championship_match_round_limit')
const leastTrophies = () => settingText('championship_new_player_score')
/** The co-op page shows this cup too, where mere victories would read as its own. */
const versus = {
  ownRank: 'championship_own_versus',
  score: (count: number) => word('championship_victories', count),
} as const

/** How one enters, in short and in full, what a score is, and how the own place reads elsewhere. */
const TEXTS = {
  [ChampionshipKind.newPlayer]: {
    condition: () => word('championship_new_condition', leastTrophies()),
    rule: () => word('championship_new_rule', leastTrophies()),
    ...versus,
  },
  [ChampionshipKind.fight]: {
    condition: () => word('championship_fight_condition'),
    rule: () => word('championship_fight_rule'),
    ...versus,
  },
  [ChampionshipKind.cooperation]: {
    condition: () => word('championship_text_attach_minround', leastRound()),
    rule: () => word('championship_text_attach_minround_info', leastRound()),
    ownRank: 'championship_own_rank',
    score: (round: number) => word('pve_battle_wave', round),
  },
} as const

export const textsOfKind = () => TEXTS[(store().kind ?? ChampionshipKind.newPlayer) as keyof typeof TEXTS]

/** Until it ends, or until the next one begins. A new player's has no end before they have entered it. */
export function showTimeLeft(host: ViewControl<Component>, text: { text: string }): void {
  const { kind, own, isRunning, m_curData } = store()
  const label = word(isRunning ? 'UI_describe_22' : 'UI_describe_23')
  const isWaiting = kind === ChampionshipKind.newPlayer && !own
  host.countdown(text, m_curData?.stateEndTime, {
    format: seconds =>
      isWaiting ? word('championship_new_waiting') : `${label} ${TimeUtils.formaterTwoUnit(seconds)}`,
    ended: () => store().requestGetChampionshipData(),
  })
}
