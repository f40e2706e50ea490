namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBackDull"/>.</summary>
public class FoeBackDullConfig : FoeBaseTouchyDullConfig;
