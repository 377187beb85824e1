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
  ViewManagerAdapter_ExpoBlur ViewManagerAdapter_ExpoImage ViewManagerAdapter_ExpoLinearGradient
`;

const names = new Set(BROUGHT.trim().split(/\s+/));

/** One of Expo's modules may bring several views, whose own names follow the module's. */
export const isKnownView = (kind: string): boolean => names.has(kind.replace(/^([^_]+_[^_]+)_.*/, '$1'));
