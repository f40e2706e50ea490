namespace Game.Battle;

public sealed partial class SkinAnimeConfig : NSConfigObject
{
    /// <summary>A factor on the damage of this strike.</summary>
    [Read] public float attackRate { get; private set; }

    [Read] public int attackCount { get; private set; }
}
