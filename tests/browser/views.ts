/** Views of the game that take a finger, for `views.page.test.ts` and for the hand. */

import { startScreen } from '@/engine/canvas/screen'
import { frameLoop } from '@/engine/FrameLoop'
import { loader } from '@/engine/Loader'
import { Point } from '@/engine/Point'
import { stage } from '@/engine/Stage'
import { UI_ButtonDropDown, UI_ViewDropDownList } from '@/guicode/viewuicode/basic_component'
import { child, fixture } from '@/uikit/fixture'
import type { PackageFile } from '@/uikit/format'
import { root } from '@/uikit/root'
import type { UIObject } from '@/uikit/UIObject'
import { UIPackage } from '@/uikit/UIPackage'

const PACKAGE = 'resource/gui/basic_component'

/**
 * Loading takes two passes: the names of the atlas pages stand inside the package file, so that is
 * loaded and parsed first, and the package is registered once both loads are done.
 */
async function addPackage(): Promise<void> {
  const load = (files: string[]) => new Promise(done => loader.load(files, done))
  await load([`${PACKAGE}.fui`])
  const file = new TextDecoder().decode(loader.getRes<ArrayBuffer>(`${PACKAGE}.fui`))
  await load((JSON.parse(file) as PackageFile).atlas.map(page => `resource/gui/${page}`))
  UIPackage.addPackage(PACKAGE)
}

await startScreen(document.querySelector('canvas')!)
// The base path is set before the first load, since the paths in addPackage are relative.
loader.basePath = '/.cache/content/'
await addPackage()
stage.addChild(root.displayObject)

/**
 * The chain ends on the inner list, so `list` is what scrolls and renders, not the view around it.
 */
const list = root.addChild(UI_ViewDropDownList.createInstance()).setXY(20, 20).m_list_choose
list.m_listItemRender = (index, row) => {
  row.title = `Row ${index}`
}
// A hundred undefined entries are enough, because the renderer takes its text from the index
// alone.
list.dataSource = Array.from({ length: 100 })

const combo = root.addChild(UI_ButtonDropDown.createInstance()).setXY(20, 320)
combo.items = ['All', 'Fire', 'Ice', 'Earth']

const style = { size: 26, color: '#20304f' }
const form = fixture({
  size: [300, 60],
  children: [
    child('graph', 'back', { place: [0, 0, 300, 60], shape: 'rect', color: '#ffffff' }),
    child('input', 'field', { place: [10, 5, 280, 50], style, prompt: ['名字', 'Name'] }),
  ],
})
root.addChild(form).setXY(20, 700)

/** Where a finger meets an object, once that is there. */
const middle = (object: UIObject | undefined): Point | undefined =>
  object?.displayObject.localToGlobal(new Point(object.width / 2, object.height / 2))

frameLoop.start()
// The flag comes last, after the awaited loading and building, so a script that waits for `ready`
// finds the other names on the window too.
Object.assign(window, { root, list, combo, field: form.m_field, middle, ready: true })
