import type { Pictures } from '../../tools/pictures'
import { icon } from '../art/icons'

export default { 'share/taptapshow.png': () => icon('people-hugging', 200) } satisfies Pictures
