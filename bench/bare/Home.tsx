import { Image, type ImageProps } from 'expo-image';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { HomeApiV3Response, ServerComponent } from '@/model/home/serverView';
import { home } from '@/ui/commons/pictures/home';
import { Svg } from '@/ui/commons/svg';
import { ColorPalette, DSTypography } from '@/ui/commons/theme';
import { Drawing } from './Drawing';

const VIEWS = '/v3/views?coordinates=106.7255514%2C10.7668822';

type Item = { readonly id: string; readonly title: string; readonly imageUrl: string; readonly properties?: { readonly price: number } };

/** The first screenful of home for a returning customer, drawn from the service's answer. */
export function Home() {
  const [sections, setSections] = useState<readonly ServerComponent[]>();
  useEffect(() => {
    fetch(VIEWS)
      .then((response) => response.json())
      .then(({ components = [] }: HomeApiV3Response) => setSections(components));
  }, []);
  if (!sections) return null;
  const [banners, icons, sale] = sections.map(({ dataBody }) => (dataBody?.docs ?? []) as unknown as readonly Item[]);
  return (
    <View style={styles.screen}>
      <View style={styles.bar}>
        <TouchableOpacity accessibilityRole="button" style={styles.address}>
          <Drawing of="locationPin" width={14} height={18} />
          <Text style={styles.place}>167 Bắc Nam</Text>
          <Drawing of="chevronRight" width={14} />
        </TouchableOpacity>
        <TouchableOpacity accessibilityRole="button">
          <Drawing of="hamburger" width={30} />
        </TouchableOpacity>
      </View>
      <TouchableOpacity accessibilityRole="button" style={styles.search}>
        <Drawing of="Search" width={20} fill={ColorPalette.GREY_600} />
        <Text style={styles.searchText}>Search stores or products</Text>
      </TouchableOpacity>
      <ScrollView>
        <Banners items={banners ?? []} />
        <Icons items={icons?.slice(0, 8) ?? []} />
        <Sale items={sale ?? []} />
        <TouchableOpacity accessibilityRole="button" style={styles.coupons}>
          <Svg viewBox="0 0 40 40" width={40} height={40}>
            {home.img_coupon_box.drawing}
          </Svg>
          <Text style={styles.couponsText}>Please check your 12 coupons!</Text>
          <Drawing of="Arrow" width={16} fill={ColorPalette.MINT_500} />
        </TouchableOpacity>
      </ScrollView>
    </View>
  );
}

/** An endless loop: the first and the last banner are repeated at the other end. */
function Banners({ items }: { readonly items: readonly Item[] }) {
  const scroller = useRef<ScrollView>(null);
  useEffect(() => scroller.current?.scrollTo({ x: 2 * BANNER, animated: false }), []);
  return (
    <ScrollView ref={scroller} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.banners}>
      {[...items.slice(-2), ...items, ...items.slice(0, 2)].map((item, place) => (
        <Offer key={place} style={styles.banner}>
          <Picture of={item} style={styles.bannerPicture} />
        </Offer>
      ))}
    </ScrollView>
  );
}

const Icons = ({ items }: { readonly items: readonly Item[] }) => (
  <View style={styles.icons}>
    {items.map((item) => (
      <Offer key={item.id} style={styles.icon}>
        <Picture of={item} style={styles.iconPicture} />
        <Text style={styles.label}>{item.title}</Text>
      </Offer>
    ))}
  </View>
);

const Sale = ({ items }: { readonly items: readonly Item[] }) => (
  <View style={styles.sale}>
    <View style={styles.saleHead}>
      <View style={styles.saleWords}>
        <View style={styles.clock}>
          <Drawing of="FlashSaleLogo" width={98} height={22} />
          {['01', '28', '41'].map((digits) => (
            <View key={digits} style={styles.digits}>
              <Text style={styles.digitsText}>{digits}</Text>
            </View>
          ))}
        </View>
        <Text style={styles.saleText}>In these hours only</Text>
      </View>
      <Svg viewBox="0 0 80 60" width={80} height={60}>
        {home.flash_sale_icon.drawing}
      </Svg>
    </View>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.dishes}>
      {items.slice(0, 4).map((item) => (
        <Offer key={item.id} style={styles.dish}>
          <Picture of={item} style={styles.dishPicture} />
          <Text numberOfLines={2} style={styles.name}>
            {item.title}
          </Text>
          <Text style={styles.price}>{`${item.properties?.price}đ`}</Text>
        </Offer>
      ))}
    </ScrollView>
  </View>
);

const Offer = ({ style, children }: { readonly style: object; readonly children: ReactNode }) => (
  <TouchableOpacity accessibilityRole="button" style={style}>
    {children}
  </TouchableOpacity>
);

/** Shows the logo until the picture has loaded. */
function Picture({ of: { imageUrl }, style }: { readonly of: Item; readonly style: ImageProps['style'] }) {
  const [hasCome, setHasCome] = useState(false);
  return (
    <View style={[styles.picture, style]}>
      {!hasCome && <Drawing of="Logo" width={48} height={10} fill={ColorPalette.GREY_300} />}
      <Image source={imageUrl} transition={150} onLoad={() => setHasCome(true)} style={StyleSheet.absoluteFill} />
    </View>
  );
}

const BANNER = 345;
const { GREY_100, GREY_200, GREY_600, GREY_950, MINT_500, ORANGE_900, WHITE } = ColorPalette;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: WHITE },
  bar: { flexDirection: 'row', alignItems: 'center', height: 49, paddingLeft: 17, paddingRight: 12 },
  address: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 7 },
  place: { ...DSTypography.title2Bold, color: GREY_950 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    marginHorizontal: 16,
    marginVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: GREY_200,
  },
  searchText: { ...DSTypography.body1Reg, color: GREY_600 },
  banners: { paddingHorizontal: 15, paddingVertical: 8 },
  banner: { width: BANNER, paddingHorizontal: 4 },
  bannerPicture: { aspectRatio: 2, borderRadius: 12 },
  picture: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: GREY_100 },
  icons: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 8 },
  icon: { width: '20%', alignItems: 'center', gap: 4, paddingVertical: 4 },
  iconPicture: { width: 48, height: 48, borderRadius: 24 },
  label: { ...DSTypography.overline1Reg, color: GREY_600 },
  sale: { borderTopWidth: 6, borderBottomWidth: 10, borderColor: GREY_200 },
  saleHead: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
  saleWords: { flex: 1, gap: 6 },
  clock: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  digits: { minWidth: 24, alignItems: 'center', borderRadius: 4, backgroundColor: ORANGE_900 },
  digitsText: { ...DSTypography.title3Med, color: WHITE },
  saleText: { ...DSTypography.body1Reg, color: GREY_600 },
  dishes: { gap: 8, paddingHorizontal: 14, paddingBottom: 12 },
  dish: { width: 136, gap: 8 },
  dishPicture: { aspectRatio: 1, borderRadius: 8 },
  name: { ...DSTypography.title4Reg, height: 36, color: GREY_950 },
  price: { ...DSTypography.title4Med, color: GREY_950 },
  coupons: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  couponsText: { ...DSTypography.title4Med, flex: 1, color: MINT_500 },
});
