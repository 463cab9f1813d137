// The libraries that stand before the first screen, and one text: what the app is measured against.
import '@expo/metro-runtime';
import * as navigation from '@react-navigation/native';
import * as toolkit from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import * as image from 'expo-image';
import { createElement } from 'react';
import { Animated, FlatList, Text, TouchableOpacity } from 'react-native';
import * as safeArea from 'react-native-safe-area-context';
import * as svg from 'react-native-svg';
import * as redux from 'react-redux';
import * as saga from 'redux-saga';

globalThis.libraries = [navigation, Animated, FlatList, TouchableOpacity, image, safeArea, svg, redux, toolkit, saga];

registerRootComponent(() => createElement(Text, null, 'Ready'));
