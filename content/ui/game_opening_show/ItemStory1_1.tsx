import { story } from '../theme/story'

export const ItemStory1_1 = story('1_1')
