import { matchButton } from '../theme/leagues'

export const ButtonKingLeagueBattle = matchButton(['今日剩余', 'Left today'])
