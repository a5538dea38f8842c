/**
 * Builds a loading screen out of a style sheet and a cover element, and takes both away after the
 * document fires 'app-loaded'. The sheet is generated from four colours: the start colour is the
 * panels' own background, and the other three are the stops at 25, 75 and 100 % of their colour
 * cycle. One class on the cover whitens and narrows the panels and fades the ring, so the script
 * only has to add that class and clean up.
 */
const style = (start, [first, second, third]) => `
.preloader > * { position: fixed; z-index: 10000 }
.preloader-panel { top: 0; width: 50vw; height: 100vh; background: ${start}; animation: preloader-colour 4s infinite alternate }
.preloader-panel:first-child { left: 0 }
.preloader-panel:nth-child(2) { right: 0 }
.preloader-ring { z-index: 10001; inset: calc(50% - 40px) auto auto calc(50% - 40px); width: 80px; height: 80px }
.preloader-ring i { position: absolute; inset: 0; animation: preloader-turn 1.2s cubic-bezier(0.5, 0, 0.5, 1) infinite }
.preloader-ring i::after { content: ''; position: absolute; top: 62px; left: 62px; width: 7px; height: 7px; border-radius: 50%; background: #696969 }
.preloader-done .preloader-panel { animation: none; background: #ffffff; width: 0; transition: background 0.3s 0.3s, width 0.6s 0.3s }
.preloader-done .preloader-ring { opacity: 0; transition: opacity 0.3s }
@keyframes preloader-colour { 25% { background: ${first} } 75% { background: ${second} } 100% { background: ${third} } }
@keyframes preloader-turn { to { transform: rotate(360deg) } }`

/**
 * Remembers an event that fired before preload ran; otherwise the cover could wait for an event
 * that has already passed.
 */
let isLoaded = false
document.addEventListener('app-loaded', () => {
  console.info('App loaded')
  isLoaded = true
})

/** Covers the screen with two panels in changing colours, which open when the app has loaded. */
export const preload = (start, colours) => {
  if (isLoaded) return
  const sheet = Object.assign(document.createElement('style'), {
    id: 'preloader-style',
    textContent: style(start, colours),
  })
  const cover = Object.assign(document.createElement('div'), { className: 'preloader' })
  // Each dot starts 36 ms after the one before, so the eighth trails the first by 252 ms.
  const dots = Array.from({ length: 8 }, (_, dot) => `<i style="animation-delay: ${dot * 36}ms"></i>`).join('')
  cover.innerHTML = `<div class="preloader-panel"></div><div class="preloader-panel"></div><div class="preloader-ring">${dots}</div>`
  document.head.append(sheet)
  document.body.prepend(cover)

  document.addEventListener('app-loaded', () => {
    setTimeout(() => cover.classList.add('preloader-done'), 150)
    setTimeout(() => {
      cover.remove()
      sheet.remove()
    }, 750)
  })
}
