import { picture } from '../../art/svg'

/** Hills with trees, two screens wide: the second half is the first again. */
export function hills(ground: string, trees: string, height: number) {
  const tree = (x: number, size: number): string =>
    `<path d="M${x} ${height * 0.62 - size}l${size * 0.36} ${size}h${-size * 0.72}z" fill="${trees}"/>`
  const half = `<path d="M-1 ${height}V${height * 0.55}Q110 ${height * 0.05} 240 ${height * 0.5}T480 ${height * 0.4}Q560 ${height * 0.3} 641 ${height * 0.55}V${height}Z" fill="${ground}"/>
    ${tree(70, height * 0.5)}${tree(140, height * 0.36)}${tree(430, height * 0.56)}${tree(560, height * 0.4)}`
  return picture(`patrol hills ${ground}`, 1280, height, `${half}<g transform="translate(640)">${half}</g>`)
}
