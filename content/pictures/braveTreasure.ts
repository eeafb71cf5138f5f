import { braveTreasure } from '../braveTreasure'
import { groupPictures } from '../groupDraws'

export default groupPictures(braveTreasure)
