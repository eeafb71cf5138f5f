import { story } from '../theme/story'

export const ItemStory3_2 = story('3_2')
