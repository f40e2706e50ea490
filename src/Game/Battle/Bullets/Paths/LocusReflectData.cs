namespace Game.Battle;

/// <summary>How often a path bounces back.</summary>
public sealed class LocusReflectData
{
    public int count { get; set; }
}
