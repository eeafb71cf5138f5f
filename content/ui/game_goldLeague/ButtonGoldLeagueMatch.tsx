import { matchButton } from '../theme/leagues'

export const ButtonGoldLeagueMatch = matchButton()
