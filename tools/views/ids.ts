import { createHash } from 'node:crypto'

/** Addresses of views and pictures follow from names, so that they stay the same whatever else changes. */
const SCHEME = 'ui://'
const PACKAGE = 8

export const CLASSES = 'src/guicode/viewuicode'

/** The package whose pictures all others share. */
export const COMMON = 'basic_component'
export const BATTLE = 'game_pve'
/** Their pictures lie on pages by when they show, and a view needs only some of these. */
export const WITH_STAGES: readonly string[] = [COMMON, BATTLE]

export const hash = (text: string, length: number): string =>
  BigInt(`0x${createHash('sha256').update(text).digest('hex')}`)
    .toString(36)
    .slice(0, length)

/** Eight characters. */
export const packageId = (name: string): string => hash(name, PACKAGE)

export const pictureId = (key: string): string => `p_${hash(key, 8)}`

export const address = (packageName: string, item: string): string => SCHEME + packageId(packageName) + item

export const packageIdIn = (url: string): string => url.slice(SCHEME.length, SCHEME.length + PACKAGE)

export const itemIdIn = (url: string): string => url.slice(SCHEME.length + PACKAGE)
