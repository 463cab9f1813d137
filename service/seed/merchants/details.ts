/** Descriptions of dishes in markdown, by the mark that adds them: in Vietnamese and in English. */
export const details: Readonly<Record<string, readonly [vi: string, en: string]>> = {
  adult: ['**Chỉ bán cho người từ 18 tuổi.**', '**For adults only.**'],
  broth: [
    `## Nồi nước dùng
Xương ống và đuôi bò **ninh mười hai giờ**, vớt bọt bằng tay.

- Quế, hồi, thảo quả rang than
- Gừng và hành tím nướng cháy vỏ
- Không bột ngọt

> Ngon nhất trong vòng hai mươi phút. Bánh phở và nước dùng được gói riêng.

### Dị ứng
Có gluten trong quẩy. Xem thêm tại [trang của quán](https://zorbin.example/merchants/pho-hai-ba).`,
    `## The broth
Marrow bones and oxtail, **simmered for twelve hours** and skimmed by hand.

- Cinnamon, star anise and black cardamom, roasted over coals
- Ginger and shallots, charred in their skins
- No MSG

> Best within twenty minutes. Noodles and broth are packed apart.

### Allergies
The fried dough holds gluten. More on [the restaurant's page](https://zorbin.example/merchants/pho-hai-ba).`,
  ],
};
