namespace Game.Battle;

/// <summary>Settings of a pause in which the foe leaps back and leaves something behind. No pause uses them yet.</summary>
public sealed class FoeBackBombDullConfig : FoeBaseTouchyDullConfig;
