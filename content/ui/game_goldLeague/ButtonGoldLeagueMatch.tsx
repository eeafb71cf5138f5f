import { matchButton } from '../theme/leagues'

export const ButtonGoldLeagueMatch = matchButton(['今日已战', 'Played today'])
