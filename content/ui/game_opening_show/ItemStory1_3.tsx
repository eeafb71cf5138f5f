import { story } from '../theme/story'

export const ItemStory1_3 = story('1_3')
