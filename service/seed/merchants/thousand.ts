import type { MerchantSketch } from './sketch';

/**
 * A food hall with a thousand dishes: twenty kitchens that serve any two of their eleven things together, and fifty dishes each.
 * A kitchen: name | first word of its dishes | what holds them | lowest price | its things, each with its picture.
 */
const kitchens = `
Phở | Phở | clear | 55 | tái 🥩, nạm 🍖, gầu 🥓, gân 🧅, bò viên 🧆, đuôi bò 🌶️, gà xé 🍗, trứng chần 🥚, sụn 🌿, sách 🥬, sốt vang 🍷
Bún | Bún | red | 49 | riêu cua 🦀, chả cá 🐟, giò heo 🍖, bò bắp 🥩, ốc 🐌, tôm 🦐, mực 🦑, chả lụa 🍥, đậu hũ 🧈, huyết 🍅, nấm 🌰
Hủ tiếu | Hủ tiếu | clear | 52 | tôm 🦐, mực 🦑, sườn 🍖, thịt bằm 🥩, gan 🌿, cật 🥓, trứng cút 🥚, cá viên 🧆, xíu mại 🍅, hoành thánh 🥟, cải xanh 🥬
Mì trứng | Mì | clear | 49 | hoành thánh 🥟, xá xíu 🍖, vịt tiềm 🍗, bò viên 🧆, sườn non 🥓, cá viên 🍥, gà xé 🍗, tôm 🦐, nấm đông cô 🌰, cải thìa 🥬, trứng lòng đào 🥚
Cơm tấm | Cơm tấm | rice | 42 | sườn 🍖, bì 🌿, chả trứng 🥚, ba rọi 🥓, gà nướng 🍗, cá kho 🐟, tôm rim 🍤, lạp xưởng 🌭, trứng ốp la 🥚, đậu hũ 🧈, xíu mại 🧆
Cơm chiên | Cơm chiên | rice | 49 | tôm 🦐, gà xé 🍗, cá mặn 🐟, lạp xưởng 🌭, thơm 🍍, bò bằm 🥩, trứng muối 🥚, bắp 🌽, nấm 🌰, cua 🦀, kim chi 🌶️
Cháo | Cháo | milk | 35 | gà xé 🍗, sườn 🍖, cá lóc 🐟, hàu 🦪, nấm rơm 🌰, trứng muối 🥚, tôm 🦐, bò bằm 🥩, đậu xanh 🫘, bí đỏ 🎃, hành gừng 🫚
Bánh mì | Bánh mì | | 25 | pa-tê 🥖, chả lụa 🍥, thịt nướng 🍖, xíu mại 🧆, ốp la 🥚, heo quay 🥓, gà xé 🍗, phô mai 🧀, cá ngừ 🐟, xúc xích 🌭, bơ 🧈
Xôi | Xôi | rice | 22 | gà xé 🍗, lạp xưởng 🌭, chà bông 🥓, trứng kho 🥚, chả lụa 🍥, thịt kho 🥩, pa-tê 🧈, hành phi 🧅, đậu xanh 🫘, nấm 🌰, dừa 🥥
Bánh xèo | Bánh xèo | | 55 | tôm 🦐, thịt ba rọi 🥓, nấm 🌰, mực 🦑, giá đậu 🫛, củ hủ dừa 🥥, vịt bằm 🍗, hến 🐚, bắp non 🌽, trứng 🥚, gà xé 🍗
Xào | Mì xào | | 52 | bò 🥩, tôm 🦐, mực 🦑, gà 🍗, cải ngọt 🥬, nấm 🌰, bông cải 🥦, hành tây 🧅, cà rốt 🥕, đậu hũ 🧈, ớt chuông 🫑
Salad | Salad | | 55 | ức gà 🍗, cá hồi 🍣, trứng 🥚, bơ 🥑, tôm 🦐, bò nướng 🥩, phô mai 🧀, bắp 🌽, cà chua 🍅, đậu gà 🫘, dưa leo 🥒
Lẩu | Lẩu | red | 189 | hải sản 🦐, bò 🥩, gà 🍗, nấm 🌰, cá 🐟, mực 🦑, cua 🦀, măng 🎋, kim chi 🌶️, đậu hũ 🧈, ếch 🍗
Nướng | Xiên nướng | | 45 | bò 🥩, heo 🍖, gà 🍗, tôm 🦐, mực 🦑, bạch tuộc 🐙, nấm 🌰, bắp 🌽, ớt chuông 🫑, cá viên 🍥, ba rọi 🥓
Trà trái cây | Trà | | 35 | đào 🍑, cam 🍊, chanh dây 🍋, dâu 🍓, xoài 🥭, thơm 🍍, dưa lưới 🍈, táo 🍏, nho 🍇, kiwi 🥝, việt quất 🫐
Trà sữa | Trà sữa | | 38 | trân châu 🧋, khoai môn 🍠, ca cao 🍫, mật ong 🍯, dừa 🥥, dâu 🍓, phô mai 🧀, pudding 🍮, matcha 🌿, hạt dẻ 🌰, đậu đỏ 🫘
Sinh tố | Sinh tố | | 35 | bơ 🥑, xoài 🥭, dâu 🍓, chuối 🍌, thơm 🍍, dừa 🥥, dưa lưới 🍈, việt quất 🫐, táo 🍎, cà rốt 🥕, kiwi 🥝
Nước ép | Nước ép | | 32 | cam 🍊, táo 🍎, cà rốt 🥕, thơm 🍍, dưa hấu 🍉, nho 🍇, lê 🍐, cần tây 🥬, chanh 🍋, kiwi 🥝, cà chua 🍅
Chè | Chè | milk | 22 | đậu đỏ 🫘, dừa 🥥, chuối 🍌, khoai môn 🍠, hạt sen 🌰, nhãn 🍈, bắp 🌽, thạch 🍮, sương sáo 🧊, dâu 🍓, xoài 🥭
Kem | Kem | | 25 | dừa 🥥, sô-cô-la 🍫, dâu 🍓, xoài 🥭, chuối 🍌, matcha 🌿, bơ 🥑, việt quất 🫐, hạt dẻ 🌰, mật ong 🍯, bánh quy 🍪`;

