using Fernhoof.Online;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

// Kinds that add nothing to their base, and that nobody makes.
public class SocialApple : SocialMurvex;

public class AdMobNative : AdNative;

public class UIGamePanel : UIPanel;
