const show = (id, value) => {
  const element = document.getElementById(id);
  if (element) element.textContent = JSON.stringify(value, null, 2) ?? '';
};

zorbin.functions.onLoginStatusChanged = (customer) => {
  show('customer', customer);
  show('globals', window.__ZORBIN__);
};

const silence = new Promise((resolve) => setTimeout(resolve, 2000, 'nothing'));
Promise.race([zorbin.call('getUserData'), silence]).then((customer) => show('customer', customer));

for (const button of document.querySelectorAll('[data-call]')) {
  button.addEventListener('click', async () => {
    show('answer', await zorbin.call(button.dataset.call, ...JSON.parse(button.dataset.values)));
  });
}
