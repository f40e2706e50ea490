namespace Game.Meta;

/// <summary>A colour of stickers. Each player draws his own more often, so friends have different ones to spare.</summary>
public sealed partial class StickerPreferConfig : NSConfigObject
{
    /// <summary>The last digits of the ids of this colour's stickers.</summary>
    [Read] public List<int> list { get; private set; } = [];

    /// <summary>The weights with which a player of this colour draws each colour.</summary>
    [Read] public List<StickerProbabilityConfig> probability { get; private set; } = [];
}

/// <summary>The weight of one colour in a draw.</summary>
public sealed partial class StickerProbabilityConfig : NSWeightObject
{
    [Read] public int prefer { get; private set; }
}
