/** A page that shows maps and effects through the game's own code, for `gallery.ts`. */
// The screen first: from then on sprites are drawn.

import { AssetControl } from '@/common/assets/AssetControl'
import { XMLControl } from '@/common/configs/XMLControl'
import { VOPlistControl } from '@/common/plist/VOPlistControl'
import { ImageProxy } from '@/common/render/ImageProxy'
import { TextureAtlas } from '@/common/textures/TextureAtlas'
import { TiledMap } from '@/common/tiledmap/data/TiledMap'
import { TiledMapRender } from '@/common/tiledmap/render/TiledMapRender'
import { startScreen } from '@/engine/canvas/screen'
import { frameLoop } from '@/engine/FrameLoop'
import { loader } from '@/engine/Loader'
import { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'

const load = (...files: string[]): Promise<void> =>
  new Promise(resolve =>
    loader.load(
      files.map(file => `resource/${file}`),
      () => resolve(),
    ),
  )

function picture(name: string): ImageProxy {
  const image = new ImageProxy()
  image.reset(name)
  return image
}

/** The first picture lies below the map. Tiles for boards show the board that they name. */
async function showMap(name: string, pictures: string[]): Promise<void> {
  await load(...pictures)
  TiledMapRender.setTiledObjectCreateHandler('tileSkin', ({ image }) => picture(image.source))
  const map = new TiledMapRender()
  map.resetTiledMap(new TiledMap(XMLControl.getInstance().getResXMLObj(`${name}.tmx`)))
  stage.removeChildren()
  stage.addChild(picture(pictures[0]))
  stage.addChild(map)
}

/** Each effect is a row, each of its frames a cell of 64 points. */
async function showEffects(name: string): Promise<void> {
  await load(`effect/${name}.png`)
  const { plists, animations } = VOPlistControl.getInstance().getVOPlist(name)
  const sheet = AssetControl.getInstance().getTexture(`effect/${name}.png`)!
  const atlas = new TextureAtlas(sheet, XMLControl.getInstance().getResXMLObj(plists[0]))
  stage.removeChildren()
  ;[...animations.values()].forEach(({ spriteFrames }, row) => {
    spriteFrames.forEach((frame, column) => {
      const cell = stage.addChild(new Sprite()).pos(column * 64, row * 64)
      cell.graphics.texture(atlas.getTexture(frame)!, 0, 0, 64, 64)
    })
  })
}

// Effects are mostly seen on grass.
document.body.style.background = '#7fca6c'
await startScreen(document.querySelector('canvas')!)
loader.basePath = '/.cache/content/'
await load('cfg/config.data')
XMLControl.getInstance().parse()
frameLoop.start()
Object.assign(window, { showMap, showEffects, ready: true })
