const { message } = document.currentScript.dataset;
const say = () => window.zorbin.say(message);
// The app must know by then which page speaks.
window.addEventListener('load', () => {
  say();
  if (location.search.includes('isSaidTwice')) setTimeout(say, 300);
});
