using Game.UI;

namespace Game.Battle;

/// <summary>An effect on the field.</summary>
public class EffectNode : CCNode;
