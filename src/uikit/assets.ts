import { loader } from '@/engine/Loader'

const ROOT = 'resource/'

/** Where a file is fetched: below "resource/", unless its path begins there already or leads elsewhere. */
export const contentUrl = (path: string): string => (/^(\w+:|\/|resource\/)/.test(path) ? path : ROOT + path)

/** What the kit asks for resources and sounds. Addresses begin at the content root: "resource/gui/x.fui". */
export interface AssetProvider {
  /** A loaded resource, or nothing. */
  getRes(url: string): any
  /** Fetches a file by its address or its path below "resource/". `done` comes later, also after a failure. */
  load(path: string, done: () => void, progress?: null, type?: string): void
  playOneShotSound(url: string): void
}

/** The provider in use: the plain loader without sounds, until the game puts its own here. */
export const assets: { provider: AssetProvider } = {
  provider: {
    getRes: url => loader.getRes(url),
    load: (path, done, progress, type) => loader.load(contentUrl(path), done, progress, type),
    playOneShotSound: () => {},
  },
}
