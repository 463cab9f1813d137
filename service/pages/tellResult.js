const { message } = document.currentScript.dataset;
const say = () => window.zorbin.say(message);
// By then the app knows the page's address, which it needs to accept the message.
window.addEventListener('load', () => {
  say();
  if (location.search.includes('isRepeated')) setTimeout(say, 300);
});
