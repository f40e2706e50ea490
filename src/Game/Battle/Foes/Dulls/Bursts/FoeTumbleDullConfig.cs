namespace Game.Battle;

/// <summary>Settings of <see cref="FoeTumbleDull"/>.</summary>
public sealed class FoeTumbleDullConfig : FoeBaseTouchyDullConfig;
