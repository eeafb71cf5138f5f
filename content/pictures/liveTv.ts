import type { Pictures } from '../../tools/building/pictures'
import { icon } from '../art/icons'
import { settings } from '../settings'

export default { [settings.live_tv_club_cdn_url.value]: () => icon('movie-camera', 220) } satisfies Pictures
