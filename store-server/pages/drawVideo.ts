import { escape } from './drawPage';

interface Video {
  title: string;
  /** The address of what it shows. */
  picture: string;
}

/**
 * The page on which the video site plays a video, with the parts by which apps know what to leave out. The video is a
 * drawing that moves for ten seconds, once somebody starts it.
 */
export const drawVideo = ({ title, picture }: Video) => `<!doctype html>
<html lang="es-CO">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escape(title)}</title>
<style>${style}</style>
</head>
<body>
<div id="app">
<header id="header-bar">Videos</header>
<div id="player-container-id">
<div class="video">
<img src="${picture}" alt="">
<p>Así llega a tu casa</p><p>Míralo de cerca</p><p>Pídelo en Norvanta</p>
</div>
<button class="play" aria-label="Reproducir"></button>
<div class="time"><i></i></div>
<button class="whole" aria-label="Pantalla completa"></button>
</div>
<main class="watch-below-the-player">
<h1>${escape(title)}</h1>
<p>Más videos</p>
</main>
</div>
<script>
const player = document.querySelector('#player-container-id');
const play = document.querySelector('.play');
const turn = (isPlaying) => {
  player.classList.toggle('playing', isPlaying);
  play.ariaLabel = isPlaying ? 'Pausar' : 'Reproducir';
};
play.onclick = () => turn(!player.classList.contains('playing'));
document.querySelector('.whole').onclick = () =>
  document.fullscreenElement ? document.exitFullscreen() : player.requestFullscreen();
document.querySelector('.time i').onanimationend = () => {
  turn(false);
  for (const animation of player.getAnimations({ subtree: true })) animation.currentTime = 0;
};
</script>
</body>
</html>`;

const style = `
* { box-sizing: border-box; }
body { margin: 0; background: #1d1d1b; font: 700 16px/1.4 Montserrat, "Segoe UI", system-ui, sans-serif; }
#app { display: flow-root; min-height: 100vh; background: #f0f0f0; }
#header-bar { padding: 12px 16px; background: #fff; }
#player-container-id { position: sticky; top: 0; aspect-ratio: 16 / 9; overflow: hidden; background: #dcebf7; }
.video img, .video p, .time i { animation: 10s linear forwards paused; }
.playing * { animation-play-state: running !important; }
.video img { position: absolute; left: 4%; top: 6%; height: 82%; mix-blend-mode: multiply; animation-name: show; }
.video p { position: absolute; left: 54%; right: 4%; top: 34%; margin: 0; opacity: 0; animation-name: say; animation-duration: 3.3s; }
.video p:nth-of-type(2) { animation-delay: 3.3s; }
.video p:nth-of-type(3) { animation-delay: 6.6s; }
@keyframes show { 30% { transform: rotate(-6deg) scale(1.1); } 60% { transform: rotate(6deg) scale(.95); } 80% { transform: scale(1.15); } }
@keyframes say { 15%, 85% { opacity: 1; } }
@keyframes pass { to { width: 100%; } }
.play, .whole { position: absolute; border: 0; background: none; color: #fff; cursor: pointer; }
.play { inset: 0; width: 100%; }
.play::before { content: "▶" / ""; display: inline-block; width: 64px; border-radius: 32px; background: #1d1d1bcc; font-size: 26px; line-height: 64px; }
.playing .play::before { opacity: 0; }
.time { position: absolute; inset: auto 0 0; height: 4px; background: #0003; }
.time i { display: block; width: 0; height: 4px; background: #e30613; animation-name: pass; }
.whole { right: 4px; bottom: 4px; width: 44px; height: 44px; }
.whole::before { content: ""; display: block; width: 18px; height: 14px; margin: auto; border: 3px solid #1d1d1b; border-radius: 3px; }
.watch-below-the-player { padding: 16px; }
h1 { margin: 0; font-size: 18px; }
`;
