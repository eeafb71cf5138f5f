import { matchButton } from '../theme/leagues'

export const ButtonKingLeagueBattle = matchButton()
