// The libraries that stand before the first screen, and a screen like home's first: what the app is measured against.
import '@expo/metro-runtime';
import * as navigation from '@react-navigation/native';
import * as toolkit from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Image } from 'expo-image';
import { createElement } from 'react';
import { Animated, FlatList, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import * as safeArea from 'react-native-safe-area-context';
import * as svg from 'react-native-svg';
import * as redux from 'react-redux';
import * as saga from 'redux-saga';

globalThis.libraries = [navigation, Animated, FlatList, safeArea, svg, redux, toolkit, saga];

const merchants = ['Chè Mợi', 'Phở Hai Bà', 'Trà Sữa Mây', 'Cơm Tấm Cô Út', 'Bánh Mì Bảy Hương', 'Bún Chả Ngõ Nhỏ'];

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  head: { height: 170, padding: 16, backgroundColor: '#e0f5f4' },
  row: { height: 120, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, borderBottomWidth: 1, borderColor: '#eee' },
  picture: { width: 84, height: 84, borderRadius: 4 },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 16, fontWeight: '500' },
});

const draw = createElement;
const Merchant = ({ name }) =>
  draw(
    TouchableOpacity,
    { accessibilityRole: 'button', style: styles.row },
    draw(Image, { source: '/pictures/1f35c.webp', style: styles.picture }),
    draw(
      View,
      { style: styles.texts },
      draw(Text, { style: styles.name }, name),
      draw(Text, null, 'Nước dùng ninh mười hai giờ'),
      draw(Text, null, '4.8'),
    ),
  );

registerRootComponent(() =>
  draw(
    View,
    { style: styles.screen },
    draw(View, { style: styles.head }, draw(Text, { style: styles.name }, 'ZORBIN')),
    merchants.map((name) => draw(Merchant, { key: name, name })),
  ),
);
