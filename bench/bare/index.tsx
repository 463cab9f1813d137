// The page that the app's start is compared with: the app's first two screens, drawn with the same libraries and no other code of the app.
import '@expo/metro-runtime';
import * as navigation from '@react-navigation/native';
import * as toolkit from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Animated, FlatList } from 'react-native';
import * as safeArea from 'react-native-safe-area-context';
import * as redux from 'react-redux';
import * as saga from 'redux-saga';
import '@/ui/commons/fonts';
import { Home } from './Home';
import { Welcome } from './Welcome';

Object.assign(globalThis, { libraries: [navigation, Animated, FlatList, safeArea, redux, toolkit, saga] });

registerRootComponent(location.search === '?home' ? Home : Welcome);
