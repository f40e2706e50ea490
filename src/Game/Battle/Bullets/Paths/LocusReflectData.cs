namespace Game.Battle;

/// <summary>How often a path is thrown back.</summary>
public sealed class LocusReflectData
{
    public int count { get; set; }
}
