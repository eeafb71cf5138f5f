/** A file that a batch needs; `VOSubloadItem` is its pooled form. */
export interface SubloadItem {
  /** Path below "resource/". */
  readonly assetName: string
  /** One of `AssetType`. */
  readonly assetType: number
  /** Kind of a skeleton template; none or 0 counts as 1. */
  readonly paramInt?: number
}

/** Files that are loaded together. */
export interface ISubloading {
  /** It comes wherever the player goes meanwhile, such as rewards. */
  readonly lasts?: boolean
  /** The player hasn't asked for it, and so isn't shown that it is on its way. */
  readonly isUnasked?: boolean
  /** How far it moves the opening screen's bar, if another batch goes on from there. */
  readonly openingShare?: number
  /** What to load; it is only read. */
  getSubloadlist(): readonly SubloadItem[]
  /** The files are there, though the bar still moves: for what need not wait for it. */
  onFilesLoaded?(): void
  /** The next screen is still being made: it doesn't show before. */
  isBusy?(): boolean
  /** Everything has loaded, in so many milliseconds. */
  onloadComplete(ms: number): void
}
