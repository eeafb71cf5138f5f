// Says on the page why the game doesn't begin: the browser can't run its first script, or that didn't come. It runs before that
// script, and uses only what any browser reads.

function tell(text) {
  // Once the stage is there, the game speaks for itself.
  if (!window.stage) document.getElementById('trouble').textContent = text
}

function tellThatTooOld() {
  tell(
    '浏览器版本太旧，请更新后再玩。\n\nThis browser is too old for the game. Please update it: ' +
      'Safari 15, Chrome 90, Firefox 100 or later.',
  )
}

function reload() {
  if (!window.stage) location.reload()
}

function hearError(event) {
  if (/SyntaxError/.test(event.message)) tellThatTooOld()
  if (event.target.tagName !== 'SCRIPT') return
  tell("游戏没有加载完，点这里再试一次。\n\nThe game couldn't load. Tap to try again.")
  window.addEventListener('pointerup', reload)
}

if (!('noModule' in document.createElement('script')) || !window.createImageBitmap) tellThatTooOld()
// A file that doesn't come is told to its element alone, and heard here on the way there.
window.addEventListener('error', hearError, true)
