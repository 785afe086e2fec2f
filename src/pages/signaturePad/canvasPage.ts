interface Pen {
  backgroundColor: string;
  penMinWidth: number;
  penMaxWidth: number;
}

/**
 * The web page that the user signs on. It reports everything twice, as a message and in its address, because
 * not every web view delivers both.
 */
export const canvasPage = (pen: Pen) => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>
  html, body { height: 100%; margin: 0; overflow: hidden; }
  canvas { display: block; width: 100%; height: 100%; transform: translateZ(0); touch-action: none; }
</style>
</head>
<body>
<canvas></canvas>
<script>
const { backgroundColor, penMinWidth, penMaxWidth } = ${JSON.stringify(pen)};

function executeNativeFunction(name, args) {
  const json = JSON.stringify(args);
  window.ReactNativeWebView?.postMessage(json);
  location.hash = '&executeFunction<-' + name + '&&arguments<-' + json + '&';
}

window.onerror = (message, url, line, column) =>
  executeNativeFunction('jsError', { message, url, line, column });

const canvas = document.querySelector('canvas');
const ink = canvas.getContext('2d');
let width, height, isUntouched, finger, last, middle, thickness;

function resize(newWidth, newHeight) {
  const ratio = window.devicePixelRatio || 1;
  [width, height] = [newWidth, newHeight];
  canvas.width = width * ratio;
  canvas.height = height * ratio;
  ink.scale(ratio, ratio);
  ink.lineCap = 'round';
  clear();
}

function clear() {
  isUntouched = true;
  ink.fillStyle = backgroundColor;
  ink.fillRect(0, 0, width, height);
}

function pointOf({ clientX, clientY, timeStamp }) {
  const box = canvas.getBoundingClientRect();
  return { x: (clientX * width) / box.width, y: (clientY * height) / box.height, time: timeStamp };
}

// The line bends at the points and joins halfway between them, which makes it round.
function drawTo(point, end) {
  ink.lineWidth = thickness;
  ink.beginPath();
  ink.moveTo(middle.x, middle.y);
  ink.quadraticCurveTo(last.x, last.y, end.x, end.y);
  ink.stroke();
  last = point;
  middle = end;
}

canvas.onpointerdown = event => {
  if (finger !== undefined) return;
  finger = event.pointerId;
  canvas.setPointerCapture(finger);
  isUntouched = false;
  last = middle = pointOf(event);
  thickness = (penMinWidth + penMaxWidth) / 2;
  // A line without any length would leave no dot.
  drawTo(last, { ...last, x: last.x + 0.1 });
};

canvas.onpointermove = event => {
  if (event.pointerId !== finger) return;
  for (const step of event.getCoalescedEvents?.() ?? [event]) {
    const point = pointOf(step);
    const speed = Math.hypot(point.x - last.x, point.y - last.y) / Math.max(point.time - last.time, 1);
    // A quick stroke is thin, as with a real pen, but never changes at once.
    thickness += (Math.max(penMaxWidth / (speed + 1), penMinWidth) - thickness) * 0.3;
    drawTo(point, { x: (last.x + point.x) / 2, y: (last.y + point.y) / 2 });
  }
};

canvas.onpointerup = canvas.onpointercancel = event => {
  if (event.pointerId !== finger) return;
  drawTo(last, last);
  finger = undefined;
};

const actions = {
  clear,
  getDataURL: () => executeNativeFunction('getDataURL', {
    base64DataUrl: isUntouched ? '' : canvas.toDataURL('image/png'),
    type: 'getDataURL',
  }),
};

function hear({ data }) {
  let message;
  try { message = JSON.parse(data); } catch {}
  actions[message?.action]?.();
}

function reportSize() {
  if (window.ReactNativeWebView?.postMessage.length !== 1) return setTimeout(reportSize, 100);
  executeNativeFunction('canvasSize', { width, height, type: 'canvasSize' });
}

function start(doubleWidth, doubleHeight) {
  resize(doubleWidth / 2, doubleHeight / 2);
  reportSize();
  // Android's web view speaks to the document, that of iOS to the window.
  document.addEventListener('message', hear);
  window.addEventListener('message', hear);
  // The phone may still be turning.
  window.onresize = () => {
    if (isUntouched) resize(document.body.clientWidth, document.body.clientHeight);
  };
}

const step = 250;
const longest = 3000;

// A web view that is being opened changes its size, so two equal readings in a row count.
function whileDocumentSizeNotSet(attempt, widthBefore, heightBefore) {
  try {
    const { clientWidth, clientHeight } = document.body;
    const newWidth = 2 * clientWidth || window.innerWidth || 0;
    const newHeight = 2 * clientHeight || window.innerHeight || 0;
    if (newWidth && newHeight && newWidth === widthBefore && newHeight === heightBefore) {
      start(newWidth, newHeight);
    } else if (attempt <= Math.floor(longest / step)) {
      setTimeout(whileDocumentSizeNotSet, step, attempt + 1, newWidth, newHeight);
    } else {
      alert('Timed out trying to load SignaturePad, tried ' + attempt + ' times in ' + longest + 'ms.');
      start(700, 700);
    }
  } catch (error) {
    alert(error.message);
  }
}
whileDocumentSizeNotSet(0, 0, 0);
</script>
</body>
</html>`;
