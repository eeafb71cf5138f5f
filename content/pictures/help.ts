import type { Pictures } from '../../tools/building/pictures'
import { icon } from '../art/icons'
import { guideScene } from '../guideScenes'
import { guidePages, guidePicture, menuDrawings } from '../help'
import { settings } from '../settings'

export default Object.fromEntries([
  ...guidePages.map((_, at) => [guidePicture(at + 1), () => guideScene(at)]),
  ...Object.entries(menuDrawings).map(([name, drawing]) => [
    `ui/icon/menu/${name}.png`,
    () => icon(drawing, 84),
  ]),
  [settings.home_notice_live_cdn_url.value, () => icon('television', 280)],
]) satisfies Pictures
