import { word } from '@/globals/word'
import { BattleMode } from '@/modules/activitys/vos/VOActivityInfo'
import { editArrayGroup } from '@/modules/common_choose_hero/pickers'
import { BanPKMainControl } from '@/modules/game_banPK/panel_banPKMain/BanPKMainControl'
import { MatchingControl } from '@/modules/gameMatch/panel_matching/MatchingControl'
import { SelectMatchNewControl } from '@/modules/gameMatch/panel_matching/SelectMatchNewControl'

const LEAGUE_LOOK = 3
const WITH_BAN_PICK = 1
const FORM_WORDS = ['league_form_plain', 'league_form_banPick', 'league_form_arrayGroup'] as const
const FORM_RULES = [undefined, 'league_rules_banPick', 'league_rules_arrayGroup'] as const

export interface LeagueMatch {
  readonly showType: number
  /** One of `BattleMode`. */
  readonly battleMode: number
  /** Of the activity, or of the king league's row. */
  readonly id: number
  readonly battleArrayGroup: number
  /** Without it the three teams can only be edited. */
  readonly mayMatch: boolean
  /** The day's matches, where the last look at the team shows them. */
  readonly times?: readonly [played: number, allowed: number]
  onCancel?(): void
}

/** How its matches are played. There is nothing to tell of the plain form. */
export const formRules = (battleMode: number): string => {
  const rules = FORM_RULES[battleMode]
  return rules ? `${word(rules)}<br>` : ''
}

export const formText = (battleMode: number): string => word(FORM_WORDS[battleMode])

/** Leads to the matching screen by the way that the league's form asks for. */
export function startLeagueMatch({
  showType,
  battleMode,
  id,
  battleArrayGroup,
  mayMatch,
  times,
  onCancel,
}: LeagueMatch): void {
  const search = (): void => MatchingControl.getInstance().showScene(showType, 0, 0, onCancel)
  if (battleMode === BattleMode.banPick)
    BanPKMainControl.getInstance().sendBanMatch(showType, WITH_BAN_PICK, id, onCancel)
  else if (battleMode === BattleMode.arrayGroup)
    editArrayGroup(showType, mayMatch, battleArrayGroup, onCancel)
  else
    SelectMatchNewControl.getInstance().showPopView(
      times ? 1 : 0,
      LEAGUE_LOOK,
      search,
      onCancel,
      times?.[0],
      times?.[1],
    )
}
