import type { MerchantSketch } from './sketch';

/**
 * A food hall with a thousand dishes: twenty kitchens that serve any two of their eleven things together, and fifty dishes each.
 * A kitchen: name | first word of its dishes | lowest price | what its dishes are like | what holds them | its things, each with its
 * picture | what is strewn over them.
 */
const kitchens = `
Phở | Phở | 55 | Nước trong, ninh qua đêm / Clear broth, simmered overnight | clear | tái beef, nạm brisket, gầu belly, gân shank, bò viên meatballs, đuôi bò shank, gà xé shredded, trứng chần egg, sụn ham, sách squid, sốt vang carrot | scallion
Bún | Bún | 49 | Đậm đà, hơi cay / Full of flavour, a little hot | red | riêu cua crab, chả cá fishcake, giò heo shank, bò bắp beef, ốc snails, tôm shrimp, mực squid, chả lụa ham, đậu hũ tofu, huyết taro, nấm mushrooms | scallion chili
Hủ tiếu | Hủ tiếu | 52 | Sợi dai, nước ngọt xương / Chewy noodles, sweet broth | clear | tôm shrimp, mực squid, sườn ribs, thịt bằm meatballs, gan beef, cật belly, trứng cút egg, cá viên fishcake, xíu mại grilled, hoành thánh dumplings, cải xanh greens | shallots
Mì trứng / Egg noodles | Mì | 49 | Mì cán mỗi sáng / Noodles rolled every morning | dark | hoành thánh dumplings, xá xíu grilled, vịt tiềm duck, bò viên meatballs, sườn non ribs, cá viên fishcake, gà xé shredded, tôm shrimp, nấm đông cô mushrooms, cải thìa greens, trứng lòng đào egg | scallion
Cơm tấm | Cơm tấm | 42 | Kèm đồ chua, mỡ hành và nước mắm / With pickles, scallion oil and fish sauce | rice | sườn chop, bì shredded, chả trứng ham, ba rọi belly, gà nướng chicken, cá kho fish, tôm rim shrimp, lạp xưởng sausage, trứng ốp la omelette, đậu hũ tofu, xíu mại meatballs | scallion
Cơm chiên / Fried rice | Cơm chiên | 49 | Hạt cơm vàng, tơi, chảo nóng / Loose golden grains from a hot pan | fried | tôm shrimp, gà xé shredded, cá mặn fish, lạp xưởng sausage, thơm pineapple, bò bằm beef, trứng muối egg, bắp corn, nấm mushrooms, cua crab, kim chi kimchi | scallion
Cháo / Congee | Cháo | 35 | Nấu nhừ, nêm nhẹ / Cooked until smooth, gently seasoned | congee | gà xé shredded, sườn ribs, cá lóc fish, hàu clams, nấm rơm mushrooms, trứng muối egg, tôm shrimp, bò bằm beef, đậu xanh corn, bí đỏ carrot, hành gừng herbs | scallion shallots
Bánh mì | Bánh mì | 25 | Vỏ giòn, đồ chua, ngò / Crisp crust, pickles and coriander | bread | pa-tê fish, chả lụa ham, thịt nướng grilled, xíu mại meatballs, ốp la egg, heo quay belly, gà xé shredded, phô mai corn, cá ngừ salmon, xúc xích sausage, bơ avocado |
Xôi / Sticky rice | Xôi | 22 | Dẻo thơm, gói lá chuối / Soft and fragrant, in a banana leaf | rice | gà xé shredded, lạp xưởng sausage, chà bông ham, trứng kho egg, chả lụa fishcake, thịt kho belly, pa-tê meatballs, hành phi herbs, đậu xanh corn, nấm mushrooms, dừa taro | shallots
Bánh xèo | Bánh xèo | 55 | Giòn rụm, cuốn rau chấm mắm / Crisp, to wrap in leaves and dip | leaf pancake | tôm shrimp, thịt ba rọi belly, nấm mushrooms, mực squid, giá đậu sprouts, củ hủ dừa lettuce, vịt bằm duck, hến clams, bắp non corn, trứng egg, gà xé shredded |
Xào / Fried noodles | Mì xào | 52 | Lửa lớn, sợi thơm mùi chảo / A big fire and the taste of the wok | noodles | bò beef, tôm shrimp, mực squid, gà chicken, cải ngọt greens, nấm mushrooms, bông cải broccoli, hành tây shredded, cà rốt carrot, đậu hũ tofu, ớt chuông tomato | scallion
Salad | Salad | 55 | Rau giòn, sốt làm trong ngày / Crisp leaves, dressing made today | salad | ức gà chicken, cá hồi salmon, trứng egg, bơ avocado, tôm shrimp, bò nướng beef, phô mai tofu, bắp corn, cà chua tomato, đậu gà beans, dưa leo cucumber |
Lẩu / Hot pots | Lẩu | 189 | Nồi cho hai người, kèm bún và rau / For two, with noodles and greens | spicy | hải sản shrimp, bò beef, gà chicken, nấm mushrooms, cá fish, mực squid, cua crab, măng potato, kim chi kimchi, đậu hũ tofu, ếch grilled | chili scallion
Nướng / Grill | Xiên nướng | 45 | Nướng than, chấm muối ớt xanh / Off the coals, with green chili salt | leaf skewers | bò beef, heo grilled, gà chicken, tôm shrimp, mực squid, bạch tuộc ham, nấm mushrooms, bắp corn, ớt chuông tomato, cá viên fishcake, ba rọi belly | sesame
Trà trái cây / Fruit tea | Trà | 35 | Trà ủ lạnh, trái cây tươi / Cold-brewed tea and fresh fruit | tea | đào 🍑, cam 🍊, chanh dây 🍋, dâu 🍓, xoài 🥭, thơm 🍍, dưa lưới 🍈, táo 🍏, nho 🍇, kiwi 🥝, việt quất 🫐 |
Trà sữa / Milk tea | Trà sữa | 38 | Trà đậm, sữa tươi / Strong tea, fresh milk | milktea | trân châu 🧋, khoai môn 🍠, ca cao 🍫, mật ong 🍯, dừa 🥥, dâu 🍓, phô mai 🧀, pudding 🍮, matcha 🍃, hạt dẻ 🌰, đậu đỏ 🫘 |
Sinh tố / Smoothies | Sinh tố | 35 | Trái chín cây, xay với sữa / Ripe fruit, blended with milk | pink | bơ 🥑, xoài 🥭, dâu 🍓, chuối 🍌, thơm 🍍, dừa 🥥, dưa lưới 🍈, việt quất 🫐, táo 🍎, cà rốt 🥕, kiwi 🥝 |
Nước ép / Juices | Nước ép | 32 | Ép khi bạn đặt, không đường / Pressed when you order, no sugar | orange | cam 🍊, táo 🍎, cà rốt 🥕, thơm 🍍, dưa hấu 🍉, nho 🍇, lê 🍐, cần tây 🥬, chanh 🍋, kiwi 🥝, cà chua 🍅 |
Chè / Sweet soups | Chè | 22 | Nước cốt dừa, ngọt vừa / Coconut milk, not too sweet | coconut | đậu đỏ beans, dừa panna, chuối banana, khoai môn taro, hạt sen sprouts, nhãn pomelo, bắp corn, thạch jelly, sương sáo carrot, dâu 🍓, xoài mango | flakes
Kem / Ice cream | Kem | 25 | Đánh tay, ít ngọt / Churned by hand, not too sweet | board 🍨 | dừa 🥥, sô-cô-la 🍫, dâu 🍓, xoài 🥭, chuối 🍌, matcha 🍃, bơ 🥑, việt quất 🫐, hạt dẻ 🌰, mật ong 🍯, bánh quy 🍪 |`;

