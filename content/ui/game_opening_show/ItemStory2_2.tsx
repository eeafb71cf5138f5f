import { story } from '../theme/story'

export const ItemStory2_2 = story('2_2')
