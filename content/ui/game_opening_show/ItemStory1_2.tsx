import { story } from '../theme/story'

export const ItemStory1_2 = story('1_2')
