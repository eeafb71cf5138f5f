import type { Pictures } from '../../tools/building/pictures'
import { gradeBadge } from '../art/badges'
import { icon } from '../art/icons'
import { star } from '../art/marks'
import { wordPictures } from '../art/titles'
import { dishes, feastTiers, feastTitle, flags, grades, guildPicture, jobSigns, levelTints } from '../guild'
import { feastTable, flag } from '../ui/game_union/art'

export default Object.fromEntries([
  ...flags.map((_, at) => [guildPicture('flag', at + 1), () => flag(at + 1)] as const),
  ...grades.map(
    ([colour, sign], at) => [guildPicture('grade', at + 1), () => gradeBadge(colour, sign, 0)] as const,
  ),
  ...levelTints.map(tint => [guildPicture('level', tint), () => star(tint, 56)] as const),
  ...Object.entries(jobSigns).map(([job, sign]) => [guildPicture('job', job), () => icon(sign, 48)] as const),
  ...dishes.map((dish, at) => [guildPicture('dish', at + 1), () => icon(dish, 128)] as const),
  ...dishes.map((dish, at) => [guildPicture('table', at + 1), () => feastTable(dish)] as const),
  ...feastTiers.map(([, sign], at) => [guildPicture('tier', at + 1), () => icon(sign, 72)] as const),
  ...feastTiers.flatMap(([, , name], at) => wordPictures(feastTitle(at + 1), name)),
]) satisfies Pictures
