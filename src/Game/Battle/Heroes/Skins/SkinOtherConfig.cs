namespace Game.Battle;

/// <summary>Special values of single strikes, by the number of their animation.</summary>
public sealed partial class SkinOtherConfig : NSConfigObject
{
    [Read] public Dictionary<int, SkinSoundConfig> sound { get; private set; } = [];

    [Read] public Dictionary<int, SkinAnimeConfig> anime { get; private set; } = [];
}