const DISHES_EACH = 50;

function createMenu() {
  return kitchens
    .trim()
    .split('\n')
    .map((line) => {
      const [name = '', word = '', price = '', text = '', vessel = '', things = '', strewn = ''] = line.split('|').map((part) => part.trim());
      const foods = things
        .split(', ')
        .map((thing) => ({ name: thing.slice(0, thing.lastIndexOf(' ')), picture: thing.slice(thing.lastIndexOf(' ') + 1) }));
      const pairs = foods.flatMap((first, index) => foods.slice(index + 1).map((second) => [first, second] as const)).slice(0, DISHES_EACH);
      const dishes = pairs.map(([first, second], index) => {
        const picture = `${vessel} ${first.picture} ${second.picture} ${strewn}`.trim();
        const marks = index < 1 ? '*' : index % 12 === 7 ? '-10' : '';
        return `${word} ${first.name} ${second.name} | ${Number(price) + (index % 8) * 3} | ${picture} | ${text} | ${marks}`;
      });
      return [`= ${name}`, ...dishes].join('\n');
    })
    .join('\n');
}

export const thousand: MerchantSketch = {
  id: 'bach-vi-quan',
  name: 'Bách Vị Quán',
  cuisine: 'Khu ẩm thực, Món Việt',
  about: 'Hai mươi bếp, đúng một ngàn món / Twenty kitchens, exactly a thousand dishes',
  address: '40 Trần Bạch Đằng',
  hours: '0-24',
  rating: '4.4 2890 31000',
  fields: { itemCountLimitPerOrder: 30 },
  menu: createMenu(),
};
