import { loader } from '@/engine/Loader'

const ROOT = 'resource/'

/** What the kit asks for resources and sounds. Addresses begin at the content root: "resource/gui/x.fui". */
export interface AssetProvider {
  /** A loaded resource, or nothing. */
  getRes(url: string): any
  /** Fetches a file whose path has no "resource/" in front. `done` comes later, also after a failure. */
  load(path: string, done: () => void, progress?: null, type?: string): void
  playOneShotSound(url: string): void
}

/** The provider in use: the plain loader without sounds, until the game puts its own here. */
export const assets: { provider: AssetProvider } = {
  provider: {
    getRes: url => loader.getRes(url),
    load: (path, done, progress, type) => loader.load(ROOT + path, done, progress, type),
    playOneShotSound: () => {},
  },
}
