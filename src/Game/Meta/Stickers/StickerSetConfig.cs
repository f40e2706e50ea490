namespace Game.Meta;

/// <summary>A page of an album. Completing it gives a reward once, and a bonus for the hero until the season ends.</summary>
public sealed class StickerSetConfig : NSConfigObject
{
    public string? name { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = [];

    public double attackRate { get; private set; }

    public double healthRate { get; private set; }

    public StickerAlbumConfig? album { get; set; }

    public string bg => $"ui://{album?.Package}/StickerBg{id}";

    public string setBg => $"ui://{album?.Package}/StickerSetBg{id}";

    public string rewardBg => $"ui://{album?.Package}/StickerRewardBg{id}";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
        reward = parameters.objectValueByDict<SimpleRewardListConfig>("reward");
        attackRate = parameters.doubleValue("attackRate");
        healthRate = parameters.doubleValue("healthRate");
    }
}
