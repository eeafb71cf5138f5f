import type { UI_ItemDropBlood, UI_ItemFightBlood } from '@/guicode/viewuicode/game_pve'

/** Lets the hearts that are lost drop, and gives them. A boss takes two at a blow. */
export function showLives(blood: UI_ItemFightBlood, lives: number): readonly UI_ItemDropBlood[] {
  const before = blood.c_bloodNum.selectedIndex
  blood.c_bloodNum.selectedIndex = lives
  // The pages end where the view's hearts do.
  const left = blood.c_bloodNum.selectedIndex
  const lost: UI_ItemDropBlood[] = []
  for (let life = before; life > left; life--) {
    const heart = blood.getChild(`dropBlood_${life}`) as UI_ItemDropBlood
    lost.push(heart)
    heart.visible = true
    heart.t_drop.play(() => {
      heart.visible = false
    })
  }
  return lost
}
