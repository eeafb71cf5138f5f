import { story } from '../theme/story'

export const ItemStory2_3 = story('2_3')
