import { groupPictures } from '../groupDraws'
import { turntable } from '../turntable'

export default groupPictures(turntable)
