import { markButton } from '../theme/buttons'

export const ButtonSelectSkill = markButton('up', 'blue')