const DISHES_EACH = 50;
const glasses: Readonly<Record<string, string>> = {
  'Trà trái cây': '🍹',
  'Trà sữa': '🧋',
  'Sinh tố': '🥤',
  'Nước ép': '🥤',
  Kem: '🍨',
  Xào: '🍝',
  Salad: '🥗',
  Nướng: '🍢',
};

function createMenu() {
  return kitchens
    .trim()
    .split('\n')
    .map((line) => {
      const [name = '', word = '', vessel = '', price = '', things = ''] = line.split('|').map((part) => part.trim());
      const foods = things
        .split(', ')
        .map((thing) => ({ name: thing.slice(0, thing.lastIndexOf(' ')), picture: thing.slice(thing.lastIndexOf(' ') + 1) }));
      const pairs = foods.flatMap((first, index) => foods.slice(index + 1).map((second) => [first, second] as const)).slice(0, DISHES_EACH);
      const dishes = pairs.map(([first, second], index) => {
        const picture = `${vessel} ${glasses[name] ?? ''}${first.picture}${second.picture}`.trim();
        const marks = index < 1 ? '*' : index % 12 === 7 ? '-10' : '';
        return `${word} ${first.name} ${second.name} | ${Number(price) + (index % 8) * 3} | ${picture} | ${word} với ${first.name} và ${second.name} | ${marks}`;
      });
      return [`= ${name}`, ...dishes].join('\n');
    })
    .join('\n');
}

export const thousand: MerchantSketch = {
  id: 'bach-vi-quan',
  name: 'Bách Vị Quán',
  cuisine: 'Khu ẩm thực, Món Việt',
  about: 'Hai mươi bếp, đúng một ngàn món',
  address: '40 Trần Bạch Đằng',
  hours: '0-24',
  rating: '4.4 2890 31000',
  fields: { itemCountLimitPerOrder: 30 },
  menu: createMenu(),
};
