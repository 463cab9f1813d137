export type ServiceUser = { readonly id: string; name: string; email: string; phone: string; password: string };

export const seedUsers = (): ServiceUser[] => [
  { id: 'lan', name: 'Nguyễn Thị Lan', email: 'lan@zorbin.example', phone: '+84901234567', password: 'phobo123' },
  { id: 'minh', name: 'Trần Quang Minh', email: 'minh@zorbin.example', phone: '+84907654321', password: 'banhmi123' },
];
