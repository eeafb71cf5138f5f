import type { RandomNames } from '../../../src/modules/createrole/roleName'

const list = (words: string): string[] => words.split(' ')

/** Every first part with every second one fits a role's name. */
const names: RandomNames = {
  ch: {
    first: list(
      '勇敢的 快乐的 机智的 闪亮的 神秘的 无敌的 温柔的 淡定的 幸运的 飞翔的 沉默的 热血的 追风 烈焰 寒冰 雷霆 星辰 月光 黎明 暮色 翡翠 黄金 白银 森林',
    ),
    second: [
      list('骑士 剑客 游侠 法师 船长 猎人 忍者 王子 铁匠 守卫 巨龙 雄狮 苍狼 飞鹰 熊猫 旅人'),
      list('公主 精灵 魔女 女侠 仙子 歌者 舞者 女王 弓手 祭司 凤凰 白鹿 灵狐 夜莺 小猫 蔷薇'),
    ],
  },
  en: {
    first: list(
      'Brave Merry Clever Shiny Mystic Mighty Gentle Calm Lucky Swift Silent Bold Storm Flame Frost Thunder Star Moon Dawn Dusk Jade Golden Silver Forest',
    ),
    second: [
      list(
        'Knight Blade Ranger Wizard Captain Hunter Ninja Prince Smith Guard Dragon Lion Wolf Hawk Panda Rover',
      ),
      list('Lady Elf Witch Heroine Fairy Singer Dancer Queen Archer Oracle Phoenix Doe Fox Lark Kitten Rose'),
    ],
  },
}

export default names
