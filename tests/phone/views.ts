/** The native views that the app's packages bring to Android. */
const BROUGHT = `
  RCTView RCTText RCTRawText RCTVirtualText RCTSelectableText RCTImageView RCTModalHostView
  RCTScrollView RCTScrollContentView AndroidHorizontalScrollView AndroidHorizontalScrollContentView
  AndroidTextInput AndroidSwitch AndroidProgressBar AndroidSwipeRefreshLayout
  RNCSafeAreaProvider RNCSafeAreaView
  RNGestureHandlerButton RNGestureHandlerRootView
  RNSModalScreen RNSScreen RNSScreenContainer RNSScreenContentWrapper RNSScreenFooter RNSScreenStack
  RNSScreenStackHeaderConfig RNSScreenStackHeaderSubview RNSSearchBar
  RNSVGCircle RNSVGClipPath RNSVGDefs RNSVGEllipse RNSVGGroup RNSVGImage RNSVGLine RNSVGLinearGradient RNSVGMarker
  RNSVGMask RNSVGPath RNSVGPattern RNSVGRadialGradient RNSVGRect RNSVGSvgViewAndroid RNSVGSymbol RNSVGTSpan RNSVGText
  RNSVGTextPath RNSVGUse
  ClippingScrollViewDecoratorView KeyboardBackgroundView KeyboardControllerView KeyboardGestureArea OverKeyboardView
  ViewManagerAdapter_ExpoBlur ViewManagerAdapter_ExpoCamera ViewManagerAdapter_ExpoImage
  ViewManagerAdapter_ExpoLinearGradient
`;

const names = new Set(BROUGHT.trim().split(/\s+/));

/** One of Expo's modules may bring several views, whose own names follow the module's. */
export const isKnownView = (kind: string): boolean => names.has(kind.replace(/^([^_]+_[^_]+)_.*/, '$1'));

const EVENTS: Record<string, string[]> = {
  ExpoCamera: ['CameraReady', 'MountError', 'BarcodeScanned'],
  ExpoImage: ['Load'],
};

/** What the view of one of Expo's modules tells the app, as React Native wants to know it. */
export const viewConfigOf = (module: string) => ({
  validAttributes: {},
  directEventTypes: Object.fromEntries(
    (EVENTS[module] ?? []).map((event) => [`top${event}`, { registrationName: `on${event}` }]),
  ),
});
