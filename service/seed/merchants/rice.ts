import type { MerchantSketch } from './sketch';

export const rice: readonly MerchantSketch[] = [
  {
    id: 'com-tam-co-ut',
    name: 'Cơm Tấm Cô Út',
    cuisine: 'Cơm tấm, Món Nam',
    about: 'Sườn mật ong nướng than hồng',
    address: '117 Bắc Nam',
    hours: '0-24',
    rating: '4.7 2105 15400',
    coupon: 'COUT12 12 90',
    menu: `
= Cơm tấm
Cơm tấm sườn bì chả | 59 | rice 🍖🥚🥒🍅 | Sườn cốt lết, bì, chả trứng, mỡ hành | @rice *
Cơm tấm sườn | 45 | rice 🍖🥒🍅 | Một miếng sườn to hơn đĩa | @rice *
Cơm tấm sườn non | 65 | rice 🍖🥓🥒 | Sườn non nướng hai lần lửa | @rice *
Cơm tấm bì chả | 42 | rice 🥚🥒🍅 | Bì thính gạo rang, chả hấp | @rice
Cơm tấm gà nướng | 52 | rice 🍗🥒🌶️ | Đùi góc tư ướp sả | @rice *
Cơm tấm ba rọi | 49 | rice 🥓🥒🍅 | Ba rọi nướng muối ớt | @rice
Cơm tấm Long Xuyên | 48 | rice 🥓🥚🥒 | Sườn, bì, trứng kho thái nhỏ | @rice
= Canh
Canh khổ qua dồn thịt | 22 | clear 🥒🧆 | Nấu trong, ít đắng |
Canh chua lá giang | 25 | clear 🍗🌿🌶️ | Gà ta, chua dịu |
= Nước
Trà đá | 3 | 🥤🧊 | Ly lớn |
Nước mát la hán quả | 15 | 🥤🌰 | Nấu mỗi sáng |
Bia lon | 22 | 🍺🧊 | 330 ml, ướp lạnh | adult`,
  },
  {
    id: 'com-ga-hoi-pho',
    name: 'Cơm Gà Phố Hội Dì Tám',
    cuisine: 'Cơm gà, Món Trung',
    about: 'Gà xé rau răm, cơm nước luộc gà',
    address: '26 Nguyễn Thiện Thành',
    hours: '9-21',
    rating: '4.6 655 3800',
    fields: { deliveryType: '1P_OWNFLEET_KX' },
    menu: `
= Cơm gà
Cơm gà xé | 49 | rice 🍗🧅🌿 | Gà ta xé phay, rau răm, đu đủ chua | @rice *
Cơm gà chặt | 59 | rice 🍗🥒🌶️ | Nửa con gà nhỏ, da vàng | @rice *
Cơm gà quay | 62 | rice 🍗🍅🥒 | Quay da giòn, sốt chanh | @rice *
Cơm lòng gà | 45 | rice 🥚🧅🌿 | Mề, tim, trứng non | @rice
= Món thêm
Gỏi gà bắp cải | 65 | 🥗🍗 | Đủ hai người nhâm nhi |
Súp gà nấm | 29 | clear 🍗🌰🌽 | Chén nhỏ, ấm bụng |
= Nước
Trà bí đao hạt chia | 20 | 🥤🥒 | | @ice`,
  },
  {
    id: 'com-nieu-bep-que',
    name: 'Cơm Niêu Bếp Quê',
    cuisine: 'Cơm nhà, Món Việt',
    about: 'Cơm cháy, cá kho như mẹ nấu',
    address: '9 Trần Bạch Đằng',
    hours: '10-14 17-21',
    rating: '4.8 512 2600',
    fields: { allowSelfPickup: true, prepareTimeInMinutes: 25 },
    menu: `
= Cơm niêu
Cơm niêu trắng | 25 | rice 🍚 | Niêu đất, cháy vàng đáy nồi |
Cơm niêu thập cẩm | 79 | rice 🍤🌽🥚 | Lạp xưởng, tôm, bắp | *
= Món mặn
Cá kho tộ | 89 | dark 🐟🌶️🧅 | Cá lóc, nước màu dừa, tiêu sọ | *
Thịt kho trứng | 75 | dark 🥩🥚🥥 | Kho nước dừa xiêm | *
Tôm rim mặn ngọt | 95 | 🍤🌶️ | Tôm đất còn vỏ | *
Sườn ram chua ngọt | 85 | 🍖🍍🍅 | |
Đậu hũ nhồi thịt sốt cà | 59 | 🧈🍅🌿 | |
Gà kho gừng | 79 | 🍗🫚 | Gà ta, gừng già |
= Canh và rau
Canh chua cá lóc | 85 | red 🐟🍍🍅🌿 | Bạc hà, đậu bắp, giá | *
Canh bông súng tôm | 69 | clear 🦐🌿 | |
Rau muống xào tỏi | 39 | 🥬🧄 | Lửa lớn, xanh giòn |
Kho quẹt rau luộc | 55 | dark 🥦🥕🌽 | Tóp mỡ, tôm khô |
= Tráng miệng
Bánh flan | 15 | 🍮 | Cà phê đá bào |`,
  },
  {
    id: 'com-van-phong-xanh',
    name: 'Cơm Văn Phòng Nhà Xanh',
    cuisine: 'Cơm văn phòng, Healthy',
    about: 'Mỗi ngày một thực đơn mới',
    address: '40 Tố Hữu',
    hours: '9-15',
    rating: '4.4 287 3300',
    menu: `
= Cơm phần
Cơm cá basa kho tiêu | 45 | rice 🐟🥬🍅 | Kèm canh và rau luộc | @rice *
Cơm gà sốt nấm | 48 | rice 🍗🌰🥦 | Ức gà áp chảo | @rice *
Cơm bò xào bông cải | 55 | rice 🥩🥦🧅 | | @rice *
Cơm sườn rim me | 49 | rice 🍖🍅🥒 | | @rice
Cơm chay đậu hũ nấm | 42 | rice 🌰🧈🥦 | Không hành tỏi | @rice
= Cơm gạo lứt
Cơm gạo lứt cá hồi | 89 | rice 🍣🥑🥦 | Cá hồi áp chảo, bơ | * -20
Cơm gạo lứt ức gà | 59 | rice 🍗🥦🌽 | 420 kcal | *
= Nước
Nước ép cần tây táo | 35 | 🥤🍏 | Ép chậm, không đường |
Sữa hạt sen | 28 | 🥛🌰 | |`,
  },
  {
    id: 'chao-dem-hai-lua',
    name: 'Cháo Đêm Hai Lúa',
    cuisine: 'Cháo, Món khuya',
    about: 'Nửa đêm vẫn có cháo nóng',
    address: '70 Khánh Hội',
    hours: '17-4',
    rating: '4.5 769 5200',
    menu: `
= Cháo
Cháo lòng | 40 | milk 🥓🌿🧅 | Lòng non, dồi, gan | *
Cháo sườn | 38 | milk 🍖🧅 | Kiểu Bắc, xay mịn | *
Cháo gà | 42 | milk 🍗🌿 | Gà xé, rau răm | *
Cháo hàu | 59 | milk 🦪🌿🌰 | Hàu sữa, nấm rơm | *
Cháo trắng cá kho | 45 | milk 🐟🌶️ | Cá cơm kho khô, dưa mắm |
Cháo ếch Singapore | 69 | dark 🍗🌶️🧅 | Ếch om khô trong thố đất | @spicy *
= Ăn kèm
Quẩy | 8 | 🥖 | Một đôi |
Hột vịt muối | 10 | 🥚 | |
Dồi chiên | 30 | 🌭🌿 | |`,
  },
  {
    id: 'xoi-ba-bac',
    name: 'Xôi Bà Bắc',
    cuisine: 'Xôi, Ăn sáng',
    about: 'Gói lá chuối, hành phi tự làm',
    address: '16 Nguyễn Thái Học',
    hours: '5-10 16-23',
    rating: '4.6 934 6600',
    menu: `
= Xôi mặn
Xôi mặn thập cẩm | 30 | rice 🥓🥚🧅 | Lạp xưởng, chà bông, chả, trứng cút, pa-tê | *
Xôi gà xé | 35 | rice 🍗🧅 | Gà xé, mỡ hành | *
Xôi gà rán | 42 | rice 🍗🍗 | Đùi gà rán giòn | *
Xôi thịt kho trứng | 38 | rice 🥩🥚 | | *
Xôi khúc | 25 | 🍙🌿 | Rau khúc, nhân đậu xanh thịt mỡ |
= Xôi ngọt
Xôi xoài | 45 | 🥭🍚🥥 | Xoài cát, nước cốt dừa | *
Xôi lá cẩm đậu xanh | 20 | 🍇🍚 | Tím tự nhiên |
Xôi gấc | 20 | 🍊🍚 | Cho ngày may mắn |`,
  },
];
