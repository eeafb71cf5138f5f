import { word } from '@/globals/word'
import type { UI_ItemPlayerList, UI_ItemRoleLoader } from '@/guicode/viewuicode/game_apprentice'
import { lastSeen } from '@/modules/game_social/people'
import { MeControl } from '@/modules/me_data/MeControl'
import { decideOnce } from '@/modules/panels/decideOnce'
import { showPlayer } from '@/modules/panels/players'
import { DAY_SECONDS } from '@/utils/localDay'
import { ACTIVE_TIMES, Identity, Relation } from './apprenticeRules'
import type { VoPlayerBaseData } from './vos/VoApprenticePageControl'

export const activeTimeText = (pos: number): string =>
  word(`apprentice_active_time_${ACTIVE_TIMES[pos] ?? 0}`)

/** What a row offers: a button, which is grey while it would only say why not, or a few words. */
export type Offer = { readonly title: string; readonly isBarred?: boolean; run(): void } | string

/** The server told of the player at the login. Since then they may have changed their name and looks. */
function asTheyAre(player: VoPlayerBaseData): VoPlayerBaseData {
  const { voRole, head } = MeControl.getInstance()
  const { playName: nickName, sex, headFrameID, score } = voRole
  return player.showID === voRole.strId ? { ...player, ...head, nickName, sex, headFrameID, score } : player
}

/** Whoever has said nothing has a lower row. */
const SENTENCE_HEIGHT = 40

/** A player in a list, with what they have said about themselves. */
export function showCandidate(row: UI_ItemPlayerList, record: VoPlayerBaseData, offer: Offer): void {
  const player = asTheyAre(record)
  const { message, timepos } = player.apprenticeDataInfo
  const isLooking = player.apprenticeState === Relation.none
  const usual = isLooking && word(`apprentice_says_${player.apprenticeIdentity === Identity.master ? 2 : 1}`)
  showPlayer(row, player)
  row.m_txt_score.text = player.score
  // Whoever stays away for days answers nobody, whenever they used to play.
  row.m_txt_time.text = player.offlineTime > DAY_SECONDS ? lastSeen(player) : activeTimeText(timepos)
  row.m_txt_message.text = message || usual || ''
  row.height = row.designHeight - (row.m_txt_message.text ? 0 : SENTENCE_HEIGHT)
  row.c_btn_state.pageIf('words', typeof offer === 'string')
  if (typeof offer === 'string') row.m_txt_state.text = offer
  else {
    row.m_btn_apply.title = offer.title
    row.m_btn_apply.grayed = !!offer.isBarred
    decideOnce(row.m_btn_apply, row, offer.run)
  }
}

/** One half of a pair. */
export function showHalf(card: UI_ItemRoleLoader, player: VoPlayerBaseData, tellsPresence = false): void {
  showPlayer(card, asTheyAre(player))
  card.c_apprentice.page = player.apprenticeIdentity === Identity.master ? 'master' : 'apprentice'
  card.m_txt_online.text = tellsPresence ? lastSeen(player) : ''
}
