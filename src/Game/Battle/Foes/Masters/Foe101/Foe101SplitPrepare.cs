namespace Game.Battle;

/// <summary>How a copy of the boatman enters.</summary>
public sealed class Foe101SplitPrepare : FoeSplitAwayPrepare;
