const { message } = document.currentScript.dataset;
// The app must know by then which page speaks.
window.addEventListener('load', () => window.zorbin.say(message));
