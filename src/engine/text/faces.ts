/**
 * The type faces of the game. The display face has Latin letters and figures only;
 * everything else, Chinese above all, is set in the device's own sans.
 */
const DEVICE = '"PingFang SC", "Noto Sans SC", "Noto Sans CJK SC", "Microsoft YaHei", sans-serif'

export const faces = {
  display: `"Lilita One", ${DEVICE}`,
  plain: DEVICE,
}

export type Face = keyof typeof faces
