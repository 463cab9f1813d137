export const fake = { isHidden: false };

export const hideSplash = () => {
  fake.isHidden = true;
};
