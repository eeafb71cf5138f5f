/** A request for one file, as those who wait for it see it. Its fields hold only while they are told. */
export interface ILoadMsg {
  /** The address that was fetched. */
  readonly url: string
  readonly assetName: string
  readonly assetType: number
  /** Whatever the first to bring one attached. */
  readonly param: any
  /** The loaded content; nothing after a failure. */
  readonly data: any
}
