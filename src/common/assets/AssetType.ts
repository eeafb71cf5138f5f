/** What an asset is for. It decides how the file is fetched, and which pictures are freed together. */
export const AssetType = {
  /** Packed data files. */
  data: 1,
  /** Icons and all else that loaders show. */
  picture: 2,
  sound: 3,
  /** Atlas pages of the packages that every screen uses. */
  baseAtlas: 4,
  map: 8,
  /** Descriptions of UI packages. */
  package: 9,
  /** Atlas pages of the other packages. */
  atlas: 10,
  image: 11,
  /** Pictures that a battle frees when it is over. */
  battle: 20,
  /** Fetched by the skeleton loader. */
  skeleton: 25,
} as const
