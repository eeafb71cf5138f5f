import { story } from '../theme/story'

export const ItemStory2_1 = story('2_1')
