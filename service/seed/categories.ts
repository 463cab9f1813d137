/** The words that describe each category of the filters. */
export const categoryWords = {
  noodles: ['Phở', 'Bún', 'Hủ tiếu', 'Mì'],
  rice: ['Cơm', 'Xôi', 'Cháo'],
  snacks: ['Bánh mì', 'Bánh bao', 'Bánh cuốn', 'Bánh tráng', 'Bánh xèo', 'Gỏi cuốn', 'Ăn vặt', 'Burger', 'Gà rán'],
  drinks: ['Trà', 'Cà phê', 'Sinh tố', 'Nước ép', 'Nước mía', 'Giải khát'],
  sweets: ['Chè', 'Kem', 'Bánh ngọt', 'Bánh Pháp', 'Tráng miệng'],
  world: ['Món Ý', 'Món Nhật', 'Món Hàn', 'Món Thái', 'Món Mexico', 'Món Ấn Độ', 'Món Hoa'],
} as const satisfies Record<string, readonly string[]>;
