/** What is loaded before the opening story. */
export default { story: { res: 'gui/game_opening_show.fui' } }
