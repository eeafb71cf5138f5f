import { story } from '../theme/story'

export const ItemStory3_1 = story('3_1')
