namespace Game.Battle;

public enum FoeSummonBackStatus
{
    None = 0,

    /// <summary>The foe has called its company back.</summary>
    Stay = 1,
}
