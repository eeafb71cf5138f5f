import { wave } from '../../flights'

export default wave(8)
