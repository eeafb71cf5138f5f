import { signDay } from '../theme/dayGifts'

export const ItemSignInDrop = signDay(114)
