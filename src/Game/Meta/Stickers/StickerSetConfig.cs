namespace Game.Meta;

/// <summary>A page of an album. Completing it gives a reward once, and a bonus for the hero until the season ends.</summary>
public sealed partial class StickerSetConfig : NSConfigObject
{
    [Read] public string? name { get; private set; }

    [Read] public SimpleRewardListConfig reward { get; private set; } = [];

    [Read] public double attackRate { get; private set; }

    [Read] public double healthRate { get; private set; }

    public StickerAlbumConfig? album { get; set; }

    public string bg => $"ui://{album?.Package}/StickerBg{id}";

    public string setBg => $"ui://{album?.Package}/StickerSetBg{id}";

    public string rewardBg => $"ui://{album?.Package}/StickerRewardBg{id}";
}
