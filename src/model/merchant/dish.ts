export const DishPreviewAssetType = { VIDEO: 'video', IMAGE: 'image' } as const;
export type DishPreviewAssetType = (typeof DishPreviewAssetType)[keyof typeof DishPreviewAssetType];

/** An item that can be chosen in an option group; `quantity` is how many of it are chosen. */
export type DishOptionItem = {
  readonly id: string;
  readonly name: string;
  readonly price: number;
  readonly originalPrice?: number;
  readonly maxQuantity?: number;
  readonly isSoldOut?: boolean;
  readonly isAvailable?: boolean;
  readonly quantity?: number;
};

/** An option group of a dish: size, toppings, sugar. */
export type DishOptionRecord = {
  readonly id: string;
  readonly name: string;
  readonly description?: string;
  readonly required?: boolean;
  readonly minQuantity?: number;
  readonly maxQuantity?: number;
  readonly items: readonly DishOptionItem[];
};

/** A dish of a menu. Amounts in đồng. */
export type DishRecord = {
  readonly id: string;
  readonly name: string;
  readonly description: string;
  /** Markdown. */
  readonly detailInformation?: string;
  readonly price: number;
  readonly originalPrice?: number;
  readonly imageUrl: string;
  readonly thumbnailImageUrl?: string;
  readonly previewAssets?: readonly { readonly type: DishPreviewAssetType; readonly url: string }[];
  readonly isAvailable: boolean;
  readonly isSoldOut?: boolean;
  readonly isFeatured?: boolean;
  /** Counts against the limit of bulky items in one basket. */
  readonly isHeavy?: boolean;
  /** Sold to adults only. */
  readonly isAdult?: boolean;
  readonly isStockImage?: boolean;
  readonly isDiscounted?: boolean;
  readonly discountType?: string;
  readonly discountValue?: number;
  /** The most of it that one order may hold; 0 is no limit. */
  readonly maxQuantity?: number;
  /** A text for display. */
  readonly totalOrders?: string;
  readonly sectionId?: string | null;
  readonly section?: string;
  readonly category?: string;
  readonly link?: string;
  readonly openByLink?: boolean;
  /** The name with the searched words between <em> and </em>. */
  readonly highlight?: { readonly name?: readonly string[] };
  readonly options?: readonly DishOptionRecord[];
};

/** A dish in a basket: how many, with which options and which note. */
export type DishLine = Omit<DishRecord, 'description' | 'imageUrl' | 'isAvailable'> & {
  readonly description?: string;
  readonly imageUrl?: string;
  readonly isAvailable?: boolean;
  /** Tells lines of the same dish apart. */
  readonly uniqueId: string;
  readonly quantity: number;
  readonly memo: string;
  readonly errorReason?: string;
};

/** A line as orders, baskets and group carts send it to the service. */
export type OrderDish = {
  readonly memo: string;
  readonly quantity: number;
  readonly dishId: string;
  readonly uniqueId: string;
  readonly options: readonly OrderOption[];
};
export type OrderOption = { readonly optionId: string; readonly items: readonly { readonly itemId: string; readonly quantity: number }[] };
